/** What other features may use of the orders. */
export { OrderListItem } from './components/OrderListItem';
export { OrderTagChip } from './components/OrderTagChip';
export { SuggestedProductItem } from './components/SuggestedProductItem';
export type { OrderStatus, OrderSummary, PickedProduct, SearchProduct } from './types';
