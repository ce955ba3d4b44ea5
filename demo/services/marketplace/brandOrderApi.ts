/*
 * Turns the retailer's cart into orders from brands, takes their payments through the gateway, and
 * records the brand's progress and the retailer's decision. Creating an order stores it with its
 * priced cart and an open payment, but the order list and details leave it out until a payment is
 * confirmed. That confirmation completes the first step and replaces the cart. The number of
 * entries in `steps` is what tells the brand's status, and the retailer can decide only when the
 * last step is done.
 */
import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type {
  BrandOrder,
  BrandOrderDetails,
  PaymentOrder,
  PlacedBrandOrder,
  ReceiptType,
  TimelineStep,
} from '@/core/api/types/marketplace';
import { type Demo, type DemoContext, pageByNext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { World } from '../../worlds/world';
import { findPayment, openPayment, standingOf } from '../gateway/payments';
import { brands } from './brandApi';
import { buyerOf, type Cart, cartFrom, newCart, priced } from './cartApi';

/** Orders from brands and their payments. */
export const brandOrderApi = new Hono<Demo>();

/** The brand's statuses of an order, in sequence. */
export const BRAND_STEPS = {
  PENDING: 'Order placed',
  CONFIRMED: 'Confirmed',
  SHIPPED: 'Shipped',
  DELIVERED: 'Delivered',
};
export type BrandStatus = keyof typeof BRAND_STEPS;
/**
 * The position of a status is turned into a number of steps, so the key order above matters:
 * PENDING has index 0 and means one completed step.
 */
export const BRAND_STATUSES = Object.keys(BRAND_STEPS) as BrandStatus[];

const STORE_STEPS = { PENDING: 'Waiting for you', ACCEPTED: 'Received', REJECTED: 'Returned' };

export interface Order {
  orderId: number;
  /** The cart at the time of the order. */
  cart: ReturnType<typeof priced>;
  /** In rupees. */
  amountPaid: number;
  /** Gateway order ids, and whether each payment is included in `amountPaid`. */
  payments: Map<string, boolean>;
  /** The time of each completed step. An order is placed with its first payment, and has no steps before. */
  steps: string[];
  /**
   * Absent until the retailer accepts or rejects; it is then set once and not replaced.
   */
  decision?: { status: ReceiptType; reason: string; at: string };
}

const ordersOf = kept((_: World): Order[] => []);
/**
 * Leaves out orders whose first payment hasn't been confirmed. The newest order comes first,
 * because `addOrder` puts new ones at the front.
 */
export const placedOrdersOf = (world: World) => ordersOf(world).filter(({ steps }) => steps.length > 0);
/**
 * Two completed steps give index 1, which is CONFIRMED. Without steps the index is -1 and the
 * fallback applies.
 */
export const brandStatusOf = ({ steps }: Order) => BRAND_STATUSES[steps.length - 1] ?? 'PENDING';

/**
 * Prices the cart at this moment, so later changes of the cart don't reach the order. It has no
 * steps yet: the caller has to use `advance` before `placedOrdersOf` returns it.
 */
export function addOrder(world: World, cart: Cart): Order {
  const order = { orderId: nextNumber(), cart: priced(cart), amountPaid: 0, payments: new Map(), steps: [] };
  ordersOf(world).unshift(order);
  return order;
}

/** Completes all steps up to the given status. A step can't be undone. */
export function advance(order: Order, status: BrandStatus) {
  // SHIPPED has index 2, so it needs 3 steps. An order with one step gets two more here, and the
  // skipped step receives a time as well.
  const count = BRAND_STATUSES.indexOf(status) + 1;
  // The status that the order already has is refused too, since the count then equals the number
  // of steps.
  if (count <= order.steps.length) throw new Refusal(400, 'The order is past that step');
  while (order.steps.length < count) order.steps.push(new Date().toISOString());
}

/**
 * Ids come from a path or a body, so they are compared as text. An order that is still waiting for
 * its first payment gives the same 404 as an unknown id.
 */
function orderFrom(c: DemoContext, id: unknown): Order {
  const order = placedOrdersOf(c.get('world')).find(({ orderId }) => String(orderId) === String(id));
  if (!order) throw new Refusal(404, 'There is no such order');
  return order;
}

function answerPayment(c: DemoContext, order: Order, rupees: number) {
  const paymentDetails = openPayment(c.get('world'), rupees);
  // The gateway's id is the only link from a payment back to its order; `false` means that it
  // hasn't been counted yet.
  order.payments.set(paymentDetails.id, false);
  return c.json({ data: { paymentDetails } } satisfies Data<PaymentOrder>);
}

brandOrderApi.post('/brand-order/create', (c) => {
  // The fallback keeps a missing `cartId` from being undefined, which would make `cartFrom` use
  // its default, the path parameter.
  const cart = cartFrom(c, c.get('body').cartId ?? '');
  if (cart.quantities.size === 0) throw new Refusal(400, 'Your cart is empty');
  if (!cart.deliveryAddress) throw new Refusal(400, 'Please choose a delivery address');
  // An amount that was sent as 0 or as something other than a number was stored as undefined, so
  // it is refused here as well.
  if (!cart.initialPaymentAmount) throw new Refusal(400, 'Choose how to pay');
  // The cart stays as it is until the payment is confirmed, so a retailer who gives up paying
  // still has it.
  return answerPayment(c, addOrder(c.get('world'), cart), cart.initialPaymentAmount);
});

brandOrderApi.post('/brand-order/payment/create', (c) => {
  const order = orderFrom(c, c.get('body').order_id);
  // Asks for all that is left: with 850 payable and 170 paid, the new payment is for 680.
  return answerPayment(c, order, order.cart.amountPayable - order.amountPaid);
});

/** A payment is added to `amountPaid` only once, even if it is confirmed repeatedly. */
brandOrderApi.get('/brand-order/payment/success', (c) => {
  const world = c.get('world');
  const id = c.req.query('razorpayOrderId') ?? '';
  // Searches all orders and not just the placed ones, because the first payment is confirmed
  // before the order has a step.
  const order = ordersOf(world).find(({ payments }) => payments.has(id));
  const payment = findPayment(world, id);
  if (!order || !payment?.paymentId) throw new Refusal(400, 'This payment has not arrived');
  // Not a 400: the app would take that as unpaid and forget the payment.
  if (standingOf(world, payment) === 'unconfirmed') throw new Refusal(503, 'The bank has not answered yet');
  // The payment's amount is in hundredths of a rupee, so 17000 adds 170. The flag must be read
  // before the next line sets it, or nothing would be added.
  if (!order.payments.get(id)) order.amountPaid += payment.amount / 100;
  order.payments.set(id, true);
  // Only the first counted payment gets in here. A repeated confirmation or a later payment must
  // not discard a cart that has been filled since.
  if (order.steps.length === 0) {
    advance(order, 'PENDING');
    // The new cart has a new id, so requests that still name the ordered cart are refused.
    buyerOf(world).cart = newCart();
  }
  return c.json({
    data: { orderId: order.orderId, deliveryAddress: order.cart.deliveryAddress },
  } satisfies Data<PlacedBrandOrder>);
});

function rowOf(order: Order): BrandOrder {
  const { orderId, cart, steps, decision } = order;
  const [storeStatus, brandStatus] = [decision?.status ?? 'PENDING', brandStatusOf(order)] as const;
  // The logo isn't part of the priced cart, so it is looked up by the brand's id.
  return {
    orderId,
    createdAt: steps[0],
    brand: { name: cart.brand.name, logoUrl: brands.find(({ id }) => id === cart.brand.id)?.brandImage },
    products: cart.cartProducts.map(({ productId, imageUrl }) => ({ productId, image: imageUrl })),
    productCount: cart.cartProductsCount,
    payment: { amountPayable: cart.amountPayable },
    store_status: { identifier: storeStatus, displayText: STORE_STEPS[storeStatus] },
    brand_status: { identifier: brandStatus, displayText: BRAND_STEPS[brandStatus] },
  };
}

brandOrderApi.get('/brand-order/orders', (c) =>
  c.json(pageByNext(c, placedOrdersOf(c.get('world')).map(rowOf), 10)),
);

function timelineOf({ steps, decision }: Order): TimelineStep[] {
  // All four brand steps are listed from the start. After two of them, the first two are DONE with
  // their times and the others are ACTIVE with an empty time.
  const byBrand = Object.values(BRAND_STEPS).map(
    (displayText, index): TimelineStep => ({
      status: steps[index] ? 'DONE' : 'ACTIVE',
      displayText,
      modifiedAt: steps[index] ?? '',
    }),
  );
  if (!decision) return byBrand;
  const status = decision.status === 'ACCEPTED' ? 'DONE' : 'REJECT';
  return [...byBrand, { status, displayText: STORE_STEPS[decision.status], modifiedAt: decision.at }];
}

/**
 * Bill and lines come from the cart as it was priced for the order; only the payments, steps and
 * decision change the answer later. With 850 payable and 170 paid, 680 is pending, but a rejected
 * order has nothing pending.
 */
function detailsOf(order: Order): BrandOrderDetails {
  const { cart, amountPaid, decision } = order;
  return {
    createdAt: order.steps[0],
    brand: cart.brand,
    productCount: cart.cartProductsCount,
    statusTimeline: timelineOf(order),
    brandStatus: brandStatusOf(order),
    storeStatus: decision?.status ?? 'PENDING',
    orderMessage: decision?.reason ?? '',
    rejectReasons: ['Products are damaged', 'Products are missing', 'Came too late'],
    payment: {
      mode: cart.paymentPreference,
      billBeforeDiscount: cart.billBeforeDiscount,
      deliveryAmount: cart.deliveryCharges.deliveryAmount,
      overallDiscount: cart.totalSavings,
      amountPayable: cart.amountPayable,
      amountPaid,
      amountPending: decision?.status === 'REJECTED' ? 0 : cart.amountPayable - amountPaid,
    },
    completePaymentDueInDays: 7,
    retailerProducts: cart.cartProducts.map(({ imageUrl, price, ...line }) => ({
      ...line,
      image: imageUrl,
      wholeSalePrice: price,
    })),
    appliedOffers: cart.availableOffers.filter(({ isApplied }) => isApplied),
    deliveryAddress: cart.deliveryAddress,
  };
}

// Has to stay below `/brand-order/orders`: Hono tries handlers in the order of registration, and
// `:id` would match "orders" too.
brandOrderApi.get('/brand-order/:id', (c) => c.json({ data: detailsOf(orderFrom(c, c.req.param('id'))) }));

brandOrderApi.patch('/brand-order/:id', (c) => {
  const order = orderFrom(c, c.req.param('id'));
  const { orderStatus, rejectReason } = c.get('body');
  if (orderStatus !== 'ACCEPTED' && orderStatus !== 'REJECTED')
    throw new Refusal(400, 'Accept or reject the order');
  // A decision needs all four steps, so the brand has to deliver first.
  if (brandStatusOf(order) !== 'DELIVERED') throw new Refusal(400, 'The order has not arrived yet');
  if (order.decision) throw new Refusal(400, 'You have decided already');
  order.decision = { status: orderStatus, reason: String(rejectReason ?? ''), at: new Date().toISOString() };
  return c.json({ data: detailsOf(order) });
});
