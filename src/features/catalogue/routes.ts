import type { RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    ProductOfferHome: undefined;
    ProductOverviews: { categoryId?: string } | undefined;
    Product: Record<string, unknown> | undefined;
    ProductSearch: Record<string, unknown> | undefined;
    addDiscOfferOnCategory: Record<string, unknown> | undefined;
    SetupInventory: undefined;
    SmartCatalogues: { selectedCategory?: string } | undefined;
    PopularProducts: undefined;
    LibraryProductSearch: Record<string, unknown> | undefined;
    CustomProduct: { product?: unknown } | undefined;
    UpdateCustomProduct: { product?: unknown; updateSuccess?: unknown } | undefined;
    Recommendations: Record<string, unknown> | undefined;
    RecommendedProducts: { heading?: string; categoryId?: string; parentScreen?: string } | undefined;
    SearchRecommendedProducts: { parentScreen?: string } | undefined;
    RecentlyUpdatedProducts: undefined;
  }
}

/** The shop's products, and the ways to add more. */
export const catalogueRoutes = {
  ProductOverviews: { screen: NotBuiltScreen, link: 'products/:categoryId' },
  Product: { screen: NotBuiltScreen },
  ProductSearch: { screen: NotBuiltScreen },
  addDiscOfferOnCategory: { screen: NotBuiltScreen },
  SetupInventory: { screen: NotBuiltScreen, link: 'products/setup-inventory' },
  SmartCatalogues: { screen: NotBuiltScreen, link: 'products/smart-catalog' },
  PopularProducts: { screen: NotBuiltScreen },
  LibraryProductSearch: { screen: NotBuiltScreen },
  CustomProduct: { screen: NotBuiltScreen, link: 'products/add' },
  UpdateCustomProduct: { screen: NotBuiltScreen },
  Recommendations: { screen: NotBuiltScreen },
  RecommendedProducts: {
    screen: NotBuiltScreen,
    initialParams: { heading: '', categoryId: '', parentScreen: 'SmartCatalogues' },
  },
  SearchRecommendedProducts: { screen: NotBuiltScreen, initialParams: { parentScreen: 'SmartCatalogues' } },
  RecentlyUpdatedProducts: { screen: NotBuiltScreen, link: 'recently-updated-products' },
} satisfies RouteTable;

/** The screen of the tab `ProductOfferHome`. The shell holds its route. */
export const ProductOfferHomeScreen = NotBuiltScreen;
