import type { StoreProduct } from '@/core/api/types/catalogue';
import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    ProductOfferHome: undefined;
    ProductOverviews: { categoryId?: string } | undefined;
    Product: Record<string, unknown> | undefined;
    ProductSearch: Record<string, unknown> | undefined;
    addDiscOfferOnCategory: Record<string, unknown> | undefined;
    SetupInventory: undefined;
    SmartCatalogues: { selectedCategory?: string; sectionName?: string } | undefined;
    PopularProducts: Routes['SmartCatalogues'];
    LibraryProductSearch: undefined;
    CustomProduct: undefined;
    UpdateCustomProduct:
      | {
          product?: StoreProduct;
          updateSuccess?: (updated: StoreProduct) => void;
          archiveProductSuccess?: (updated: StoreProduct) => void;
          unArchiveProductSuccess?: (updated: StoreProduct) => void;
        }
      | undefined;
    Recommendations: { recommendType?: string } | undefined;
    RecommendedProducts:
      | { heading?: string; categoryId?: string | number; parentScreen?: string }
      | undefined;
    SearchRecommendedProducts: { parentScreen?: string } | undefined;
    RecentlyUpdatedProducts: undefined;
  }
}

const CustomProductScreen = lazyScreen(() => import('./custom/CustomProductScreen'), 'CustomProductScreen');

/** The shop's products, and the ways to add more. */
export const catalogueRoutes = {
  ProductOverviews: { screen: NotBuiltScreen, link: 'products/:categoryId' },
  Product: { screen: NotBuiltScreen },
  ProductSearch: { screen: NotBuiltScreen },
  addDiscOfferOnCategory: { screen: NotBuiltScreen },
  SetupInventory: {
    screen: lazyScreen(() => import('./setup/SetupInventoryScreen'), 'SetupInventoryScreen'),
    link: 'products/setup-inventory',
  },
  SmartCatalogues: { screen: NotBuiltScreen, link: 'products/smart-catalog' },
  PopularProducts: { screen: NotBuiltScreen },
  LibraryProductSearch: {
    screen: NotBuiltScreen,
  },
  CustomProduct: { screen: CustomProductScreen, link: 'products/add' },
  UpdateCustomProduct: { screen: CustomProductScreen },
  Recommendations: { screen: NotBuiltScreen },
  RecommendedProducts: {
    screen: NotBuiltScreen,
    initialParams: { heading: '', categoryId: '', parentScreen: 'SmartCatalogues' },
  },
  SearchRecommendedProducts: {
    screen: NotBuiltScreen,
    initialParams: { parentScreen: 'SmartCatalogues' },
  },
  RecentlyUpdatedProducts: { screen: NotBuiltScreen, link: 'recently-updated-products' },
} satisfies RouteTable;

/** The screen of the tab `ProductOfferHome`. The shell holds its route. */
export const ProductOfferHomeScreen = lazyScreen(
  () => import('./tab/ProductOfferHomeScreen'),
  'ProductOfferHomeScreen',
);
