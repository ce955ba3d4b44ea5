import type { Id, RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    MarketPlaceBrands: undefined;
    MarketPlaceBrandProducts: { brandId?: Id; brandName?: string } | undefined;
    MarketPlaceCheckout: undefined;
    MarketPlaceOrderPlaced: { orderDetails?: unknown } | undefined;
    MarketPlaceOrders: undefined;
    MarketPlaceOrderDetails: { orderId?: Id } | undefined;
  }
}

/** Buying stock from brands. */
export const marketplaceRoutes = {
  MarketPlaceBrands: { screen: NotBuiltScreen },
  MarketPlaceBrandProducts: { screen: NotBuiltScreen, initialParams: { brandName: 'Brand' } },
  MarketPlaceCheckout: { screen: NotBuiltScreen },
  MarketPlaceOrderPlaced: { screen: NotBuiltScreen },
  MarketPlaceOrders: { screen: NotBuiltScreen },
  MarketPlaceOrderDetails: { screen: NotBuiltScreen },
} satisfies RouteTable;
