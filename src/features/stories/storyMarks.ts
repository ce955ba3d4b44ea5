import type { Stories, Story } from '@/core/api/types/home';

/** The index to start at: that of the story with `storyId`, or without an id the first unseen one. Otherwise 0. */
export function startPosition(results: Story[], storyId?: number): number {
  const index = results.findIndex((story) => (storyId ? story.id === storyId : !story.isSeen));
  return Math.max(0, index);
}

/** Marks in `current` what was seen and liked in the viewer. The stories may have been reloaded while it was open. */
export function withMarks(current: Stories, viewed: Story[]) {
  const results = current.results.map((story) => {
    const marks = viewed.find(({ id }) => id === story.id);
    if (!marks) return { isNew: true, isSeen: false, ...story };
    return {
      ...story,
      isNew: false,
      isSeen: Boolean(story.isSeen || marks.isSeen),
      isLiked: story.isLiked || marks.isLiked,
    };
  });
  return { ...current, results };
}
