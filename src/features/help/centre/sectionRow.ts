import type { KnowledgeCenterSection } from '@/core/api/types/knowledge';

const POSTS_IN_A_ROW = 4;

/** The posts of a section's row (only those with a picture), and whether the section has more posts. */
export const sectionRow = ({ feeds, feedsCount }: KnowledgeCenterSection) => ({
  posts: feeds?.filter(({ url }) => url) ?? [],
  hasMore: (feedsCount ?? 0) > POSTS_IN_A_ROW,
});

export function hasRow(section: KnowledgeCenterSection): boolean {
  const { posts, hasMore } = sectionRow(section);
  return posts.length > 0 || hasMore;
}
