import { path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import {
  type ByMethod,
  DATA,
  DATA_LIST,
  type Data,
  type Id,
  RECORD,
  RESULTS,
  sendMonolith,
  sendSOA,
} from './services';
import type {
  AddAllProductsOffer,
  BulkAddBody,
  BulkAddRequest,
  BulkRequestStatus,
  CatalogueSyncMeta,
  CataloguingJobRequest,
  CataloguingJobStatus,
  CategoryOverview,
  CustomProductCreateBody,
  GroupBulkAddBody,
  LibraryProduct,
  OutOfStockBody,
  OutOfStockProducts,
  RequestedProducts,
  StoreCategories,
  StoreProduct,
  StoreSearchProduct,
  UpdatedCategories,
  UpdatedPriceQuery,
  UpdatedProducts,
  VariantPatchBody,
} from './types/catalogue';
import type { MonolithPage, SOAPage } from './types/pages';

/** All categories, or only the shop's own. */
export async function productCategory(
  method: 'GET',
  query: Query = {},
  withStore = false,
  signal?: AbortSignal,
) {
  const ofStore = withStore ? { storeId: await getStoreCode(), addOutOfStock: true } : {};
  return sendMonolith<StoreCategories>(method, '/storecategory/', {
    query: { ...query, ...ofStore },
    signal,
    needs: RESULTS,
  });
}

/** The shop's products of one category, in groups. */
export async function productsOverview(method: 'GET', categoryId: Id, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith<CategoryOverview>(method, path`/retailerproductoverview/${categoryId}`, {
    query: { storeCode },
    signal,
    needs: RESULTS,
  });
}

/** GET returns a page of the shop's products, PATCH the changed product. */
export async function productVariant<Verb extends 'GET' | 'PATCH'>(
  method: Verb,
  body?: VariantPatchBody & { storeId?: Id },
  query: Query = {},
  productId?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<ByMethod<Verb, MonolithPage<StoreProduct>, StoreProduct>>(
    method,
    path`/retailerproductvariant/${productId}`,
    {
      query: { ...query, storeCode: code },
      body: { storeId: code, ...body },
      signal,
      needs: method === 'GET' ? RESULTS : { id: 'value' },
    },
  );
}

const SEARCH_ENVELOPES = { GET: DATA_LIST, PATCH: DATA, POST: undefined };

type SearchAnswers = { GET: SOAPage<StoreSearchProduct>; PATCH: Data<StoreProduct>; POST: unknown };

/**
 * GET searches the products of the current shop, or of the shop in the query. POST creates a custom product,
 * PATCH changes a product.
 */
export async function newProductVariant<Verb extends keyof typeof SEARCH_ENVELOPES>(
  method: Verb,
  body?: Verb extends 'POST' ? CustomProductCreateBody : VariantPatchBody,
  query: Query = {},
  id?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendSOA<SearchAnswers[Verb]>(method, `/search/retailerproductvariant${id ? path`/${id}` : ''}`, {
    query: method === 'GET' ? { ...query, storeCode: query.storeCode ?? code } : query,
    body: method === 'PATCH' ? body : { ...body, storeId: code },
    signal,
    needs: SEARCH_ENVELOPES[method],
  });
}

/** The marketplace's library of products, from which a shop picks its own. */
export async function libraryProduct(method: 'GET', query: Query = {}, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<LibraryProduct>>(method, '/libraryproductvariant/', {
    query: { ...query, storeCode },
    signal,
    needs: RESULTS,
  });
}

/** The shop's product for a product of the library. Empty if there is none. */
export async function libraryStoreProduct(
  method: 'GET',
  body?: object,
  query: Query = {},
  id?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<Partial<StoreProduct> | null>(method, path`/librarystoreproduct/${id}`, {
    query: { ...query, storeCode: code },
    body: { storeId: code, ...body },
    signal,
  });
}

/** Sets the picture of a custom item in an order. */
export async function customProduct(method: 'PATCH', id: Id, body: { url: string }) {
  return sendMonolith<{ url: string }>(method, path`/customproduct/${id}`, { body, needs: { url: 'value' } });
}

/** Adds packs of the library to the shop, or changes the prices of packs that it has already. */
export async function bulkAddProducts(method: 'POST', body: BulkAddBody, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkadd/product/', { body: { ...body, storeCode }, signal });
}

/** Removes packs from the shop, by their ids in the library. */
export async function bulkRemoveProducts(method: 'POST', body: { products: number[] }, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkremove/product/', { body: { ...body, storeCode }, signal });
}

export async function bulkAddRecommendedCatagory(
  method: 'POST',
  body: { categoryId: Id },
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkadd/category/', { body: { ...body, storeCode }, signal });
}

/** Adds products of the library to the shop and returns their new ids. */
export async function retailerRequest(method: 'POST', body: { productIds: Id[] }, storeCode?: Id) {
  const storeId = storeCode ?? (await getStoreCode());
  return sendMonolith<RequestedProducts>(method, '/retailerrequest/', {
    body: { ...body, storeId },
    needs: RESULTS,
  });
}

/** The offer to add all popular products of the shop's category at once. */
export async function addAllProducts(method: 'GET', body?: undefined, signal?: AbortSignal) {
  return sendMonolith<AddAllProductsOffer>(method, path`/addallproducts/${await getStoreCode()}`, {
    body,
    signal,
    needs: RECORD,
  });
}

export async function groupProductBulkAdd(method: 'POST', body: GroupBulkAddBody) {
  return sendMonolith<BulkAddRequest>(method, '/groupproductbulkadd/', {
    body,
    needs: { requestId: 'value', status: 'value' },
  });
}

export async function bulkUploadRequest(method: 'GET', id: Id, body?: undefined, signal?: AbortSignal) {
  return sendMonolith<BulkRequestStatus>(method, path`/bulkuploadrequest/${id}`, {
    body,
    signal,
    needs: { status: 'value' },
  });
}

/** GET returns a category's discount and the progress of its job, POST starts a job. */
export async function retailerCataloguingJobs<Verb extends 'GET' | 'POST'>(
  method: Verb,
  query: { primaryCategoryCode?: Id } = {},
  body?: CataloguingJobRequest,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<ByMethod<Verb, CataloguingJobStatus, unknown>>(
    method,
    path`/retailercataloguingjob/${method === 'GET' ? code : ''}`,
    {
      query: { ...query, storeCode: code },
      body: { ...body, storeId: code },
      signal,
      needs: method === 'GET' ? RECORD : undefined,
    },
  );
}

/**
 * GET returns the products that are out of stock, PATCH marks products as out of stock. Without `storeCode` they are
 * those of the current shop.
 */
export async function storeProductsOos<Verb extends 'GET' | 'PATCH'>(
  method: Verb,
  body?: OutOfStockBody,
  page?: number | string,
  signal?: AbortSignal,
  storeCode?: Id,
) {
  if (method !== 'GET' && method !== 'PATCH') throw new Error('Unsupported method');
  return sendSOA<ByMethod<Verb, Data<OutOfStockProducts>, unknown>>(
    method,
    path`/store/store-product-oos/${storeCode ?? (await getStoreCode())}`,
    {
      query: method === 'GET' ? { page } : {},
      body,
      signal,
      needs: method === 'GET' ? { data: { products: 'list' } } : undefined,
    },
  );
}

/** Products whose prices changed recently. */
export async function updatedCatalogueProducts(
  query: UpdatedPriceQuery & { offset?: number; limit?: number } = {},
  signal?: AbortSignal,
) {
  const resource = path`/store/store-catalogue-product/${await getStoreCode()}`;
  return sendSOA<Data<UpdatedProducts>>('GET', resource, {
    query,
    signal,
    needs: { data: { products: 'list' } },
  });
}

export async function updatedCatalogueCategories(query: UpdatedPriceQuery = {}, signal?: AbortSignal) {
  const resource = path`/store/store-catalogue-category/${await getStoreCode()}`;
  return sendSOA<Data<UpdatedCategories>>('GET', resource, {
    query,
    signal,
    needs: { data: { categories: 'list' } },
  });
}

export async function catalogueSyncMeta(signal?: AbortSignal) {
  const resource = path`/store/store-catalogue-nudge/${await getStoreCode()}`;
  return sendSOA<Data<CatalogueSyncMeta>>('GET', resource, { signal, needs: DATA });
}
