import type { CategoryId, UpdatedPriceQuery } from '@/core/api/types/catalogue';

type FilterKey = 'priceUpdatedIn' | 'sort' | 'updatedBy';

export interface Filters extends UpdatedPriceQuery {
  selectedSubCategory?: CategoryId;
}

function filter<Key extends FilterKey>(
  key: Key,
  displayText: string,
  texts: Record<NonNullable<UpdatedPriceQuery[Key]>, string>,
) {
  const options = Object.entries<string>(texts).map(([value, text]) => ({
    id: value,
    value,
    displayText: text,
  }));
  return { key, displayText, options };
}

export const updatedProductFilters = [
  filter('priceUpdatedIn', 'Price Updated In', {
    LAST_24_HRS: 'Last 24 hours',
    LAST_WEEK: 'Last week',
    LAST_MONTH: 'Last month',
    A_MONTH_AGO: 'A month ago',
  }),
  filter('sort', 'Sort', {
    RECENTLY_UPDATED_FIRST: 'Recently Updated first',
    RECENTLY_UPDATED_LAST: 'Recently Updated Last',
    TOP_SELLING_PRODUCTS: 'Top Selling Products',
  }),
  filter('updatedBy', 'Updated By', { RETAILER: 'Retailers', KIROVO: 'Kirovo' }),
];

/** The server takes a single category id, which may also be that of a sub-category. */
export const queryOf = ({ selectedSubCategory, ...filters }: Filters): UpdatedPriceQuery => ({
  ...filters,
  selectedCategory: selectedSubCategory ?? filters.selectedCategory,
});
