import type { ValueOfferKind } from '@/core/api/types/offers';
import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    /** `offerType` names a list (`bogo`, `freeGift`, `coupon`), or with `addingOffer` the kind of the new offer. */
    Offers: { addingOffer?: boolean; offerType?: string } | undefined;
    AddFreeGiftOffer:
      | { offerType?: string; retailerProductId?: number; spendAmount?: string; discountAmount?: string }
      | undefined;
    EditFreeGiftOffer: { offerId: number; offerType: ValueOfferKind };
    AddBOGOOffer: { primaryProductId?: number; secondaryProductId?: number } | undefined;
    EditBOGOOffer: { offerId: number };
    FlashSale: undefined;
  }
}

const valueForm = lazyScreen(() => import('./forms/ValueOfferFormScreen'), 'ValueOfferFormScreen');
const comboForm = lazyScreen(() => import('./forms/ComboOfferFormScreen'), 'ComboOfferFormScreen');

/** The shop's offers, their forms and the flash sale. */
export const offerRoutes = {
  Offers: {
    screen: lazyScreen(() => import('./hub/OffersScreen'), 'OffersScreen'),
    link: { path: 'products/offers', parse: { addingOffer: Boolean } },
  },
  AddFreeGiftOffer: {
    screen: valueForm,
    link: { path: 'products/offers/add-value-offer', parse: { retailerProductId: Number } },
  },
  EditFreeGiftOffer: { screen: valueForm },
  AddBOGOOffer: {
    screen: comboForm,
    link: {
      path: 'products/offers/add-bogo-offer',
      parse: { primaryProductId: Number, secondaryProductId: Number },
    },
  },
  EditBOGOOffer: { screen: comboForm },
  FlashSale: { screen: lazyScreen(() => import('./flashSale/FlashSaleScreen'), 'FlashSaleScreen') },
} satisfies RouteTable;
