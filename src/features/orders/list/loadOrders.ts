import type { Answer } from '@/core/api/http';
import * as orderApi from '@/core/api/orderApi';
import type { OrderSummary } from '@/core/api/types/orders';
import type { SOAPage } from '@/core/api/types/pages';
import { tries } from '@/core/hooks/tries';
import { marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { OrderListTab } from './orderListTabs';

export interface OrderQuery {
  tab: OrderListTab;
  searchText: string;
}

type OrderPage = Answer<SOAPage<OrderSummary>>;

/** The largest page that the order service returns. */
const MOST_AT_ONCE = 100;

/** Loads at least `rowCount` orders of a tab, in as few requests as possible. */
export async function loadOrders(
  { tab, searchText }: OrderQuery,
  rowCount: number,
  signal: AbortSignal,
): Promise<OrderPage> {
  const pageCount = Math.ceil(rowCount / (tab.pageSize ?? 1));
  const paging = tab.pageSize && { page: '1', limit: Math.min(pageCount * tab.pageSize, MOST_AT_ONCE) };
  let answer: OrderPage = await orderApi.orderList('GET', tab.status, { ...paging, searchText }, signal);
  if (!answer.ok) return answer;
  weLogEvent({
    BUTTON: marketingEvents.KV_Order_Page,
    tab: tab.loadEventTab,
    page: screenNames.ORDERS,
    orders: answer.data.data,
  });

  const rows = [...answer.data.data];
  let { next } = answer.data;
  while (next && rows.length < rowCount) {
    const path = next;
    // Retried, since one failure would discard all pages loaded so far.
    answer = await tries(2, () => orderApi.getNextRecords(path, {}, signal));
    if (!answer.ok) return answer;
    next = answer.data.next;
    if (answer.data.data.length === 0) break;
    rows.push(...answer.data.data);
  }
  return { ...answer, data: { data: rows, next } };
}
