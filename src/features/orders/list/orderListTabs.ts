import type { OrderCountStats } from '@/core/api/types/orders';
import { buttonNames } from '@/core/services/eventNames';
import type { TextKey } from '@/core/texts';

export interface OrderListTab {
  /** The tab's name in routes. */
  key: string;
  title: TextKey;
  /** The status under which the order service lists the tab's orders. */
  status: string;
  /** The number of orders per request. If it is missing, the service decides. */
  pageSize?: number;
  count: 'newOrders' | 'inProgress' | 'closed';
  emptyText: TextKey;
  /** The tab's name in the event of a loaded list. */
  loadEventTab: string;
  button: string;
}

const newOrders: OrderListTab = {
  key: 'new',
  title: 'NEW',
  status: 'pending',
  pageSize: 10,
  count: 'newOrders',
  emptyText: 'NO_NEW_ORDERS',
  loadEventTab: 'New Orders',
  button: buttonNames.NEW_ORDERS_TAB,
};

export const orderListTabs: OrderListTab[] = [
  newOrders,
  {
    key: 'progress',
    title: 'IN_PROGRESS',
    status: 'in-progress',
    count: 'inProgress',
    emptyText: 'NO_IN_PROGRESS_ORDERS',
    loadEventTab: 'In Progress Orders',
    button: buttonNames.IN_PROGRESS_TAB,
  },
  {
    key: 'closed',
    title: 'CLOSED',
    status: 'closed',
    pageSize: 10,
    count: 'closed',
    emptyText: 'NO_CLOSED_ORDERS',
    loadEventTab: 'Closed Orders',
    button: buttonNames.CLOSED_TAB,
  },
];

/** The tab for a route's `orderStatus`. Any other value opens the new orders. */
export const tabOf = (orderStatus?: string): OrderListTab =>
  orderListTabs.find(({ key }) => key === orderStatus) ?? newOrders;

/** The text for an empty tab. A shop that never had an order gets the same text in every tab. */
export const emptyTextOf = (tab: OrderListTab, counts: OrderCountStats | null): TextKey =>
  counts?.total ? tab.emptyText : 'NO_ORDERS_YET';
