import { type Method, path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import {
  type ByMethod,
  DATA,
  DATA_LIST,
  type Data,
  type Id,
  RESULTS,
  sendMonolith,
  sendSOA,
} from './services';
import type {
  CatalogueSyncMeta,
  OutOfStockBody,
  OutOfStockProducts,
  ProductCategories,
  ProductOverview,
  ProductPatchBody,
  RequestedProducts,
  StoreProductEntry,
} from './types/catalogue';
import type { MonolithPage, SOAPage } from './types/pages';

/** All categories, or with the flag the shop's own. */
export async function productCategory(
  method: Method,
  query: Query = {},
  withStore = false,
  signal?: AbortSignal,
) {
  const ofStore = withStore ? { storeId: await getStoreCode(), addOutOfStock: true } : {};
  return sendMonolith<ProductCategories>(method, '/storecategory/', {
    query: { ...query, ...ofStore },
    signal,
    needs: RESULTS,
  });
}

/** The shop's products of one category, in groups. */
export async function productsOverview(method: Method, categoryId: Id, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith<ProductOverview>(method, path`/retailerproductoverview/${categoryId}`, {
    query: { storeCode },
    signal,
    needs: RESULTS,
  });
}

/** GET answers a page of the shop's products, PATCH the changed product. */
export async function productVariant<Verb extends Method>(
  method: Verb,
  body?: ProductPatchBody,
  query: Query = {},
  productId?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<ByMethod<Verb, MonolithPage<StoreProductEntry>, StoreProductEntry>>(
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

/** GET searches the shop's products, POST creates a custom one, PATCH changes one. */
export async function newProductVariant<Verb extends Method>(
  method: Verb,
  body?: ProductPatchBody,
  query: Query = {},
  id?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendSOA<ByMethod<Verb, SOAPage<StoreProductEntry>, Data<StoreProductEntry>>>(
    method,
    `/search/retailerproductvariant${id ? path`/${id}` : ''}`,
    {
      query: method === 'GET' ? { ...query, storeCode: code } : query,
      body: method === 'PATCH' ? body : { ...body, storeId: code },
      signal,
      needs: method === 'GET' ? DATA_LIST : DATA,
    },
  );
}

/** The marketplace's library of products, from which a shop picks its own. */
export async function libraryProduct<LibraryProduct>(
  method: Method,
  query: Query = {},
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<MonolithPage<LibraryProduct>>(method, '/libraryproductvariant/', {
    query: { ...query, storeCode },
    signal,
  });
}

/** The shop's product that goes with one of the library; an empty answer when it has none. */
export async function libraryStoreProduct<Product = unknown>(
  method: Method,
  body?: object,
  query: Query = {},
  id?: Id,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<Product>(method, path`/librarystoreproduct/${id}`, {
    query: { ...query, storeCode: code },
    body: { storeId: code, ...body },
    signal,
  });
}

/** Gives an item that the customer wrote in its picture. */
export async function customProduct(method: Method, id: Id, body: { url: string }) {
  return sendMonolith<{ url: string }>(method, path`/customproduct/${id}`, { body, needs: { url: 'value' } });
}

export async function bulkAddProducts(method: Method, body: object, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkadd/product/', { body: { ...body, storeCode }, signal });
}

export async function bulkRemoveProducts(method: Method, body: object, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkremove/product/', { body: { ...body, storeCode }, signal });
}

export async function bulkAddRecommendedCatagory(method: Method, body: object, signal?: AbortSignal) {
  const storeCode = await getStoreCode();
  return sendMonolith(method, '/bulkadd/category/', { body: { ...body, storeCode }, signal });
}

/** Adds products of the library to the shop and tells their new ids. */
export async function retailerRequest(method: Method, body: { productIds: Id[] }) {
  const storeId = await getStoreCode();
  return sendMonolith<RequestedProducts>(method, '/retailerrequest/', {
    body: { ...body, storeId },
    needs: RESULTS,
  });
}

/** The offer to add all products that suit the shop at once. */
export async function addAllProducts<Offer = unknown>(method: Method, body?: object, signal?: AbortSignal) {
  return sendMonolith<Offer>(method, path`/addallproducts/${await getStoreCode()}`, { body, signal });
}

export async function groupProductBulkAdd(method: Method, body: object) {
  return sendMonolith<{ requestId: Id; status: string }>(method, '/groupproductbulkadd/', { body });
}

export async function bulkUploadRequest(method: Method, id: Id, body?: object, signal?: AbortSignal) {
  return sendMonolith<{ status: string }>(method, path`/bulkuploadrequest/${id}`, { body, signal });
}

/** GET tells a category's discount and how far its job is, POST starts a job. */
export async function retailerCataloguingJobs<T = unknown>(
  method: Method,
  query: Query = {},
  body?: object,
  signal?: AbortSignal,
) {
  const code = await getStoreCode();
  return sendMonolith<T>(method, path`/retailercataloguingjob/${method === 'GET' ? code : ''}`, {
    query: { ...query, storeCode: code },
    body: { ...body, storeId: code },
    signal,
  });
}

/** GET answers the products that are out of stock, PATCH marks some that turned out to be. */
export async function storeProductsOos<Verb extends Method>(
  method: Verb,
  body?: OutOfStockBody,
  page?: number,
  signal?: AbortSignal,
) {
  if (method !== 'GET' && method !== 'PATCH') throw new Error('Unsupported method');
  return sendSOA<ByMethod<Verb, Data<OutOfStockProducts>, unknown>>(
    method,
    path`/store/store-product-oos/${await getStoreCode()}`,
    {
      query: method === 'GET' ? { page } : {},
      body,
      signal,
      needs: method === 'GET' ? DATA : undefined,
    },
  );
}

/** Products whose prices have changed of late. */
export async function updatedCatalogueProducts<Product>(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/store/store-catalogue-product/${await getStoreCode()}`;
  return sendSOA<Data<{ products: Product[] }>>('GET', resource, { query, signal });
}

export async function updatedCatalogueCategories<Category>(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/store/store-catalogue-category/${await getStoreCode()}`;
  return sendSOA<Data<{ categories: Category[] }>>('GET', resource, { query, signal });
}

export async function catalogueSyncMeta(signal?: AbortSignal) {
  const resource = path`/store/store-catalogue-nudge/${await getStoreCode()}`;
  return sendSOA<Data<CatalogueSyncMeta>>('GET', resource, { signal, needs: DATA });
}
