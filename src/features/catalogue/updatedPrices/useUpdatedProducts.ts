import { useEffect, useEffectEvent, useState } from 'react';
import { updatedCatalogueCategories, updatedCatalogueProducts } from '@/core/api/catalogueApi';
import type { CategoryId, StoreCategory, StoreProduct, UpdatedPriceQuery } from '@/core/api/types/catalogue';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import type { Pages } from '@/ui/PagedList';
import { useChangedRows } from '../card/useChangedRows';
import { type Filters, queryOf } from './updatedProductFilters';

const FIRST_FILTERS: Filters = { priceUpdatedIn: 'LAST_MONTH', updatedBy: 'KIROVO' };
/** All products are loaded with one request. */
const MOST_PRODUCTS = 500;

/** The products with recent price changes. If the filters change during a load, only the last answer is used. */
export function useUpdatedProducts() {
  const profile = useMain((main) => main.profile);
  const latest = useLatestRequest();
  const [filters, setFilters] = useState(FIRST_FILTERS);
  const [categories, setCategories] = useState<StoreCategory[]>([]);
  const [products, setProducts] = useState<StoreProduct[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');

  function loadUpdatedProducts(query: UpdatedPriceQuery) {
    latest.ask(
      (signal) => updatedCatalogueProducts({ offset: 0, limit: MOST_PRODUCTS, ...query }, signal),
      (answer) => {
        if (answer.ok) setProducts(answer.data.data.products);
        setStatus(answer.ok ? 'ready' : 'failed');
      },
    );
  }

  /**
   * Shows an empty list and clears the category, because other filters may find products only in other categories.
   */
  function showNone({ selectedCategory: _, selectedSubCategory: __, ...others }: Filters) {
    setFilters(others);
    setProducts([]);
    setStatus('ready');
  }

  function loadUpdatedCatalogue(wanted: Filters) {
    setStatus('loading');
    setFilters(wanted);
    latest.ask(
      (signal) => updatedCatalogueCategories(queryOf(wanted), signal),
      (answer) => {
        if (!answer.ok) return setStatus('failed');
        const found = answer.data.data.categories;
        setCategories(found);
        if (!found[0]) return showNone(wanted);
        const completed = { ...wanted, selectedCategory: wanted.selectedCategory ?? found[0].categoryId };
        setFilters(completed);
        loadUpdatedProducts(queryOf(completed));
      },
    );
  }

  useChangedRows((change) => {
    setProducts(change);
    // The running request may return the list from before the change.
    if (status === 'loading') loadUpdatedCatalogue(filters);
  });

  const begin = useEffectEvent(() => loadUpdatedCatalogue(FIRST_FILTERS));
  useEffect(() => begin(), []);

  const change = (changed: Filters) => loadUpdatedCatalogue({ ...filters, ...changed });

  function logChoice(categoryId: CategoryId, categoryName: CategoryId) {
    logButtonClick({
      button: buttonNames.VIEW_UPDATED_PRICES,
      screen: 'Recently Updated Products',
      storeCategory: profile?.storeType?.id,
      storeId: profile?.code,
      storeName: profile?.displayName,
      categoryId,
      categoryName,
    });
  }

  function chooseCategory(categoryId: string) {
    logChoice(categoryId, categoryId);
    change({ selectedCategory: categoryId, selectedSubCategory: undefined });
  }

  /** Without a sub-category, the whole category is shown again. */
  function chooseSubCategory(chosen?: StoreCategory) {
    if (chosen) logChoice(chosen.categoryId, chosen.displayName);
    change({ selectedSubCategory: chosen?.categoryId });
  }

  const list: Pages<StoreProduct> = {
    rows: status === 'ready' ? products : [],
    status,
    isComplete: true,
    loadMore: () => undefined,
    reload: () => loadUpdatedCatalogue(filters),
    // RETRY drops the filters, because they may have caused the failure.
    retry: () =>
      loadUpdatedCatalogue(
        categories[0] ? { selectedCategory: filters.selectedCategory ?? categories[0].categoryId } : {},
      ),
  };

  return {
    filters,
    categories,
    list,
    hasProducts: products.length > 0,
    change,
    chooseCategory,
    chooseSubCategory,
  };
}
