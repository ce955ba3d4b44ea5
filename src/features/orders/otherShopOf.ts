import { orderList } from '@/core/api/orderApi';
import type { Id } from '@/core/api/services';
import { tries } from '@/core/hooks/tries';
import { stateStore } from '@/core/state/store';

const TRIES = 3;

/**
 * The code of the order's shop, if that is another one than the shop that is open. A link also opens the orders of the
 * retailer's other shops, which have other products and transfers. `status` is that of the list that has the order.
 */
export async function otherShopOf(
  orderId: number,
  status: 'pending' | 'in-progress' | 'closed',
): Promise<Id | undefined> {
  const { profile, stores } = stateStore.getState().main;
  const others = (stores ?? []).filter(({ code }) => String(code) !== String(profile?.code));
  if (others.length === 0) return undefined;
  const query = { page: '1', limit: 10, searchText: orderId };

  return new Promise((resolve) => {
    async function ask(code?: Id) {
      // One lost answer would give the order the products of the open shop.
      const answer = await tries(TRIES, () => orderList('GET', status, query, undefined, code));
      if (answer.ok && answer.data.data.some((row) => (row.id ?? row.orderId) === orderId)) resolve(code);
    }
    void Promise.all(others.map(({ code }) => ask(code))).then(() => resolve(undefined));
    // Usually the open shop has the order. Then a late answer about another shop holds nothing up.
    void ask();
  });
}
