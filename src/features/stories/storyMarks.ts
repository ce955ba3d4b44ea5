import type { Stories, Story } from '@/core/api/types/home';

/** Where the viewer starts: at the story asked for, else at the first unseen one, else at the first. */
export function startPosition(results: Story[], storyId?: number): number {
  const index = results.findIndex((story) => (storyId ? story.id === storyId : !story.isSeen));
  return Math.max(0, index);
}

/** Lays the viewer's marks over the current page, which may have been loaded anew while it was open. */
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
