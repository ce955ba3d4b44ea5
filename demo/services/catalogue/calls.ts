import * as catalogueApi from '@/core/api/catalogueApi';
import * as recommendationApi from '@/core/api/recommendationApi';
import * as uploadApi from '@/core/api/uploadApi';
import { type Calls, file } from '../../testing';

export const modules = [catalogueApi, recommendationApi];

export const calls: Calls = async (call, { code: storeCode }) => {
  const [{ categoryId, children }] = (await call(catalogueApi.productCategory, 'GET', { storeTypeId: -1 }))
    .results;
  await call(catalogueApi.productCategory, 'GET', {}, true);
  await call(catalogueApi.productsOverview, 'GET', categoryId);
  const [{ id }] = (await call(catalogueApi.productVariant, 'GET', undefined, { offset: '0', limit: 20 }))
    .results;
  const products = [{ id, inStock: true }];
  await call(catalogueApi.productVariant, 'PATCH', { products }, {}, id);
  await call(catalogueApi.newProductVariant, 'GET', undefined, { page: 1, limit: 20, status: 'ALL' });
  await call(catalogueApi.newProductVariant, 'PATCH', { action: 'UPDATE_VARIANT', products }, {}, id);
  const variants = [{ mrp: 50, sellingPrice: 45, unit: '1', unitOfMeasurement: 'KGs' }];
  await call(catalogueApi.newProductVariant, 'POST', {
    displayName: 'Pickle',
    imageUrl: '',
    ingredientType: 'VEG',
    categories: [categoryId],
    variants,
  });
  await call(catalogueApi.libraryProduct, 'GET', { offset: '0', limit: 20 });
  await call(catalogueApi.libraryStoreProduct, 'GET', {}, { inStock: true }, id);
  await call(catalogueApi.storeProductsOos, 'GET', undefined, 1);
  expect(
    (await call(catalogueApi.updatedCatalogueProducts, { offset: 0, limit: 500 })).data.products,
  ).not.toEqual([]);
  await call(catalogueApi.updatedCatalogueCategories);
  await call(catalogueApi.catalogueSyncMeta);
  await call(uploadApi.productExports, 'POST', file('text/csv'));
  const body = [{ categoryCode: children[0].categoryId, discountAmount: 10 }];
  await call(
    catalogueApi.retailerCataloguingJobs,
    'POST',
    { primaryCategoryCode: categoryId },
    { action: 'SUB_CATEGORY_DISCOUNT_ADD', body },
  );
  await call(catalogueApi.retailerCataloguingJobs, 'GET', { primaryCategoryCode: categoryId });

  await call(recommendationApi.catalogRecommendationStats, 'GET');
  await call(recommendationApi.recommnededCatagory, 'GET');
  await call(recommendationApi.recommnededCatagory, 'GET', categoryId);
  await call(recommendationApi.newRecommendedProducts, 'GET', { page: 1, limit: 20, categoryId });
  const [offered] = (await call(recommendationApi.catalogProductsRecommendation, 'GET')).results;
  await call(catalogueApi.bulkAddProducts, 'POST', {
    products: [{ id: offered.id, sellingPrice: '9', mrp: '10' }],
  });
  await call(recommendationApi.catalogRecommendation, 'PATCH', offered.id, {
    type: 'PRODUCT',
    status: 'ACCEPTED',
  });
  await call(catalogueApi.bulkRemoveProducts, 'POST', { products: [offered.id] });
  await call(catalogueApi.bulkAddRecommendedCatagory, 'POST', { categoryId });
  await call(recommendationApi.catalogPriceRecommendation, 'GET');
  const all = { action: 'ALL', status: 'ACCEPTED' } as const;
  await call(recommendationApi.catalogPriceRecommendation, 'PATCH', {}, all);
  await call(recommendationApi.catalogProductsRecommendation, 'PATCH', {}, all);
  const groupName = (await call(catalogueApi.addAllProducts, 'GET')).applicableCuratedProductGroupId;
  const { requestId } = await call(catalogueApi.groupProductBulkAdd, 'POST', {
    excludedProductsIds: [],
    bulkAddType: 'ADD_PRODUCT',
    storeCode,
    groupName,
  });
  await call(catalogueApi.bulkUploadRequest, 'GET', requestId);
};
