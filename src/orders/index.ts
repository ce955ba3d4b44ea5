/** What other features may use of the orders. */
export { OrderListItem } from './components/OrderListItem';
export { OrderTagChip } from './components/OrderTagChip';
export type { OrderStatus, OrderSummary } from './types';
