import { orderStatusLine } from './orderStatusLine';

test.each([
  ['PENDING', 'PENDING', 'BRAND', 'PINK'],
  ['PENDING', 'CANCELLED', 'BRAND', 'RED'],
  ['PENDING', 'SHIPPED', 'BRAND', 'BLACK'],
  ['ACCEPTED', 'CANCELLED', 'STORE', 'GREEN_DARK_1'],
  ['REJECTED', 'DELIVERED', 'STORE', 'RED'],
])(
  'with the shop at %s and the brand at %s, the words of the %s show in %s',
  (store, brand, words, color) => {
    const order = {
      orderId: 1,
      store_status: { identifier: store, displayText: 'store' },
      brand_status: { identifier: brand, displayText: 'brand' },
    };
    expect(orderStatusLine(order)).toEqual({ words, color });
  },
);
