import type { CategoryId, DiscountJob, StoreProduct } from '@/core/api/types/catalogue';
import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import type { Section } from './sections/sectionEntries';

declare module '@/core/navigation/routes' {
  interface Routes {
    ProductOfferHome: undefined;
    /** `sectionName` is the sub-category to scroll to. */
    ProductOverviews: { categoryId?: CategoryId; archived?: boolean; sectionName?: string } | undefined;
    Product: { category: Section };
    /** The search covers the whole shop, whatever the category. */
    ProductSearch: { categoryId?: CategoryId } | undefined;
    addDiscOfferOnCategory: {
      categoryId: string;
      subcategoryIds: Section[];
      existingDiscOffer?: DiscountJob['subCategories'];
      isEditing: boolean;
    };
    SetupInventory: undefined;
    SmartCatalogues: { selectedCategory?: string; sectionName?: string } | undefined;
    PopularProducts: Routes['SmartCatalogues'];
    LibraryProductSearch: undefined;
    CustomProduct: undefined;
    /** Open it with `openProductForm`, which also passes the callbacks of the product's row. */
    UpdateCustomProduct: { product?: StoreProduct } | undefined;
    Recommendations: { recommendType?: string } | undefined;
    RecommendedProducts:
      | { heading?: string; categoryId?: string | number; parentScreen?: string }
      | undefined;
    SearchRecommendedProducts: { parentScreen?: string } | undefined;
    RecentlyUpdatedProducts: undefined;
  }
}

const CustomProductScreen = lazyScreen(() => import('./custom/CustomProductScreen'), 'CustomProductScreen');

const SmartCataloguesScreen = lazyScreen(
  () => import('./smart/SmartCataloguesScreen'),
  'SmartCataloguesScreen',
);

/** The shop's products, and the ways to add more. */
export const catalogueRoutes = {
  ProductOverviews: {
    screen: lazyScreen(() => import('./overview/ProductOverviewsScreen'), 'ProductOverviewsScreen'),
    link: { path: 'products/:categoryId', parse: { archived: (text) => text === 'true' } },
  },
  Product: { screen: lazyScreen(() => import('./lists/CategoryProductsScreen'), 'CategoryProductsScreen') },
  ProductSearch: { screen: lazyScreen(() => import('./lists/ProductSearchScreen'), 'ProductSearchScreen') },
  addDiscOfferOnCategory: {
    screen: lazyScreen(
      () => import('./discounts/AddDiscOfferOnCategoryScreen'),
      'AddDiscOfferOnCategoryScreen',
    ),
  },
  SetupInventory: {
    screen: lazyScreen(() => import('./setup/SetupInventoryScreen'), 'SetupInventoryScreen'),
    link: 'products/setup-inventory',
  },
  SmartCatalogues: { screen: SmartCataloguesScreen, link: 'products/smart-catalog' },
  PopularProducts: { screen: SmartCataloguesScreen },
  LibraryProductSearch: {
    screen: lazyScreen(() => import('./library/LibraryProductSearchScreen'), 'LibraryProductSearchScreen'),
  },
  CustomProduct: { screen: CustomProductScreen, link: 'products/add' },
  UpdateCustomProduct: { screen: CustomProductScreen },
  Recommendations: {
    screen: lazyScreen(() => import('./recommendations/RecommendationsScreen'), 'RecommendationsScreen'),
  },
  RecommendedProducts: {
    screen: lazyScreen(() => import('./library/RecommendedProductsScreen'), 'RecommendedProductsScreen'),
    initialParams: { heading: '', categoryId: '', parentScreen: 'SmartCatalogues' },
  },
  SearchRecommendedProducts: {
    screen: lazyScreen(
      () => import('./library/SearchRecommendedProductsScreen'),
      'SearchRecommendedProductsScreen',
    ),
    initialParams: { parentScreen: 'SmartCatalogues' },
  },
  RecentlyUpdatedProducts: {
    screen: lazyScreen(
      () => import('./updatedPrices/RecentlyUpdatedProductsScreen'),
      'RecentlyUpdatedProductsScreen',
    ),
    link: 'recently-updated-products',
  },
} satisfies RouteTable;

/** The screen of the tab `ProductOfferHome`. Its route is defined in the shell. */
export const ProductOfferHomeScreen = lazyScreen(
  () => import('./tab/ProductOfferHomeScreen'),
  'ProductOfferHomeScreen',
);
