import { newRecommendedProducts } from '@/core/api/recommendationApi';
import { PAGE_SIZE } from '../pageSize';

/** The `PopularProducts` page shows only library products that the shop has already added. */
const isPopular = (parentScreen?: string) => parentScreen === 'PopularProducts';

export const searchPlaceholder = (parentScreen?: string) =>
  isPopular(parentScreen) ? 'SEARCH_POPULAR_PRODUCTS_PLACEHOLDER' : 'SEARCH_SMART_CATALOGUE_PLACEHOLDER';

export function recommendedPage(
  page: number,
  filter: { categoryId: string | number } | { searchText: string },
  parentScreen?: string,
  signal?: AbortSignal,
) {
  const query = { page, limit: PAGE_SIZE, ...filter, addedProductOnly: isPopular(parentScreen) };
  return newRecommendedProducts('GET', query, signal);
}
