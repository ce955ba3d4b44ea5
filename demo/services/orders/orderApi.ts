import { Hono } from 'hono';
import type { Data } from '@/core/api/services';
import type { RequestedProducts } from '@/core/api/types/catalogue';
import type {
  MonolithOrder,
  Order,
  OrderCountStats,
  OrderSummary,
  SearchProduct,
} from '@/core/api/types/orders';
import type { MonolithPage, SOAPage } from '@/core/api/types/pages';
import {
  type Demo,
  MAIN,
  orderFrom,
  pageByNext,
  queriedShop,
  sendingShop,
  shopFrom,
} from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { placeOf, type Shop, type ShopOrder } from '../../worlds/world';
import { libraryFor, takeFromLibrary } from '../catalogue/catalogue';
import type { Product } from '../catalogue/products';
import * as orderRules from './orderRules';
import { cancellationReasons } from './remoteSettings';

/** After this time a waiting order counts as late. */
const PATIENCE_MS = 30 * 60_000;
const UNPAGED_LIMIT = 20;

export const orderApi = new Hono<Demo>();

function rowOf(order: ShopOrder): OrderSummary {
  const {
    orderId,
    customer,
    productCount,
    totalBill,
    payment,
    orderTag,
    createdAt,
    status,
    tag,
    isBonusOrder,
  } = order;
  return {
    id: orderId,
    orderId,
    customer,
    productCount,
    totalBill,
    payment: { mode: payment?.mode, status: payment?.status, payableAmount: payment?.payableAmount },
    deliveryMode: order.productTransferMode,
    orderTag,
    createdAt,
    createdOn: createdAt,
    status,
    deliveryStatus: order.deliveryStatus ?? status,
    tag,
    isBonusOrder,
  };
}

const inTab = (shop: Shop, tab: string) =>
  shop.orders.filter((order) => !order.isGone && orderRules.tabOf(order) === tab);

/** Counts set by a test. They replace the calculated ones. */
export const wishedCountsOf = kept((_: Shop): OrderCountStats => ({}));

function countsOf(shop: Shop): OrderCountStats {
  const waiting = inTab(shop, 'pending');
  const tests = shop.orders.filter((order) => order.orderTag === 'Test Order');
  const counts = {
    newOrders: waiting.length,
    inProgress: inTab(shop, 'in-progress').length,
    closed: inTab(shop, 'closed').length,
  };
  const open = shop.orders.filter(
    (order) => order.showSettlementDetails && order.settlementStatus === 'PENDING',
  );
  return {
    ...counts,
    total: counts.newOrders + counts.inProgress + counts.closed,
    pendingSettlementAmount: open.reduce((sum, order) => sum + (order.settlementPayableAmount ?? 0), 0),
    tatBreached: waiting.filter((order) => Date.parse(order.createdAt ?? '') < Date.now() - PATIENCE_MS)
      .length,
    firstTestOrder: tests.slice(-1).map(({ orderId }) => ({ orderId })),
    ...wishedCountsOf(shop),
  };
}

orderApi.get('/order/store/:code/count', (c) =>
  c.json({ data: countsOf(shopFrom(c, c.req.param('code'))) } satisfies Data<OrderCountStats>),
);

orderApi.get('/order/store/:code/:tab{pending|in-progress|closed}', (c) => {
  const wanted = (c.req.query('searchText') ?? '').trim().toLowerCase();
  const orders = inTab(shopFrom(c, c.req.param('code')), c.req.param('tab')).filter(
    ({ orderId, customer }) =>
      String(orderId).includes(wanted) ||
      customer?.name?.toLowerCase().includes(wanted) ||
      customer?.phoneNumber?.includes(wanted),
  );
  // Pages continue after the last row sent, so that orders that come or go in between shift nothing.
  const after = c.req.query('after');
  const limit = Math.min(Number(c.req.query('limit')) || UNPAGED_LIMIT, 100);
  const rest = after ? orders.filter((order) => placeOf(order) < after) : orders;
  const rows = rest.slice(0, limit);
  const last = rows.at(-1);
  const answer: SOAPage<OrderSummary> = { data: rows.map(rowOf) };
  if (last && rest.length > limit) {
    const query = new URLSearchParams({ limit: String(limit), after: placeOf(last) });
    if (wanted) query.set('searchText', wanted);
    answer.next = `${c.req.path}?${query}`;
  }
  return c.json(answer);
});

/** The order for the app, without the marketplace's internal fields. */
function answerOf({ tag, isGone, paidOnline, ...order }: ShopOrder): Order {
  return order;
}

orderApi.get('/order/:id/retailer/details', (c) => {
  const { order } = orderFrom(c, c.req.param('id'));
  orderRules.expectNotTaken(order);
  return c.json({ data: answerOf(order) } satisfies Data<Order>);
});

/** The shops that have taken an order, as it came or with changes. */
export const busyShops = new WeakSet<Shop>();

orderApi.post('/order/:id/retailer/accept', (c) => {
  const { shop, order } = orderFrom(c, c.req.param('id'));
  orderRules.accept(order);
  busyShops.add(shop);
  return c.json({ data: answerOf(order) } satisfies Data<Order>);
});

orderApi.post('/order/:id/retailer/reject', (c) => {
  const { order } = orderFrom(c, c.req.param('id'));
  const reasons = new Map(cancellationReasons.map(({ value, displayText }) => [value, displayText.en]));
  orderRules.reject(order, c.get('body'), reasons);
  return c.json({ data: answerOf(order) } satisfies Data<Order>);
});

orderApi.post('/order/:id/retailer/modifications/submit', (c) => {
  const { shop, order } = orderFrom(c, c.req.param('id'));
  orderRules.modify(order, shop, c.get('body'));
  busyShops.add(shop);
  return c.json({ data: answerOf(order) } satisfies Data<Order>);
});

orderApi.patch('/order/:id/retailer/status/update', (c) => {
  const { order } = orderFrom(c, c.req.param('id'));
  orderRules.step(order, c.get('body').deliveryStatus);
  return c.json({ data: answerOf(order) } satisfies Data<Order>);
});

/** The order in the format of the main server. */
function monolithOrder(order: ShopOrder): MonolithOrder {
  const { retailer_products, custom_products, ...rest } = answerOf(order);
  return {
    ...rest,
    orderItems: retailer_products,
    customOrderItems: custom_products,
    deliveryPartnerDetails: order.deliveryDetails?.deliveryPartnerDetails,
  };
}

orderApi.get(`${MAIN}/order/`, (c) => {
  const phoneNumber = c.req.query('phoneNumber');
  const orders = queriedShop(c).orders.filter(
    ({ customer }) => !phoneNumber || Number(customer?.phoneNumber) === Number(phoneNumber),
  );
  return c.json({ count: orders.length, results: orders.map(rowOf) } satisfies MonolithPage<OrderSummary>);
});

orderApi.patch(`${MAIN}/order/:id`, (c) => {
  queriedShop(c);
  const { order } = orderFrom(c, c.req.param('id'));
  const { action } = c.get('body');
  if (action === 'PATCH_ORDER_DELIVERED_BY') orderRules.deliverByShop(order);
  else if (action === 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER') orderRules.partnerActs(order, 'searching');
  else throw new Refusal(400, 'There is no such action');
  return c.json(monolithOrder(order));
});

/** The first request starts the search for a rider. */
orderApi.get(`${MAIN}/assigndeliverypartner/:id`, (c) => {
  queriedShop(c);
  const { order } = orderFrom(c, c.req.param('id'));
  if (!order.deliveryDetails?.deliveryPartnerDetails?.status) orderRules.partnerActs(order, 'searching');
  return c.json(order.deliveryDetails?.deliveryPartnerDetails ?? {});
});

orderApi.patch(`${MAIN}/replacedproducts/`, (c) => {
  orderFrom(c, String(c.get('body').orderId));
  return c.json({ status: true });
});

orderApi.patch(`${MAIN}/customproduct/:id`, (c) => {
  const id = Number(c.req.param('id'));
  const items = c
    .get('world')
    .shops.flatMap(({ orders }) => orders.flatMap((order) => order.custom_products ?? []));
  const item = items.find(({ retailerProductId }) => retailerProductId === id);
  if (!item) throw new Refusal(404, 'There is no such item');
  item.url = String(c.get('body').url ?? '');
  return c.json(item);
});

orderApi.get('/search/in-store/:code/product', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const wanted = (c.req.query('searchText') ?? '').trim().toLowerCase();
  const own = shop.products.filter(({ inStock, status }) => inStock && status !== 'ARCHIVED');
  const found = [...own, ...libraryFor(shop)]
    .filter(({ displayName }) => displayName.toLowerCase().includes(wanted))
    .map((product): SearchProduct => searchProduct(product, own.includes(product)));
  return c.json(pageByNext(c, found) satisfies SOAPage<SearchProduct>);
});

function searchProduct(product: Product, isOwn: boolean): SearchProduct {
  const { id, libraryProductId, displayName, imageUrl, unit, uom, sellingPrice, mrp, variants } = product;
  return {
    libraryProductId,
    retailerProductId: isOwn ? id : undefined,
    name: displayName,
    displayName,
    image: imageUrl,
    unit,
    uom,
    sellingPrice,
    mrp,
    inVoluntary: isOwn,
    variants: isOwn
      ? variants
          .filter(({ inStock }) => inStock)
          .map((pack) => ({
            retailerProductId: pack.id,
            unit: pack.unit,
            uom: pack.uom,
            sellingPrice: pack.sellingPrice,
            mrp: pack.mrp,
          }))
      : [],
  };
}

orderApi.post(`${MAIN}/retailerrequest/`, (c) => {
  const { productIds } = c.get('body');
  const shop = sendingShop(c);
  const taken = (Array.isArray(productIds) ? productIds : []).map((id) => takeFromLibrary(shop, Number(id)));
  return c.json({ results: taken.map(({ id }) => ({ StoreProductID: { id } })) } satisfies RequestedProducts);
});
