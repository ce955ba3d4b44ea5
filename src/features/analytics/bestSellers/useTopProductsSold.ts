import { useState } from 'react';
import { getTopProductsSold } from '@/core/api/analyticsApi';
import { productCategory } from '@/core/api/catalogueApi';
import type { AnalyticsProductStat, AnalyticsRange } from '@/core/api/types/analytics';
import type { CategoryId } from '@/core/api/types/catalogue';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useRequest } from '@/core/hooks/useRequest';
import { useRouteParams } from '@/core/navigation/routes';
import { useRange } from '../common/useRange';

const PAGE_SIZE = 10;

async function loadPage(range: AnalyticsRange, categoryId: CategoryId, offset: number, signal: AbortSignal) {
  const answer = await getTopProductsSold('GET', { ...range, offset, limit: PAGE_SIZE, categoryId }, signal);
  if (!answer.ok) return answer;
  return { ...answer, data: { count: answer.data.count ?? 0, results: answer.data.results ?? [] } };
}

/** The best-selling products of one category: at first the route's category, or else the first of the list. */
export function useTopProductsSold() {
  const range = useRange();
  const params = useRouteParams<'AnalyticsTopProductsSold'>();
  const [selectedCategory, setSelectedCategory] = useState(params.selectedCategory);
  // Part of the query, so that picking the selected category again reloads its products.
  const [picks, setPicks] = useState(0);

  const productCategories = useRequest({
    load: (_, signal) => productCategory('GET', {}, false, signal),
    onLoaded: ({ results }) => setSelectedCategory((selected) => selected ?? results[0]),
  });
  const categories = productCategories.data?.results ?? [];

  const products = usePagedList({
    query: selectedCategory ? { range, categoryId: selectedCategory.categoryId, picks } : null,
    load: (query, { offset }, signal) => loadPage(query.range, query.categoryId, offset, signal),
    idOf: (product: AnalyticsProductStat) => product.retailerProductId,
  });

  function handleLoad(loadCategories: () => void) {
    loadCategories();
    void products.reload();
  }

  return {
    categories,
    selectedCategory,
    loadingCategories: productCategories.state.kind === 'loading',
    categoriesFailure: productCategories.hasFailed,
    retry: () => handleLoad(productCategories.retry),
    products: {
      ...products,
      reload: () => handleLoad(productCategories.reload),
      retry: products.rows.length > 0 ? products.retry : () => handleLoad(productCategories.reload),
    },
    setCategory(picked: CategoryId) {
      setSelectedCategory(categories.find(({ categoryId }) => categoryId === picked) ?? selectedCategory);
      setPicks(picks + 1);
    },
  };
}
