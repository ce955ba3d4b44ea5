import type { OrderCountStats } from '@/core/api/types/orders';
import { buttonNames } from '@/core/services/eventNames';
import type { TextKey } from '@/core/texts';

export interface OrderListTab {
  /** How a route names the tab. */
  key: string;
  title: TextKey;
  /** How the order service names the tab's orders. */
  status: string;
  /** How many orders to ask for at a time. Without it the service decides. */
  pageSize?: number;
  count: 'newOrders' | 'inProgress' | 'closed';
  emptyText: TextKey;
  /** The tab's name in the report of what was loaded. */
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

/** The tab that a route asks for. What names none of them means the new orders. */
export const tabOf = (orderStatus?: string): OrderListTab =>
  orderListTabs.find(({ key }) => key === orderStatus) ?? newOrders;

/** What an empty tab says. A shop that has never had an order reads so on every tab. */
export const emptyTextOf = (tab: OrderListTab, counts: OrderCountStats | null): TextKey =>
  counts?.total ? tab.emptyText : 'NO_ORDERS_YET';
