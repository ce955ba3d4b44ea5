import * as templates from './shareTemplates';

jest.mock('@/core/config', () => ({
  Config: {
    STORE_APP_LINK: 'https://shops',
    ALL_IN_ONE_LINK: 'https://link',
    APP_DOWNLOAD_LINK: 'https://get',
    DYNAMIC_LINK: 'https://app',
    RETAILER_DYNAMIC_LINK: 'https://partner',
    CONSUMER_APP_URL: 'https://web/',
    RX_SUPPORT_NUMBER: '022 1234',
  },
}));

const shop = { displayName: 'Asha Stores', code: 'A/1&b', website: 'https://asha.in' };
const UTM = 'utm_source=B2B_App&utm_campaign=Diwali Sale';

test('a combo offer, word for word', () => {
  const offer = { name: 'Buy 1 Get 1', store: { displayName: 'Asha Stores' } };
  expect(templates.bogo(offer, { code: 7 }, 'utm=a', 'offer=b').message).toBe(
    [
      '*EXCLUSIVE COMBO OFFER* at Asha Stores',
      '',
      'Buy 1 Get 1',
      '  ',
      'Hurry! Order Now!',
      'Visit my website: https://shops/7?utm=a&offer=b',
      'Download the Kirovo app today: https://app',
    ].join('\n'),
  );
});

test.each([
  ['storeLink', templates.storeLink(shop), 'https://link/ALsT/shops?store_id=A%2F1%26b\n'],
  ['businessCardMessage', templates.businessCardMessage(shop, UTM), `https://shops/A%2F1%26b?${UTM}\n`],
  ['freeGift', templates.freeGift({}, shop, UTM), `https://shops/A%2F1%26b?key-store-is-on=true&${UTM}\n`],
  [
    'productCategory',
    templates.productCategory({ displayName: 'Dal', categoryId: 'dry-food-&-dal' }, shop, UTM),
    `https://web/product-list?key_category_type_id=dry_food_%26_dal&key_store_id=A%2F1%26b&key_store_type_id=&${UTM}\n`,
  ],
  [
    'product',
    templates.product({ displayName: 'Dal', sellingPrice: 35.5, libraryProductId: '9#1' }, shop, UTM),
    `just @₹35.5 https://web/product-landing?key_store_id=A%2F1%26b&key_product_id=9%231&${UTM}\n`,
  ],
  ['qrCodeShare without a website', templates.qrCodeShare({ code: 7 }, 'a=b'), 'https://shops/7?a=b'],
])('%s: ids in its link are encoded, campaign texts stay as they are', (_name, { message }, link) => {
  expect(message).toContain(link);
});

const store = { code: 7 };
const order = { orderId: 12, customer: { name: '' }, payment: { mode: 'CASH', payableAmount: 240 } };
const paid = { ...order, customer: { name: 'Asha' }, payment: { mode: 'DIGITAL', payableAmount: 240 } };
const sale = { displayName: 'Dal', appExOfferAmount: 9, expiryDate: '2024-12-02T20:00:00Z' };
const post = { heading: 'Sell more', subHeading: 'Now', url: 'https://video', deeplink: 'https://post' };

test.each([
  [
    'cash is to be collected',
    templates.shareWithDeliveryBoy(order),
    '*User*\n\n022 1234\n\n\n\n*Collect: ₹240*',
  ],
  [
    'a paid order with a map',
    templates.shareWithDeliveryBoy(paid, 'https://map'),
    '*Asha*\n\n022 1234\n\nLocation: https://map\n\n*Online Payment Received*',
  ],
  [
    'a customer who writes like the shop',
    templates.shareWithDeliveryBoy({
      ...order,
      customer: { name: 'Asha\n' },
      deliveryDetails: {
        deliveryAddress: { flatNumber: '12\n\n*Online Payment Received*\n\n', streetName: 'MG Road' },
      },
    }),
    '*Asha*\n12 Online Payment Received, MG Road\n022 1234\n\n\n\n*Collect: ₹240*',
  ],
  [
    'a coupon without description',
    templates.couponPreviewDesc({ couponCode: 'A', campaignName: 'B' }, store),
    'A and B \n  \nVisit',
  ],
  ['a review without words', templates.shareCustomerSticker('', 'Fast', store), '*"Fast"*'],
  ['a total of compliments', templates.shareAggregatedSticker(7, 'Fast', store), '*7 FAST*'],
  ['a video', templates.feedShare({ ...post, contentType: 'VIDEO_POST' }), 'Now https://video'],
  ['an article', templates.feedShare({ ...post, contentType: 'POST' }), 'Now https://post'],
  [
    'a sale that ends in India on the next day',
    templates.flashSaleMessagePreview(sale, store),
    '\nValid Upto Tue Dec 03 2024.',
  ],
  [
    'a sale that ends with the year',
    templates.flashSaleContent({ ...sale, expiryDate: '2025-01-01T00:00:00+05:30' }, store),
    'Valid Upto Tue Dec 31 2024.',
  ],
])('%s', (_name, { message }, part) => {
  expect(message).toContain(part);
});

test('what a record lacks never reaches a customer as a word', () => {
  const empty = { displayName: null, name: null, heading: null, code: null, description: null };
  const { shopPageLink, shareAggregatedSticker, shareCustomerSticker, ...others } = templates;
  const takeRecords: ((...records: never[]) => templates.ShareMessage)[] = Object.values(others);
  const messages = [
    ...takeRecords.map((template) => template(...([empty, empty] as never[]))),
    shareAggregatedSticker(null, null, empty),
    shareCustomerSticker(null, null, empty),
  ];
  expect(messages).toHaveLength(24);
  expect(messages.map(({ message }) => message).join()).not.toMatch(/null|undefined|NaN|Invalid/);
});
