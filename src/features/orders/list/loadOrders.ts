import type { Answer } from '@/core/api/http';
import * as orderApi from '@/core/api/orderApi';
import type { OrderSummary } from '@/core/api/types/orders';
import type { SOAPage } from '@/core/api/types/pages';
import { marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { OrderListTab } from './orderListTabs';

export interface OrderQuery {
  tab: OrderListTab;
  searchText: string;
}

type OrderPage = Answer<SOAPage<OrderSummary>>;

/** The first page of a tab, followed by as many further ones as it takes to reach so many rows. */
export async function loadOrders(
  { tab, searchText }: OrderQuery,
  rowCount: number,
  signal: AbortSignal,
): Promise<OrderPage> {
  const paging = tab.pageSize && { page: '1', limit: tab.pageSize };
  let answer: OrderPage = await orderApi.orderList('GET', tab.status, { ...paging, searchText }, signal);
  if (!answer.ok) return answer;
  weLogEvent({
    BUTTON: marketingEvents.KV_Order_Page,
    tab: tab.loadEventTab,
    page: screenNames.ORDERS,
    orders: answer.data.data,
  });

  const rows = [...answer.data.data];
  while (answer.data.next && rows.length < rowCount) {
    answer = await orderApi.getNextRecords(answer.data.next, {}, signal);
    if (!answer.ok) return answer;
    if (answer.data.data.length === 0) break;
    rows.push(...answer.data.data);
  }
  return { ...answer, data: { data: rows, next: answer.data.next } };
}
