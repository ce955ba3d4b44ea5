/** What other features may use of the promotion. */
export { PromoteCardList } from './components/PromoteCardList';
export { PromoteShopSheet } from './PromoteShopSheet';
export { usePromoteCards } from './usePromoteCards';
