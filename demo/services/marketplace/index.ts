import { Hono } from 'hono';
import { html } from 'hono/html';
import { act, oneOf } from '../../controls/acts';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { nextNumber } from '../../worlds/numbers';
import { recordsIn, type World } from '../../worlds/world';
import type { Service } from '../service';
import { brandApi, brandProducts } from './brandApi';
import {
  addOrder,
  advance,
  BRAND_STATUSES,
  BRAND_STEPS,
  type BrandStatus,
  brandOrderApi,
  brandStatusOf,
  placedOrdersOf,
} from './brandOrderApi';
import { buyerOf, type Cart, cartApi, copyOf, newCart, priced } from './cartApi';

interface CartWish {
  /** How many products of the first brand are in the cart, ten of each. */
  lines?: number;
  /** Set together with the cart's full amount. */
  paymentPreference?: Cart['paymentPreference'];
  hasAddress?: boolean;
  /** The building name of a second address, which isn't selected for the cart. */
  otherAddress?: string;
}

declare module '../service' {
  interface WorldWish {
    brandCart?: CartWish;
    /** Earlier orders, the newest last. `pending` is the amount still to be paid, in rupees. */
    brandOrders?: (CartWish & { status?: BrandStatus; pending?: number })[];
  }
}

const GODOWN = {
  pincode: '411038',
  address: 'Behind the bus stand',
  locality: 'Kothrud',
  flatNumber: 'Shop 4',
  buildingName: 'Laxmi Niwas',
  streetName: 'Paud Road',
  city: 'Pune',
  state: 'Maharashtra',
  country: 'India',
};

function wishedCart(world: World, wish: CartWish): Cart {
  const { lines = 1, paymentPreference, hasAddress = true, otherAddress } = wish;
  const { locations } = buyerOf(world);
  const cart = newCart();
  for (const { id } of brandProducts.filter(({ brandId }) => brandId === 1).slice(0, lines))
    cart.quantities.set(id, 10);
  if (paymentPreference)
    Object.assign(cart, { paymentPreference, initialPaymentAmount: priced(cart).amountPayable });
  if (hasAddress) {
    locations[0] ??= { ...GODOWN, id: nextNumber(), isDefault: true };
    cart.deliveryAddress = copyOf(locations[0]);
  }
  if (otherAddress) locations.push({ ...GODOWN, id: nextNumber(), buildingName: otherAddress });
  return cart;
}

/** The brand moves an order (by default the newest) to its next status. */
const controls = new Hono<Demo>().post('/brand-orders', (c) => {
  const { orderId, status } = c.get('body');
  const order = placedOrdersOf(c.get('world')).find(
    (each) => orderId === undefined || each.orderId === orderId,
  );
  if (!order) throw new Refusal(404, 'There is no such order');
  advance(order, oneOf(status, BRAND_STATUSES));
  return c.json({ orderId: order.orderId, status });
});

/** Sets the quantity of every product in the cart, as if done on another phone. */
controls.post('/brand-cart/quantity', (c) => {
  const { cart } = buyerOf(c.get('world'));
  for (const id of cart.quantities.keys()) cart.quantities.set(id, Number(c.get('body').quantity));
  return c.json(priced(cart));
});

export const marketplace: Service = {
  api: [brandApi, cartApi, brandOrderApi],
  controls,

  worldPanel(world) {
    const rows = placedOrdersOf(world).map((order) => {
      const { orderId, cart, steps } = order;
      const status = BRAND_STATUSES[steps.length];
      return html`<tr>
        <td>#${orderId}</td>
        <td>${cart.brand.name}</td>
        <td>₹${order.amountPaid} of ₹${cart.amountPayable}</td>
        <td>${order.decision?.status ?? brandStatusOf(order)}</td>
        <td>${status && act(`${BRAND_STEPS[status]} by the brand`, world, '/brand-orders', { orderId, status })}</td>
      </tr>`;
    });
    return html`<h2>Orders from brands</h2>
      ${rows.length > 0 ? html`<table>${rows}</table>` : html`<p>None yet.</p>`}`;
  },

  changeWorld(world, { brandCart, brandOrders = [] }) {
    if (brandCart) buyerOf(world).cart = wishedCart(world, brandCart);
    for (const wish of recordsIn<(typeof brandOrders)[number]>(brandOrders, 'brandOrders')) {
      const order = addOrder(world, wishedCart(world, wish));
      order.amountPaid = order.cart.amountPayable - (wish.pending ?? 0);
      advance(order, oneOf(wish.status ?? 'PENDING', BRAND_STATUSES));
    }
  },
};
