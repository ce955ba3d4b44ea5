import * as apiClient from '@/core/api/apiClient';
import { clientMessage, getSOAErrorText } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import * as marketplaceApi from '@/core/api/marketplaceApi';
import * as orderApi from '@/core/api/orderApi';
import * as walletApi from '@/core/api/walletApi';
import { app, retailer } from './testing';

/** The app's own endpoint functions against the demo marketplace, so that the two can't drift apart. */

const mockPhone = { token: '', access: '', id: '', code: '' };
jest.mock('@/core/storage/appStorage', () => ({
  getToken: async () => mockPhone.token,
  getAccessToken: async () => mockPhone.access,
  getRetailerId: async () => mockPhone.id,
  getCode: async () => mockPhone.code,
}));

const functions = { ...apiClient, ...orderApi, ...walletApi, ...marketplaceApi };
type Name = keyof typeof functions;

interface Sent extends RequestInit {
  name: Name;
  url: string;
  headers: Record<string, string>;
}

/** Calls a function, expects a yes, and answers its body. */
// biome-ignore lint/suspicious/noExplicitAny: the day goes on with whatever the server sends
type Call = <N extends Name>(name: N, ...given: Parameters<(typeof functions)[N]>) => Promise<any>;

/** A retailer who does everything once. `before` sees each request while it would still succeed. */
async function doEverything(before: (sent: Sent) => Promise<void> = async () => {}) {
  const called = new Set<Name>();
  const call: Call = async (name, ...given) => {
    called.add(name);
    let sent: Sent | undefined;
    globalThis.fetch = (async (url: string, options: Sent) => {
      sent = { ...options, name, url };
      await before(sent);
      return app.request(url, options);
    }) as never;
    const answer = await (functions[name] as (...given: unknown[]) => Promise<Answer<unknown>>)(...given);
    if (!answer.ok)
      throw new Error(`${name}, ${sent?.method} ${sent?.url}: ${JSON.stringify(answer.failure)}`);
    return answer.data;
  };

  const { phoneNumber, code } = await retailer();
  for (const part of [signIn, account, orders, catalogue, offers, home, customers, payments, brands]) {
    await part(call, code, phoneNumber);
  }
  await call('deleteRetailerAccount', { deletionReason: 'Retired' });
  return called;
}

const file = (type: string) => ({ data: 'QUJD', fileName: 'a', type });
const pay = (id: string) =>
  app.request(`/outside/payment-gateway/checkout?order_id=${id}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'outcome=paid',
  });

async function signIn(call: Call, code: number, phone_number: string) {
  const role = 'RETAILER';
  await call('multilingualStrings', 'GET');
  await call('appVersion', 'GET');
  await call('deviceLog', 'POST', { deviceId: 'a1', consumerId: '', platform: 'quorvex' });
  const lead = await call(
    'utmLeads',
    'POST',
    {},
    { utmParametersUri: 'utm_source=sms', platform: 'B2B_APP' },
  );
  await call('generateOtp', 'POST', { phone_number, role });
  const { data: session } = await call('signUp', 'POST', { phone_number, role, otp: '1234' });
  const { token, access_token, refresh_token } = session;
  Object.assign(mockPhone, { token, id: String(session.retailer.id), code: String(code) });
  const { data: pair } = await call('refreshToken', 'POST', { access_token, refresh_token, role });
  mockPhone.access = pair.access_token;
  await call('utmLeads', 'PATCH', {}, { event: 'SIGN_UP', meta: { id: code } }, lead._id);
}

async function account(call: Call, code: number) {
  await call('storeProfile', 'GET');
  await call('storeProfile', 'PATCH', { name: 'Corner Shop', kyc: {}, setupStages: { bankDetail: true } });
  await call('categories', 'GET');
  await call('userFeedback', 'POST', { feedbackContent: 'Good', feedbackRating: 5 });
  await call('storeReferral', 'POST', {}, { shopId: code, phoneNumber: '8123456789', shopName: 'Next door' });
  await call('storeReferral', 'GET', { shopId: code });
  const { url } = await call('uploadImage', 'POST', file('image/png'));
  await call('uploadVideo', file('video/mp4'));
  await call('uploadShopPhoto', code, { shopLogo: url });
  await call('retailerBioGet');
  await call('retailerBioPatch', {}, { question: 'STORY', answer: 'Since 1980', status: 'PENDING' });
  await call('relistStore');
  await call('verificationCall', 'GET');
  await call('verificationCall', 'POST');
  await call('logTranning', 'POST', {}, { source: 'STORE', storeCode: code, tranningIdentifier: true });
  await call('kycVerification', 'GET', { action: 'FETCHURL' });
  await call('bankVerification', 'POST');
  const { predictions } = await call('placesAutoComplete', 'GET', 'Paud Road');
  await call('placeDetails', 'GET', predictions[0].place_id);
  await call('getGeoAddress', '18.5, 73.8');
  await call('deliveryServiceability', 'GET');
}

async function orders(call: Call, code: number) {
  const { world } = (await (await app.request('/demo/worlds')).json()).find(
    ({ shops }: { shops: { code: number }[] }) => shops[0]?.code === code,
  );
  const written = { retailerProductId: 7001, name: 'Loose tea', quantity: 1, sellingPrice: 40 };
  const wishes = JSON.stringify({ orders: [{}, { custom_products: [written] }] });
  const [first, second] = await (
    await app.request(`/demo/worlds/${world}/orders`, { method: 'POST', body: wishes })
  ).json();

  await call('getOrderCountStat');
  await call('getNextRecords', (await call('orderList', 'GET', 'pending', { page: '1', limit: 1 })).next);
  await call('orderDetails', 'GET', first.orderId);
  await call('order', 'GET', undefined, undefined, { phoneNumber: first.customer.phoneNumber });
  await call('acceptOrder', first.orderId);
  await call('assignDeliveryPartner', 'GET', first.orderId);
  const byShop = { action: 'PATCH_ORDER_DELIVERED_BY', body: { isDeliveredByPartner: false } } as const;
  await call('order', 'PATCH', first.orderId, byShop);
  await call('orderStatusUpdate', first.orderId, { deliveryStatus: 'OUT FOR DELIVERY' });

  const { orderId } = second;
  const [{ retailerProductId, libraryProductId }] = (await call('retailerProductSearch', 'GET')).data;
  await call('retailerRequest', 'POST', { productIds: [libraryProductId] });
  await call('customProduct', 'PATCH', written.retailerProductId, { url: 'https://pictures.example/a.png' });
  const retailerProducts = [{ retailerProductId, quantity: 1 }];
  await call('modifyOrder', orderId, { retailerProducts, customRetailerProducts: [] });
  await call('replaceOrderProducts', 'PATCH', { orderId, data: [] });
  await call('storeProductsOos', 'PATCH', { productIds: [retailerProductId], orderId });
  await call('rejectOrder', orderId, { cancelReason: 'OTHER', otherReasonText: 'Closed today' });
}

async function catalogue(call: Call, storeCode: number) {
  const [{ categoryId }] = (await call('productCategory', 'GET', { storeTypeId: -1 })).results;
  await call('productCategory', 'GET', {}, true);
  await call('productsOverview', 'GET', categoryId);
  const [{ id }] = (await call('productVariant', 'GET', {}, { offset: '0', limit: 20 })).results;
  const products = [{ id, inStock: true }];
  await call('productVariant', 'PATCH', { products }, {}, id);
  await call('newProductVariant', 'GET', {}, { page: 1, limit: 20, status: 'ALL' });
  await call('newProductVariant', 'PATCH', { action: 'UPDATE_VARIANT', products }, {}, id);
  const variants = [{ mrp: 50, sellingPrice: 45, unit: 1, unitOfMeasurement: 'KGs' }];
  await call('newProductVariant', 'POST', { displayName: 'Pickle', categories: [categoryId], variants });
  await call('libraryProduct', 'GET', { offset: '0', limit: 20 });
  await call('libraryStoreProduct', 'GET', {}, { inStock: true }, id);
  await call('storeProductsOos', 'GET', undefined, 1);
  expect((await call('updatedCatalogueProducts', { offset: 0, limit: 500 })).data.products).not.toEqual([]);
  await call('updatedCatalogueCategories');
  await call('catalogueSyncMeta');
  await call('productExports', 'POST', file('text/csv'));
  const body = [{ categoryCode: categoryId, discountAmount: 10 }];
  await call('retailerCataloguingJobs', 'POST', {}, { action: 'SUB_CATEGORY_DISCOUNT_ADD', body });
  await call('retailerCataloguingJobs', 'GET', { primaryCategoryCode: categoryId });

  await call('catalogRecommendationStats', 'GET');
  await call('recommnededCatagory', 'GET');
  await call('recommnededCatagory', 'GET', categoryId);
  await call('newRecommendedProducts', 'GET', { page: 1, limit: 20, categoryId });
  const [offered] = (await call('catalogProductsRecommendation', 'GET')).results;
  await call('bulkAddProducts', 'POST', { products: [{ id: offered.id, sellingPrice: 9, mrp: 10 }] });
  await call('catalogRecommendation', 'PATCH', offered.id, { type: 'PRODUCT', status: 'ACCEPTED' });
  await call('bulkRemoveProducts', 'POST', { products: [id] });
  await call('bulkAddRecommendedCatagory', 'POST', { categoryId });
  await call('catalogPriceRecommendation', 'GET');
  const all = { action: 'ALL', status: 'ACCEPTED' };
  await call('catalogPriceRecommendation', 'PATCH', {}, all);
  await call('catalogProductsRecommendation', 'PATCH', {}, all);
  const groupName = (await call('addAllProducts', 'GET')).applicableCuratedProductGroupId;
  const { requestId } = await call('groupProductBulkAdd', 'POST', { storeCode, groupName });
  await call('bulkUploadRequest', 'GET', requestId);
}

async function offers(call: Call) {
  const { id, offerType } = await call('specialOffer', 'POST', { offerType: 'VALUE_OFFER', name: '₹50 off' });
  await call('retailerOffers', 'GET', undefined, { offerType });
  await call('retailerOffers', 'GET', undefined, { offerType }, id);
  await call('specialOffer', 'PATCH', { id, offerType, activeStatus: false });
  await call('coupon', 'GET', (await call('coupon', 'GET')).results[0].couponId);
  const [{ appExId }] = (await call('flashSale', 'GET')).results;
  await call('removeFlashSale', 'PATCH', appExId, { action: 'STOP_AND_CLEAR_FROM_CART' });
  const [{ uid }] = (await call('offerCards', 'GET', { banner_type: 'B2B_OFFER' })).results;
  await call('offerCards', 'GET', {}, undefined, uid);
  await call('offerCards', 'POST', {}, { offerCardId: uid });
}

async function home(call: Call) {
  await call(
    'banners',
    'GET',
    {},
    (await call('banners', 'GET', { banner_type: 'B2B_HOME' })).results[0].uid,
  );
  await call('stories', 'PATCH', { like: true }, (await call('stories', 'GET')).results[0].id, 'hi');
  await call('storeReviews', 'GET');
  await call('storeReviewSummary', 'GET');
  await call('storeTodaysReviews', 'GET');
  await call('metrixImprovementTips', (await call('storePerfIndicators')).data[0].id, true);
  await call('unlockPremiumStoreIndicator');
  const [{ id }] = (await call('daily', 'GET', { languageCode: 'en' })).data.result[0].feeds;
  await call('monolithDaily', 'GET', {}, id);
  await call('dailyFeedsUpdate', 'PATCH', { id, isViewed: true });
  await call('dailyLike', 'PATCH', id, { isLiked: true });
  await call('rewardsLoad');
  await call('rewardsRedeem', { eventCode: 'card_share' });
  await call('walletTransactions', { month: 1, year: 2024 });
}

async function customers(call: Call, storeId: number) {
  const phoneNumber = '8123456780';
  await call('customers', 'POST', { name: 'Asha', phoneNumber });
  await call('customers', 'GET', undefined, { offset: 0, limit: 20 });
  await call('importCustomers', 'POST', { details: [{ name: 'Ravi', phoneNumber: '8123456781' }] });
  const [{ key }] = (await call('getCustomerTypes', 'GET')).data;
  await call('storeCustomers', 'GET', { customerType: key, storeId, page: 1, limit: 10 });
  await call('getCustomerDetails', 'GET', { storeId, phoneNumber: Number(phoneNumber) });
  await call('customerMessageNote', 'PATCH', { phoneNumber, messageNote: 'Pays on Fridays' });
  const [{ id: templateId }] = (await call('getWATemplates', 'GET', {}, { storeId })).data;
  await call('sendWATemplates', 'GET', { phoneNumber, templateId, storeId });
}

async function payments(call: Call, code: number) {
  const { orderId } = await call('paymentGatewayOrder', 'POST', { amount: 499, storeId: String(code) });
  const done = new URL((await pay(orderId)).headers.get('location') ?? '', 'http://demo');
  await call('paymentGatewayOrderStatus', 'GET', done.searchParams.get('payment_id') ?? '');
}

async function brands(call: Call) {
  await call('brandBanner');
  const [brand] = (await call('brands')).data;
  const { data: products, next } = await call('brandProducts', brand.id);
  await call('brandProducts', brand.id, next);
  await call('brandServiceability', '411038', brand.id);
  await call('retailerLocationAdd', undefined, { buildingName: 'Shop 4', pincode: '411038' });
  const [location] = (await call('retailerLocation')).data;
  await call('retailerLocationPatch', location.id, { landmark: 'By the temple' });

  const { cartId } = (await call('cartLoad')).data;
  const productId = products[0].id;
  await call('cartReset', cartId);
  await call('cartProductAdd', cartId, { productId, quantity: 10 });
  await call('cartProductUpdate', cartId, { productId, quantity: 12 });
  await call('cartOfferAdd', cartId, { offerId: brand.id });
  await call('cartOfferDelete', cartId, { offerId: brand.id });
  await call('cartLocationUpdateCheck', cartId, location.id);
  await call('cartPaymentUpdate', cartId, { paymentPreference: 'DIGITAL', initialPaymentAmount: 100 });
  const { paymentDetails } = (await call('brandOrderCreate', cartId)).data;
  await pay(paymentDetails.id);
  const { orderId } = (await call('brandOrderPaymentConfirmation', paymentDetails.id)).data;
  await call('brandOrders');
  await call('brandOrderDetails', orderId);
  await call('brandOrderDetailsPatch', orderId, { orderStatus: 'ACCEPTED' });
  await call('brandOrderPaymentCreate', orderId);
  await call('retailerLocationDelete', location.id);
}

/** Sends a request in another form, and tells the status if the app can read the refusal. */
async function refusalOf(sent: Sent, changes: Partial<Sent>) {
  const { url, ...options } = { ...sent, ...changes };
  const response = await app.request(url, options);
  const failure = { kind: 'refused', status: response.status, body: await response.json() } as const;
  const read = /\/(homedelivery|papi|auxiliaryservice)\//.test(url) ? clientMessage : getSOAErrorText;
  return read(failure) ? response.status : `${response.status} without a reason`;
}

/** How the requests of the day were answered in that other form, where it wasn't with the status. */
async function unexpected(status: number, change: (sent: Sent) => Partial<Sent> | false) {
  const answers: Record<string, number | string> = {};
  let tried = 0;
  await doEverything(async (sent) => {
    const changes = change(sent);
    if (!changes) return;
    tried++;
    const answered = await refusalOf(sent, changes);
    if (answered !== status) answers[sent.name] = answered;
  });
  expect(tried).toBeGreaterThan(0);
  return answers;
}

test('every endpoint function is answered', async () => {
  expect([...(await doEverything())].sort()).toEqual(Object.keys(functions).sort());
});

test('a made-up token opens only what is asked before the sign-in', async () => {
  const open = await unexpected(
    401,
    ({ headers }) => !!headers?.Authorization && { headers: { ...headers, Authorization: 'Token made-up' } },
  );
  expect(Object.keys(open)).toEqual(['deviceLog', 'utmLeads']);
});

test.each([
  ['x-access-token', 401],
  ['retailer-id', 403],
])('the newer services refuse a wrong %s', async (header, status) => {
  const change = ({ headers }: Sent) =>
    !!headers?.['x-access-token'] && { headers: { ...headers, [header]: '1' } };
  expect(await unexpected(status, change)).toEqual({});
});

test.each(['url', 'body'] as const)('another retailer’s shop in the %s is refused', async (place) => {
  const other = String((await retailer()).code);
  const change = (sent: Sent) => {
    const value = sent[place];
    const own = new RegExp(`\\b${mockPhone.code}\\b`, 'g');
    if (sent.name === 'productExports' && value instanceof FormData) {
      const body = new FormData();
      body.append('file', JSON.stringify(file('text/csv')));
      body.append('storeId', other);
      return { body };
    }
    // The leads are open to everybody, and a call is asked for by its address alone.
    if (place === 'body' && ['utmLeads', 'verificationCall'].includes(sent.name)) return false;
    return (
      !!mockPhone.code &&
      typeof value === 'string' &&
      own.test(value) && { [place]: value.replace(own, other) }
    );
  };
  expect(await unexpected(403, change)).toEqual({});
});

test.each([
  ['cut off', '{"products":[', 400],
  ['too large', JSON.stringify({ text: 'x'.repeat(1_100_000) }), 413],
])('a body that is %s is refused', async (_, body, status) => {
  expect(await unexpected(status, (sent) => typeof sent.body === 'string' && { body })).toEqual({});
});

test.each([
  ['/store/wallet/redeem/', 'POST', { eventCode: 'constructor' }],
  ['/homedelivery/v1/store/', 'PATCH', { kyc: null }],
])('%s refuses %s %j', async (path, method, body) => {
  const { ask, code } = await retailer();
  expect((await ask(method, path + code, body)).status).toBe(400);
});
