import type { OrderCountStats } from '@/core/api/types/orders';
import { Refusal } from '../../http/refusals';
import { makeOrder, manyOrders, type OrderWish } from '../../samples/orders';
import { sortedOrders } from '../../samples/retailers';
import { recordsIn } from '../../worlds/world';
import type { Service } from '../service';
import { orderApi, wishedCountsOf } from './orderApi';
import { addOrders, orderControls, orderPanel } from './orderControls';
import { remoteSettings } from './remoteSettings';
import { trackingPage } from './trackingPage';

const MOST_ORDERS = 20_000;

declare module '../service' {
  interface ShopWish {
    /** Replaces the sample shop's orders. */
    orders?: OrderWish[];
    /** Adds that many new and closed orders. */
    manyOrders?: { fresh?: number; closed?: number };
    orderCounts?: OrderCountStats;
  }
}

export const orders: Service = {
  api: [orderApi],
  pages: [trackingPage],
  controls: orderControls,
  shopPanel: orderPanel,
  remoteSettings,
  changeShop(shop, wish) {
    Object.assign(wishedCountsOf(shop), wish.orderCounts);
    if (wish.orders) {
      const wishes = recordsIn<OrderWish>(wish.orders, 'orders');
      shop.orders = sortedOrders(wishes.map((order) => makeOrder(shop, order)));
    }
    if (wish.manyOrders) {
      const { fresh = 0, closed = 0 } = wish.manyOrders;
      if (!(fresh + closed <= MOST_ORDERS)) throw new Refusal(400, `At most ${MOST_ORDERS} orders at once`);
      addOrders(shop, manyOrders(shop, fresh, closed));
    }
  },
};
