import type { OrderWish } from '../../samples/orders';
import { retailer } from '../../testing';

/** A shop with only this order, and requests to the order's endpoints. */
async function shopWith(order: OrderWish) {
  const shop = await retailer({ orders: [order] });
  const id = shop.orderIds[0];
  const path = `/order/${id}/retailer`;
  return {
    ...shop,
    id,
    load: async () => (await shop.ask('GET', `${path}/details`)).body.data,
    accept: () => shop.ask('POST', `${path}/accept`),
    reject: (body: object) => shop.ask('POST', `${path}/reject`, body),
    modify: (body: object) => shop.ask('POST', `${path}/modifications/submit`, body),
    step: (deliveryStatus: string) => shop.ask('PATCH', `${path}/status/update`, { deliveryStatus }),
    act: (body: object) => shop.control('POST', `/orders/${id}`, body),
    counts: async () => {
      const { body } = await shop.ask('GET', `/order/store/${shop.code}/count`);
      return [body.data.newOrders, body.data.inProgress, body.data.closed];
    },
  };
}

const dal = { name: 'Toor Dal', quantity: 2, sellingPrice: 50, mrp: 60 };
const tea = { name: 'Assam Tea', quantity: 1, sellingPrice: 100, mrp: 120 };

test('an order goes its way step by step, never back, and the lists follow', async () => {
  const order = await shopWith({ retailer_products: [dal] });
  expect(await order.counts()).toEqual([1, 0, 0]);
  expect((await order.step('OUT FOR DELIVERY')).status).toBe(400);

  expect((await order.accept()).body.data.status).toBe('READY TO SHIP');
  expect(await order.counts()).toEqual([0, 1, 0]);
  expect(await order.accept()).toMatchObject({ status: 400, body: { errors: [{ error_code: 4000 }] } });

  expect((await order.step('DELIVERED')).status).toBe(400);
  expect((await order.step('OUT FOR DELIVERY')).body.data.status).toBe('OUT FOR DELIVERY');
  expect((await order.reject({ cancelReason: 'SHOP_CLOSED' })).status).toBe(400);
  expect((await order.step('DELIVERED')).body.data).toMatchObject({
    status: 'DELIVERED',
    payment: { status: 'PAID' },
  });
  expect((await order.step('READY TO SHIP')).status).toBe(400);
  expect(await order.counts()).toEqual([0, 0, 1]);
});

test('an order that the customer fetches is packed and picked up', async () => {
  const order = await shopWith({ status: 'READY TO SHIP', productTransferMode: 'STORE PICKUP' });
  expect((await order.step('OUT FOR DELIVERY')).status).toBe(400);
  expect((await order.step('PACKED')).body.data.status).toBe('PACKED');
  expect((await order.step('PICKED UP')).body.data.status).toBe('PICKED UP');
});

test('an online order waits for its payment', async () => {
  const order = await shopWith({ payment: { mode: 'DIGITAL' } });
  expect((await order.accept()).body.data.status).toBe('AWAITING PAYMENT');
  await order.act({ customer: 'pay' });
  expect(await order.load()).toMatchObject({
    status: 'READY TO SHIP',
    payment: { status: 'PAID', payableAmount: 0 },
  });
});

test('a modification is counted anew, needs the customer, and cleans the order up', async () => {
  const order = await shopWith({
    retailer_products: [dal, tea],
    custom_products: [{ name: 'Fresh coconut', quantity: 2 }],
    payment: { couponDiscount: 20, deliveryAmount: 30 },
  });
  const before = await order.load();
  expect(before).toMatchObject({ totalBill: 210, productCount: 3, payment: { billBeforeDiscount: 200 } });
  const [dalLine, teaLine] = before.retailer_products;
  const [coconut] = before.custom_products;
  expect((await order.accept()).status).toBe(400);

  const change = (dalChange: object, custom = { quantity: 2, sellingPrice: 35 }) =>
    order.modify({
      retailerProducts: [
        { retailerProductId: dalLine.retailerProductId, quantity: 3, sellingPrice: 50, ...dalChange },
        { retailerProductId: teaLine.retailerProductId, quantity: 0, sellingPrice: 100 },
      ],
      customRetailerProducts: [{ customProductId: coconut.retailerProductId, ...custom }],
    });
  expect((await change({ sellingPrice: 99 })).body.errors[0].message).toMatch(/MRP/);
  expect((await change({ quantity: -1 })).status).toBe(400);
  expect((await change({ retailerProductId: 1 })).status).toBe(400);
  expect((await change({}, { quantity: 2, sellingPrice: 0 })).status).toBe(400);
  expect((await order.load()).status).toBe('PENDING');

  expect((await change({})).body.data).toMatchObject({
    status: 'IN MODIFICATION',
    productCount: 2,
    totalBill: 230,
    payment: { billBeforeDiscount: 220, payableAmount: 230, totalEarning: 250 },
    retailer_products: [{ tag: 'QUANTITY_ALTERED' }, { tag: 'MARKED_UNSERVICEABLE' }],
  });
  await order.act({ customer: 'approve' });
  const after = await order.load();
  expect(after).toMatchObject({ status: 'READY TO SHIP', custom_products: [], totalBill: 230 });
  expect(after.retailer_products.map((line: { name: string }) => line.name)).toEqual([
    'Toor Dal',
    'Fresh coconut',
  ]);
});

test('a product that is added to an order once more gets a line with its own price', async () => {
  const order = await shopWith({ retailer_products: [dal, { ...dal, freeItem: true, sellingPrice: 0 }] });
  const { retailerProductId } = (await order.load()).retailer_products[0];
  const retailerProducts = [
    { retailerProductId, quantity: 2, sellingPrice: 50 },
    { retailerProductId, quantity: 2, sellingPrice: 0 },
    { retailerProductId, quantity: 1, sellingPrice: 172 },
  ];
  const modified = (await order.modify({ retailerProducts, customRetailerProducts: [] })).body.data;
  expect(modified.retailer_products).toMatchObject([{}, { freeItem: true }, { freeItem: false }]);
  expect(modified.totalBill).toBe(272);
});

test('what a modification adds to a paid order is still to be paid', async () => {
  const order = await shopWith({ retailer_products: [dal], payment: { mode: 'DIGITAL', status: 'PAID' } });
  const [line] = (await order.load()).retailer_products;
  await order.modify({
    retailerProducts: [{ retailerProductId: line.retailerProductId, quantity: 3 }],
    customRetailerProducts: [],
  });
  await order.act({ customer: 'approve' });
  expect(await order.load()).toMatchObject({
    status: 'READY TO SHIP',
    payment: { status: 'PENDING', payableAmount: 50 },
  });
  expect((await order.step('OUT FOR DELIVERY')).status).toBe(400);
  await order.act({ customer: 'pay' });
  expect((await order.step('OUT FOR DELIVERY')).status).toBe(200);
});

test.each([
  [{ cancelReason: 'SHOP_CLOSED' }, 'Shop is closed'],
  [{ cancelReason: 'OTHER', otherReasonText: 'Road is flooded' }, 'Road is flooded'],
  [{ cancelReason: 'Outside Delivery Range' }, 'Outside Delivery Range'],
])('a rejection keeps its reason: %j', async (body, cancellationReason) => {
  const order = await shopWith({});
  expect((await order.reject({ cancelReason: 'OTHER' })).status).toBe(400);
  expect((await order.reject(body)).body.data).toMatchObject({ status: 'CANCELLED', cancellationReason });
  expect(await order.counts()).toEqual([0, 0, 1]);
});

test('a bonus order goes to the first shop that takes it', async () => {
  const [quick, slow] = await Promise.all([
    shopWith({ isBonusOrder: true }),
    shopWith({ isBonusOrder: true }),
  ]);
  expect((await quick.accept()).body.data).toMatchObject({ status: 'READY TO SHIP', isBonusOrder: false });
  await slow.act({ taken: true });
  expect(await slow.accept()).toMatchObject({ status: 400, body: { errors: [{ error_code: 4001 }] } });
  expect(await slow.counts()).toEqual([0, 0, 0]);
});

test('the delivery partner is asked, may find nobody, and then moves the order', async () => {
  const order = await shopWith({
    status: 'READY TO SHIP',
    deliveryDetails: { isDeliveredByPartner: true, deliveryPartnerDetails: {} },
  });
  const main = (method: string, resource: string, body?: object) =>
    order.ask(method, `/homedelivery/v1/${resource}/${order.id}?storeId=${order.code}`, body);

  expect((await main('GET', 'assigndeliverypartner')).body.status).toBe('SEARCHING_FOR_RIDER');
  await order.act({ partner: 'none found' });
  expect((await order.load()).deliveryDetails.deliveryPartnerDetails.status).toBe('RETRY');
  const kept = await main('PATCH', 'order', { action: 'SCHEDULE_JOB_TO_ASSIGN_DELIVERY_PARTNER', body: {} });
  expect(kept.body).toMatchObject({
    orderItems: expect.any(Array),
    deliveryPartnerDetails: { status: 'SEARCHING_FOR_RIDER' },
  });
  await order.act({ partner: 'assigned', etaMinutes: 10 });
  const { response } = (await order.load()).deliveryDetails.deliveryPartnerDetails;
  expect(Date.parse(response.riderETA.sellerETA)).toBeGreaterThan(Date.now() + 9 * 60_000);

  expect((await order.step('OUT FOR DELIVERY')).status).toBe(400);
  await order.act({ partner: 'picked up' });
  expect((await order.load()).status).toBe('OUT FOR DELIVERY');
});

test('the shop can deliver in the partner’s place', async () => {
  const order = await shopWith({
    status: 'READY TO SHIP',
    deliveryDetails: { isDeliveredByPartner: true, deliveryPartnerDetails: { status: 'FAILED' } },
  });
  const path = `/homedelivery/v1/order/${order.id}?storeId=${order.code}`;
  const action = { action: 'PATCH_ORDER_DELIVERED_BY', body: { isDeliveredByPartner: false } };
  expect((await order.ask('PATCH', path, action)).body.deliveryDetails.isDeliveredByPartner).toBe(false);
  expect((await order.step('OUT FOR DELIVERY')).status).toBe(200);
});

test('pages end, and neither repeat nor lose a row when orders come in between', async () => {
  const shop = await retailer({ orders: [], manyOrders: { closed: 25 } });
  const seen: number[] = [];
  let next: string | undefined = `/order/store/${shop.code}/closed?page=1&limit=10`;
  let pages = 0;
  while (next) {
    const { body } = await shop.ask('GET', next);
    seen.push(...body.data.map((row: { id: number }) => row.id));
    next = body.next;
    pages++;
    await shop.control('POST', '/orders', { orders: [{ status: 'DELIVERED' }] });
  }
  expect(pages).toBe(3);
  expect(new Set(seen).size).toBe(25);
});

test('a search finds names, numbers and ids, on every page', async () => {
  const names = ['Asha Kulkarni', 'Asha Patil', 'Imran Shaikh'];
  const shop = await retailer({ orders: names.map((name) => ({ customer: { name } })) });
  const search = async (text: string) => {
    const path = `/order/store/${shop.code}/pending?limit=1&searchText=${encodeURIComponent(text)}`;
    const { body } = await shop.ask('GET', path);
    return [
      body.data[0]?.customer.name,
      body.next && (await shop.ask('GET', body.next)).body.data[0].customer.name,
    ];
  };
  expect(await search('asha')).toEqual([expect.stringMatching(/^Asha/), expect.stringMatching(/^Asha/)]);
  expect(await search(String(shop.orderIds[0]))).toEqual([expect.any(String), undefined]);
  expect(await search('nobody')).toEqual([undefined, undefined]);
});

test('a product that the shop lacks can be requested and then sold', async () => {
  const shop = await retailer();
  const find = async () => {
    const { body } = await shop.ask('GET', `/search/in-store/${shop.code}/product?searchText=besan`);
    return body.data[0];
  };
  const offered = await find();
  expect(offered).toMatchObject({ name: 'Besan', inVoluntary: false });
  const { body } = await shop.ask('POST', '/homedelivery/v1/retailerrequest/', {
    productIds: [offered.libraryProductId],
    storeId: shop.code,
  });
  expect(await find()).toMatchObject({
    inVoluntary: true,
    retailerProductId: body.results[0].StoreProductID.id,
  });
});
