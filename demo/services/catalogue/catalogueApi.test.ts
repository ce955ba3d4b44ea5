import { retailer } from '../../testing';

const MAIN = '/homedelivery/v1';

async function shopWithProducts() {
  const shop = await retailer();
  const code = `storeCode=${shop.code}`;
  return {
    ...shop,
    find: async (text: string) =>
      (await shop.ask('GET', `/search/retailerproductvariant?${code}&searchText=${text}`)).body.data[0],
    change: (id: number, products: object[]) =>
      shop.ask('PATCH', `${MAIN}/retailerproductvariant/${id}?${code}`, { products }),
    outOfStock: async () =>
      (await shop.ask('GET', `/store/store-product-oos/${shop.code}`)).body.data.out_of_stock_count,
  };
}

test('prices stay below the MRP, and a product follows its packs', async () => {
  const { find, change } = await shopWithProducts();
  const atta = await find('atta');
  const [small, large] = atta.variants;
  expect((await change(atta.id, [{ id: small.id, sellingPrice: small.mrp + 1 }])).status).toBe(400);
  expect((await change(atta.id, [{ id: small.id, sellingPrice: 200 }])).body.sellingPrice).toBe(200);
  expect((await change(atta.id, [{ id: small.id, inStock: false }])).body.inStock).toBe(true);
  expect((await change(atta.id, [{ id: large.id, inStock: false }])).body.inStock).toBe(false);
});

test('products marked out of stock in an order are counted, and can no longer be added to one', async () => {
  const { ask, code, find, outOfStock } = await shopWithProducts();
  const before = await outOfStock();
  const dal = await find('moong');
  await ask('PATCH', `/store/store-product-oos/${code}`, { productIds: [dal.id], orderId: 1 });
  expect(await outOfStock()).toBe(before + 1);
  expect((await ask('GET', `/search/in-store/${code}/product?searchText=moong`)).body.data).toEqual([]);
});

test('the library shows what the shop has, adds at the retailer’s price and takes back', async () => {
  const { ask, code, find } = await shopWithProducts();
  const inLibrary = async () =>
    (await ask('GET', `${MAIN}/libraryproductvariant/?storeCode=${code}&searchText=besan`)).body.results[0];
  const { id, mrp, alreadyMapped } = await inLibrary();
  expect(alreadyMapped).toBe(false);
  await ask('POST', `${MAIN}/bulkadd/product/`, {
    storeCode: code,
    products: [{ id, mrp, sellingPrice: 50 }],
  });
  expect(await find('besan')).toMatchObject({ sellingPrice: 50 });
  expect(await inLibrary()).toMatchObject({ id, alreadyMapped: true });
  await ask('POST', `${MAIN}/bulkremove/product/`, { storeCode: code, products: [id] });
  expect(await find('besan')).toBeUndefined();
});

/** Everything that the app reads and that no other test asks for. */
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
