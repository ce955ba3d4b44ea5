import type { KnowledgeCenterSection } from '@/core/api/types/knowledge';

const POSTS_IN_A_ROW = 4;

/** What a section shows in the knowledge centre: its first posts that have a picture, and whether there is more. */
export const sectionRow = ({ feeds, feedsCount }: KnowledgeCenterSection) => ({
  posts: feeds?.filter(({ url }) => url) ?? [],
  hasMore: (feedsCount ?? 0) > POSTS_IN_A_ROW,
});

export function hasRow(section: KnowledgeCenterSection): boolean {
  const { posts, hasMore } = sectionRow(section);
  return posts.length > 0 || hasMore;
}
