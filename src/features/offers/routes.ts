import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Offers: { addingOffer?: boolean; offerType?: string } | undefined;
    AddFreeGiftOffer: { retailerProductId?: number } | undefined;
    EditFreeGiftOffer: Record<string, unknown> | undefined;
    AddBOGOOffer: { primaryProductId?: number; secondaryProductId?: number } | undefined;
    EditBOGOOffer: Record<string, unknown> | undefined;
    FlashSale: undefined;
  }
}

/** The shop's offers, their forms and the flash sale. */
export const offerRoutes = {
  Offers: { screen: NotBuiltScreen, link: { path: 'products/offers', parse: { addingOffer: Boolean } } },
  AddFreeGiftOffer: {
    screen: NotBuiltScreen,
    link: { path: 'products/offers/add-value-offer', parse: { retailerProductId: Number } },
  },
  EditFreeGiftOffer: { screen: NotBuiltScreen },
  AddBOGOOffer: {
    screen: NotBuiltScreen,
    link: {
      path: 'products/offers/add-bogo-offer',
      parse: { primaryProductId: Number, secondaryProductId: Number },
    },
  },
  EditBOGOOffer: { screen: NotBuiltScreen },
  FlashSale: { screen: lazyScreen(() => import('./flashSale/FlashSaleScreen'), 'FlashSaleScreen') },
} satisfies RouteTable;
