import { newRecommendedProducts } from '@/core/api/recommendationApi';
import { pageAt } from '@/core/hooks/pageAt';
import type { PagePosition } from '@/core/hooks/pager';
import { PAGE_SIZE } from '../pageSize';

/** The `PopularProducts` page shows only library products that the shop has already added. */
const isPopular = (parentScreen?: string) => parentScreen === 'PopularProducts';

export const searchPlaceholder = (parentScreen?: string) =>
  isPopular(parentScreen) ? 'SEARCH_POPULAR_PRODUCTS_PLACEHOLDER' : 'SEARCH_SMART_CATALOGUE_PLACEHOLDER';

export function recommendedPage(
  at: Pick<PagePosition, 'offset' | 'rowCount'>,
  filter: { categoryId: string | number } | { searchText: string },
  parentScreen?: string,
  signal?: AbortSignal,
) {
  const { page, limit } = pageAt(at, PAGE_SIZE);
  const query = { page, limit, ...filter, addedProductOnly: isPopular(parentScreen) };
  return newRecommendedProducts('GET', query, signal);
}
