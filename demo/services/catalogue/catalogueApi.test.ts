import type { LibraryProduct, StoreCategory } from '@/core/api/types/catalogue';
import { MAIN } from '../../http/context';
import { app, retailer } from '../../testing';
import type { WorldWish } from '../service';
import { categoryTree } from './categories';
import { JOB_MS } from './jobs';
import { libraries, type Product, productAsPack } from './products';

const DAL = {
  name: 'Toor Dal',
  packs: [
    { mrp: 200, sellingPrice: 190 },
    { mrp: 99, sellingPrice: 95 },
  ],
};

async function shopWith(wish: WorldWish = {}) {
  const shop = await retailer(wish);
  const { code } = shop;
  const get = async (path: string) =>
    (await shop.ask('GET', `${path}${path.includes('?') ? '&' : '?'}storeCode=${code}`)).body;
  const post = (path: string, body: object) => shop.ask('POST', path, { storeCode: code, ...body });
  const search = async (query: string): Promise<Product[]> =>
    (await get(`/search/retailerproductvariant?${query}`)).data;
  return {
    ...shop,
    get,
    post,
    search,
    find: async (text: string) => (await search(`status=ALL&searchText=${text}`))[0] as Product,
    inLibrary: async (text: string): Promise<LibraryProduct> =>
      (await get(`${MAIN}/libraryproductvariant/?searchText=${text}`)).results[0],
    change: (id: number, products: object[], action?: string) =>
      shop.ask('PATCH', `${MAIN}/retailerproductvariant/${id}?storeCode=${code}`, { action, products }),
    /** The count of each tile, by its id. */
    tiles: async () => {
      const { results } = await get(`${MAIN}/storecategory/?storeId=${code}&addOutOfStock=true`);
      return Object.fromEntries(results.map((tile: StoreCategory) => [tile.categoryId, tile.productCount]));
    },
    startJob: (action: string, body: object[]) =>
      post(`${MAIN}/retailercataloguingjob/?primaryCategoryCode=atta-rice-dal`, {
        action: `SUB_CATEGORY_${action}`,
        body,
      }),
    jobs: () => get(`${MAIN}/retailercataloguingjob/${code}?primaryCategoryCode=atta-rice-dal`),
  };
}

const prices = ({ variants }: Product) => variants.map(({ sellingPrice }) => sellingPrice);
const names = (products: { displayName: string }[]) => products.map(({ displayName }) => displayName);

afterEach(() => jest.useRealTimers());

test('no two categories share an id, no two products of a library a name, and each has its picture', async () => {
  const ids = categoryTree.flatMap((each) => [each, ...each.children]).map(({ categoryId }) => categoryId);
  expect(new Set(ids).size).toBe(ids.length);
  for (const { all } of Object.values(libraries)) expect(new Set(names(all)).size).toBe(all.length);
  const pictures = [
    ...[...ids, 'out_of_stock'].map((id) => `/pictures/categories/${id}.png`),
    ...libraries.grocery.popular.map(({ imageUrl }) => imageUrl),
  ];
  for (const picture of pictures) {
    const { status } = await app.request(picture, { headers: { Accept: 'image/svg+xml' } });
    expect([picture, status]).toEqual([picture, 200]);
  }
});

test('a product mirrors its own variant, and a refused patch changes none of them', async () => {
  const { find, change } = await shopWith({ products: [DAL] });
  const [own, other] = (await find('toor')).variants.map(({ id }) => id) as [number, number];
  const tooDear = [
    { id: own, sellingPrice: 150 },
    { id: other, sellingPrice: 100 },
  ];
  expect((await change(own, tooDear)).status).toBe(400);
  expect(prices(await find('toor'))).toEqual([190, 95]);
  expect((await change(own, [{ id: other, sellingPrice: 80 }])).body.sellingPrice).toBe(190);
  expect((await change(own, [{ id: own, sellingPrice: 150 }])).body.sellingPrice).toBe(150);
  expect((await change(own, [{ id: own, inStock: false }])).body.inStock).toBe(true);
  expect((await change(own, [{ id: other, inStock: false }])).body.inStock).toBe(false);
});

test('the tiles follow stock and archive at once, and so does the search of an order', async () => {
  const { ask, code, find, get, change, tiles } = await shopWith({ products: ['Moong Dal', 'Onion'] });
  const { id } = await find('moong');
  expect(await tiles()).toEqual({ 'atta-rice-dal': 1, 'fruits-vegetables': 1 });

  await ask('PATCH', `/store/store-product-oos/${code}`, { productIds: [id], orderId: 1 });
  expect(await tiles()).toEqual({ 'atta-rice-dal': 1, 'fruits-vegetables': 1, out_of_stock: 1 });
  expect((await get(`/store/store-product-oos/${code}`)).data.products).toMatchObject([
    { id, primaryCategoryId: 'out_of_stock' },
  ]);
  const forOrder = (await get(`/search/in-store/${code}/product?searchText=moong`)).data;
  expect(names(forOrder)).not.toContain('Moong Dal');

  await change(id, [{ id, status: 'ARCHIVED', inStock: false }]);
  expect((await change(id, [{ id, inStock: true }])).body.inStock).toBe(false);
  expect(await tiles()).toEqual({ 'fruits-vegetables': 1 });
  expect((await get(`${MAIN}/retailerproductvariant/?status=ARCHIVED`)).results).toMatchObject([{ id }]);

  await change(id, [{ id, status: 'PENDING', inStock: true }]);
  expect(await tiles()).toEqual({ 'atta-rice-dal': 1, 'fruits-vegetables': 1 });
});

test('packs of the library are added, repriced and removed one by one', async () => {
  const { find, inLibrary, post, tiles } = await shopWith({ products: [] });
  const [large, small] = ((await inLibrary('toor dal')).variants ?? []).map(({ id }) => id);
  const add = (id: unknown, sellingPrice: string) =>
    post(`${MAIN}/bulkadd/product/`, { products: [{ id, sellingPrice, mrp: '100' }] });
  const remove = (id: unknown) => post(`${MAIN}/bulkremove/product/`, { products: [id] });

  expect((await add(small, '120')).status).toBe(400);
  await add(small, '90');
  expect(await find('toor')).toMatchObject({ unit: 500, sellingPrice: 90, variants: [] });
  expect((await inLibrary('toor dal')).variants).toMatchObject([
    { alreadyMapped: false },
    { alreadyMapped: true, mrp: 100, sellingPrice: 90 },
  ]);
  await add(large, '99.50');
  await add(small, '80');
  expect(prices(await find('toor'))).toEqual([80, 99.5]);

  await remove(small);
  expect(await find('toor')).toMatchObject({ libraryProductId: large, sellingPrice: 99.5, variants: [] });
  await remove(large);
  expect(await tiles()).toEqual({});
});

test('a whole sub-category is added at its MRPs, beside what the shop has', async () => {
  const { find, get, post } = await shopWith({ products: [DAL] });
  const page = () => get('/search/recommendedproduct?categoryId=dals-pulses');
  expect(await page()).toMatchObject({ count: 40, addedProductCount: 1, next: expect.any(String) });
  expect((await get(`${MAIN}/recommendedcategory/?addedProductOnly=true`)).categories).toMatchObject([
    { categoryId: 'atta-rice-dal', count: 1 },
  ]);
  await post(`${MAIN}/bulkadd/category/`, { categoryId: 'dals-pulses' });
  expect(await page()).toMatchObject({ count: 40, addedProductCount: 40 });
  expect(await find('moong')).toMatchObject({ mrp: 84, sellingPrice: 84 });
  expect(prices(await find('toor'))).toEqual([190, 95]);
});

test('for an offer, each variant in stock has a library id that leads to that variant', async () => {
  const packs = [{ inStock: false }, { mrp: 99 }];
  const { control, get, search } = await shopWith({
    products: [
      { ...DAL, packs },
      { name: 'Puran Poli', isCustom: true },
    ],
  });
  const found = await search('inStock=true&mappingOnly=true');
  expect(found).toMatchObject([{ name: 'Toor Dal', variants: [{ unit: 500 }] }]);
  const id = found[0]?.variants[0]?.libraryProductId as number;
  const [{ products }] = (await control('GET', '/catalogue')).body;
  expect(productAsPack(products, id)).toMatchObject({ displayName: 'Toor Dal', unit: 500, mrp: 99 });
  expect(await get(`${MAIN}/librarystoreproduct/${id}`)).toMatchObject({ unit: 500 });
  expect(await get(`${MAIN}/librarystoreproduct/${found[0]?.libraryProductId}`)).toBeNull();
});

test('a custom product is in no list until it is released, and can then be changed in every field', async () => {
  const { change, control, find, get, post, tiles } = await shopWith({ products: [] });
  const pack = { mrp: 60, sellingPrice: 50, unit: 2, unitOfMeasurement: 'Units' };
  const about = { imageUrl: '/a.png', ingredientType: 'VEG' };
  await post('/search/retailerproductvariant', {
    ...about,
    displayName: 'Puran Poli',
    categories: ['dairy-bread'],
    variants: [{ ...pack, unit: '2' }],
  });
  expect([await find('poli'), await tiles()]).toEqual([undefined, {}]);
  await control('POST', '/catalogue/release');
  const parts = async () => names((await get(`${MAIN}/retailerproductoverview/dairy-bread`)).results);
  expect(await parts()).toEqual(['Others']);

  const { id } = await find('poli');
  const { variants } = (await change(id, [{ ...pack, unit: 4 }], 'ADD_VARIANT')).body;
  expect(variants).toMatchObject([{ id, unit: 2 }, { unit: 4 }]);
  const edited = { ...about, ...pack, name: 'Egg Poli', ingredientType: 'EGG', category: 'bread-eggs' };
  const { body } = await change(id, [
    { ...edited, id },
    { ...edited, id: variants[1].id, deleted: true },
  ]);
  expect(body).toMatchObject({ displayName: 'Egg Poli', ingredientType: 'EGG', variants: [] });
  expect(await parts()).toEqual(['Bread & Eggs']);
});

test('a discount is pending first, lets no second job start, and then changes the prices', async () => {
  const { control, find, jobs, startJob } = await shopWith({ products: [DAL, 'Maida'], holdJobs: true });
  const discount = (discountAmount: string, categoryCode = 'dals-pulses') => [
    { categoryCode, discountAmount },
  ];
  const state = async () => (await jobs()).SUB_CATEGORY_DISCOUNT_ADD;
  expect((await startJob('DISCOUNT_ADD', discount('-5'))).status).toBe(400);
  expect(await state()).toMatchObject({ overall_status: 'NOT_CREATED_YET' });

  await startJob('DISCOUNT_ADD', discount('10'));
  expect(await state()).toMatchObject({ overall_status: 'PENDING' });
  expect(prices(await find('toor'))).toEqual([190, 95]);
  expect(await startJob('PRODUCT_DELETE', [{ categoryCode: 'atta-flours' }])).toEqual({
    status: 400,
    body: { server_response: expect.any(String) },
  });
  await control('POST', '/catalogue/jobs');
  const inForce = { 'dals-pulses': { discount_amount: 10, status: 'COMPLETED' } };
  expect(await state()).toMatchObject({ overall_status: 'COMPLETED', subCategories: inForce });
  expect(prices(await find('toor'))).toEqual([180, 89.1]);

  await startJob('DISCOUNT_EDIT', discount('50', 'atta-flours'));
  await control('POST', '/catalogue/jobs', { status: 'FAILED' });
  expect((await state()).subCategories).toEqual(inForce);
  await startJob('DISCOUNT_EDIT', discount('50', 'atta-flours'));
  await control('POST', '/catalogue/jobs');
  expect([prices(await find('toor')), prices(await find('maida'))]).toEqual([
    [200, 99],
    [17, 31],
  ]);
});

test.each([
  [false, {}, {}],
  [true, { 'atta-rice-dal': 1 }, { 'dals-pulses': expect.objectContaining({ status: 'PENDING' }) }],
])('with jobs held %s, a removal left to itself leaves %j', async (holdJobs, left, pending) => {
  const { jobs, startJob, tiles } = await shopWith({ products: [DAL], holdJobs });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await startJob('PRODUCT_DELETE', [{ categoryCode: 'dals-pulses' }]);
  jest.advanceTimersByTime(JOB_MS);
  expect(await tiles()).toEqual(left);
  expect((await jobs()).SUB_CATEGORY_PRODUCT_DELETE.subCategories).toEqual(pending);
});

test.each(['COMPLETED', 'FAILED'])('add-all is pending until it ends as %s', async (status) => {
  const { code, control, get, post } = await shopWith({ sample: 'new', holdJobs: true });
  const offer = await get(`${MAIN}/addallproducts/${code}`);
  const { body } = await post(`${MAIN}/groupproductbulkadd/`, {
    groupName: offer.applicableCuratedProductGroupId,
  });
  const state = async () => [
    (await get(`${MAIN}/bulkuploadrequest/${body.requestId}`)).status,
    (await get(`${MAIN}/retailerproductvariant/`)).count,
  ];
  expect(await state()).toEqual(['PENDING', 0]);
  await control('POST', '/catalogue/jobs', { status });
  expect(await state()).toEqual([status, status === 'COMPLETED' ? offer.productCount : 0]);
  expect(await get(`${MAIN}/addallproducts/${code}`)).toEqual(offer);
});

test('an answered recommendation leaves its list, and accepting all takes the rest', async () => {
  const { ask, code, find, get } = await shopWith({
    products: [DAL, { name: 'Maida', mrp: 100 }],
    recommendations: { prices: 2, products: 3 },
  });
  const answer = (id: number, type: string) =>
    ask('PATCH', `${MAIN}/catalogrecommendation/${id}`, { storeCode: code, type, status: 'REJECTED' });
  const counts = async () => Object.values(await get(`${MAIN}/recommendationoverview/${code}`));
  const [dal, maida] = (await get(`${MAIN}/productpricerecommendation/`)).results;
  expect(dal).toMatchObject({ sellingPrice: 176, currentSellingPrice: 190 });
  await answer(maida.libraryProductId, 'PRICE');
  await answer((await get(`${MAIN}/productrecommendation/`)).results[0].id, 'PRODUCT');
  expect(await counts()).toEqual([2, 1]);

  for (const list of ['productpricerecommendation', 'productrecommendation']) {
    await ask('PATCH', `${MAIN}/${list}/?storeCode=${code}`, { action: 'ALL', status: 'ACCEPTED' });
  }
  expect(await counts()).toEqual([0, 0]);
  expect([prices(await find('toor')), (await find('maida')).sellingPrice]).toEqual([[176, 88], 100]);
  expect((await get(`${MAIN}/retailerproductvariant/`)).count).toBe(4);
});

test.each([
  ['priceUpdatedIn=LAST_MONTH&updatedBy=KIROVO', ['Maida', 'Onion']],
  ['priceUpdatedIn=LAST_24_HRS', ['Besan']],
  ['priceUpdatedIn=A_MONTH_AGO', ['Matki']],
  ['sort=RECENTLY_UPDATED_LAST&selectedCategory=atta-flours', ['Maida', 'Besan']],
  ['sort=TOP_SELLING_PRODUCTS&updatedBy=KIROVO', ['Matki', 'Maida', 'Onion']],
])('the changed prices of %s are %j', async (query, expected) => {
  const changed = (name: string, daysAgo: number) => ({
    name,
    priceChanged: { daysAgo, by: 'KIROVO' as const },
  });
  const { change, code, find, get } = await shopWith({
    products: [changed('Maida', 3), changed('Onion', 20), changed('Matki', 40), 'Besan', 'Tomato'],
    orders: [{ retailer_products: [{ name: 'Matki' }] }],
  });
  const [besan, tomato] = [await find('besan'), await find('tomato')];
  await change(besan.id, [{ id: besan.id, sellingPrice: 1 }]);
  await change(tomato.id, [{ id: tomato.id, inStock: false }]);
  expect(names((await get(`/store/store-catalogue-product/${code}?${query}`)).data.products)).toEqual(
    expected,
  );
});

test('a shop can be wished with exact numbers of products', async () => {
  const { get, tiles } = await shopWith({ manyProducts: 5000 });
  expect((await get(`${MAIN}/retailerproductvariant/?categoryCode=atta-flours`)).count).toBe(5000);
  expect((await tiles()).out_of_stock).toBeGreaterThan(0);
  const counted = await shopWith({ outOfStockProducts: 45, archivedProducts: 21 });
  expect((await counted.tiles()).out_of_stock).toBe(45);
  expect((await counted.get(`${MAIN}/retailerproductvariant/?status=ARCHIVED`)).count).toBe(21);
});

/** Read requests of the app that no other test covers. */
test.each([
  '/homedelivery/v1/addallproducts/CODE',
  '/homedelivery/v1/appexoffers/?storeCode=CODE',
  '/homedelivery/v1/banners/?storeCode=CODE&language=hi',
  '/homedelivery/v1/coupon/17?storeCode=CODE',
  '/homedelivery/v1/deliveryserviceablity/CODE?storeCode=CODE',
  '/homedelivery/v1/offercards/?storeCode=CODE',
  '/homedelivery/v1/order/?storeId=CODE&phoneNumber=9000010001',
  '/homedelivery/v1/placesautocomplete/?searchText=paud',
  '/homedelivery/v1/placedetail/kothrud',
  '/homedelivery/v1/productpricerecommendation/?storeCode=CODE',
  '/homedelivery/v1/productrecommendation/?storeCode=CODE',
  '/homedelivery/v1/recommendationoverview/CODE',
  '/homedelivery/v1/recommendedcategory/?storeCode=CODE',
  '/homedelivery/v1/recommendedcategory/dairy-bread?storeCode=CODE',
  '/homedelivery/v1/reststoretype/',
  '/homedelivery/v1/retailercataloguingjob/CODE?primaryCategoryCode=dairy-bread',
  '/homedelivery/v1/retailerknowledgecenter/1?storeCode=CODE',
  '/homedelivery/v1/retailerproductoverview/dairy-bread?storeCode=CODE',
  '/homedelivery/v1/retailerproductvariant/?storeCode=CODE&offset=0',
  '/homedelivery/v1/retailershopfundedoffers/?storeId=CODE&offerType=SPECIAL_BOGO_OFFER',
  '/homedelivery/v1/retailerstory/?storeCode=CODE&language=',
  '/homedelivery/v1/shopsignupcallverification/CODE',
  '/homedelivery/v1/storecategory/?storeId=CODE&addOutOfStock=true',
  '/homedelivery/v1/storecategory/?storeTypeId=-1',
  '/homedelivery/v1/storecustomer/?storeCode=CODE',
  '/homedelivery/v1/storereferral/?shopId=CODE',
  '/homedelivery/v1/storereviewsummary/CODE',
  '/homedelivery/v1/storetodaysreviews/?storeId=CODE',
  '/papi/v1/partners/CODE/reviews/',
  '/crm/retailerknowledgecenter?storeCode=CODE',
  '/offers/recommended/combo/CODE',
  '/offers/recommended/value-spend/CODE',
  '/retailer/CODE/store_metrics/profile',
  '/retailer/CODE/store_premium_data/',
  '/retailer/store_metrics/metrics_type/delivery?isGreen=true',
  '/retailer/customer-dashboard/customer-details?storeId=CODE&phoneNumber=9000010001',
  '/retailer/customer-dashboard/customer-type',
  '/retailer/customer-dashboard/store-customers?storeId=CODE&customerType=All',
  '/retailer/customer-dashboard/whatsapp-message-template?storeId=CODE',
  '/retailer/free-sms/templates/CODE',
  '/retailer/store/bio/CODE',
  '/search/recommendedproduct?store_id=CODE',
  '/store/store-catalogue-category/CODE',
  '/store/store-catalogue-nudge/CODE',
  '/store/store-catalogue-product/CODE?offset=0',
  '/store/wallet/transactions/CODE?month=1&year=2026',
])('%s has an answer', async (path) => {
  const { ask, code } = await retailer();
  expect(await ask('GET', path.replaceAll('CODE', String(code)))).toMatchObject({
    status: 200,
    body: expect.anything(),
  });
});
