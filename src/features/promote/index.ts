/** What other features may use of the promotion. */
export { PromoteCardList } from './components/PromoteCardList';
export { PromoteShopSheet } from './PromoteShopSheet';
export type { PromoteCard } from './types';
export { usePromoteCards } from './usePromoteCards';
