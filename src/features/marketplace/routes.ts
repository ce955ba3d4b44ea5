import type { PlacedBrandOrder } from '@/core/api/types/marketplace';
import type { Id, RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    MarketPlaceBrands: undefined;
    MarketPlaceBrandProducts: { brandId?: Id; brandName?: string } | undefined;
    MarketPlaceCheckout: undefined;
    MarketPlaceOrderPlaced: { orderDetails?: PlacedBrandOrder } | undefined;
    MarketPlaceOrders: undefined;
    MarketPlaceOrderDetails: { orderId?: Id } | undefined;
  }
}

/** The brand marketplace, where shops buy their stock. */
export const marketplaceRoutes = {
  MarketPlaceBrands: {
    screen: lazyScreen(() => import('./brands/MarketPlaceBrandsScreen'), 'MarketPlaceBrandsScreen'),
  },
  MarketPlaceBrandProducts: {
    screen: lazyScreen(
      () => import('./brands/MarketPlaceBrandProductsScreen'),
      'MarketPlaceBrandProductsScreen',
    ),
    initialParams: { brandName: 'Brand' },
  },
  MarketPlaceCheckout: {
    screen: lazyScreen(() => import('./checkout/MarketPlaceCheckoutScreen'), 'MarketPlaceCheckoutScreen'),
  },
  MarketPlaceOrderPlaced: {
    screen: lazyScreen(() => import('./orders/MarketPlaceOrderPlacedScreen'), 'MarketPlaceOrderPlacedScreen'),
  },
  MarketPlaceOrders: {
    screen: lazyScreen(() => import('./orders/MarketPlaceOrdersScreen'), 'MarketPlaceOrdersScreen'),
  },
  MarketPlaceOrderDetails: {
    screen: lazyScreen(
      () => import('./orders/MarketPlaceOrderDetailsScreen'),
      'MarketPlaceOrderDetailsScreen',
    ),
  },
} satisfies RouteTable;
