import { orderList } from '@/core/api/orderApi';
import type { Id } from '@/core/api/services';
import { stateStore } from '@/core/state/store';

/**
 * The code of the order's shop, if that is another one than the shop that is open. A link also opens the orders of the
 * retailer's other shops, which have other products. `status` is that of the list that has the order.
 */
export async function otherShopOf(
  orderId: number,
  status: 'pending' | 'in-progress' | 'closed',
): Promise<Id | undefined> {
  const { profile, stores } = stateStore.getState().main;
  const others = (stores ?? []).filter(({ code }) => String(code) !== String(profile?.code));
  const query = { page: '1', limit: 10, searchText: orderId };
  const answers = await Promise.all(
    others.map(({ code }) => orderList('GET', status, query, undefined, code)),
  );
  const hasOrder = (answer: (typeof answers)[number]) =>
    answer.ok && answer.data.data.some((row) => (row.id ?? row.orderId) === orderId);
  return others[answers.findIndex(hasOrder)]?.code;
}
