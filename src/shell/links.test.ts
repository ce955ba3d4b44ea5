import { Config } from '@/core/config';
import { DEEP_LINKS, type LinkState, takeWaitingLink } from '@/core/navigation/links';
import { ROUTES } from './routes';

function open(path: string, state: LinkState = 'in a shop') {
  const { getStateFromPath, config } = DEEP_LINKS(ROUTES, state);
  const route = getStateFromPath?.(path, config as never)?.routes.at(-1);
  return [route?.name, route?.params];
}

test('the links of the shop host, the partner host and the two schemes are the app’s', () => {
  jest.replaceProperty(Config, 'HOST_NAME', 'shops.example');
  jest.replaceProperty(Config, 'PARTNER_HOST', 'partners.example');
  expect(DEEP_LINKS(ROUTES, 'signed out').prefixes).toEqual([
    'http://shops.example/',
    'https://shops.example/',
    'http://partners.example/',
    'https://partners.example/',
    'app://kirovo-partner-staging/',
    'kirovo-partner-staging://',
    'app://dravik-partner/',
    'dravik-partner://',
  ]);
});

test.each([
  ['orders', ['OrderList', undefined]],
  ['orders/42', ['OrderDetails', { orderId: 42 }]],
  ['home/show/online-delivery?deep-url=orders/42', ['OrderDetails', { orderId: 42 }]],
  ['my-shop', ['Store', undefined]],
  ['my-shop?shareShopLink=false', ['Store', { shareShopLink: true }]],
  ['business-details/true', ['BusinessDetails', { throughWhatsappNumberNotiBar: true }]],
  ['business-details/yes', ['BusinessDetails', { throughWhatsappNumberNotiBar: false }]],
  ['products/123', ['ProductOverviews', { categoryId: '123' }]],
  ['products/offers', ['Offers', undefined]],
  ['products/offers/add-value-offer?retailerProductId=', ['AddFreeGiftOffer', { retailerProductId: 0 }]],
  ['/stories/7', ['Stories', { storyId: 7 }]],
  ['stories/7', ['Stories', { storyId: 7 }]],
  ['about us', ['AboutKirovo', undefined]],
  [
    'get-verification-call?verificationCallViaDeeplink=1',
    ['VerificationCall', { verificationCallViaDeeplink: '1' }],
  ],
  ['daily/9', ['Feed', { feedId: '9' }]],
  ['login', ['NotFound', undefined]],
  ['nowhere/at/all', ['NotFound', undefined]],
])('in a shop, %s opens its screen', (path, route) => {
  expect(open(path)).toEqual(route);
});

test.each([
  ['/my-shop', { name: 'Store', params: { appUpdatePopup: false } }],
  ['/stories', { name: 'Stories' }],
  ['/products/offers?offerType=BOGO', { name: 'Offers', params: { addingOffer: false, offerType: 'BOGO' } }],
  ['/business-details/false', { name: 'BusinessDetails', params: { throughWhatsappNumberNotiBar: false } }],
])('the browser shows %s, which opens the same page after a reload', (address, route) => {
  const { getPathFromState, config } = DEEP_LINKS(ROUTES, 'in a shop');
  expect(getPathFromState?.({ routes: [route] }, config as never)).toBe(address);
});

test.each([
  ['login', 'Auth'],
  ['tnc', 'TermsConditions'],
  ['orders/42', 'NotFound'],
  ['daily/9', 'NotFound'],
])('signed out, %s opens %s', (path, name) => {
  expect(open(path, 'signed out')[0]).toBe(name);
});

test('a link that needs the sign-in is opened after it, once', () => {
  open('orders/42', 'signed out');
  expect(takeWaitingLink()?.routes).toMatchObject([{ name: 'OrderDetails', params: { orderId: 42 } }]);
  expect(takeWaitingLink()).toBeUndefined();
  open('nowhere/at/all', 'signed out');
  expect(takeWaitingLink()).toBeUndefined();
});

test('before a shop is chosen a link waits for it, and is opened once', () => {
  expect(open('orders/42', 'no shop chosen')[0]).toBe('StoreList');
  expect(takeWaitingLink()?.routes).toMatchObject([{ name: 'OrderDetails', params: { orderId: 42 } }]);
  expect(takeWaitingLink()).toBeUndefined();
  expect(open('privacy-policy', 'no shop chosen')[0]).toBe('PrivacyPolicy');
  expect(takeWaitingLink()).toBeUndefined();
});
