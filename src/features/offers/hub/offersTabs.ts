import type { ParamsOf } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { ComboIcon } from '../drawings/ComboIcon';
import { CouponIcon } from '../drawings/CouponIcon';
import { GiftIcon } from '../drawings/GiftIcon';
import { isValueKind } from '../records/offerKinds';

export const offersTabs = {
  list: [
    { key: 'bogo', title: 'MY_COMBO_OFFERS', Picture: ComboIcon, button: buttonNames.BOGO_OFFERS_TAB },
    { key: 'freeGift', title: 'MY_VALUE_OFFERS', Picture: GiftIcon, button: buttonNames.VALUE_OFFERS_TAB },
    { key: 'coupon', title: 'MY_KIROVO_OFFERS', Picture: CouponIcon, button: buttonNames.COUPONS_TAB },
  ],
  adding: [
    {
      key: 'ADD_BOGO_OFFER',
      title: 'ADD_COMBO_OFFERS',
      Picture: ComboIcon,
      button: buttonNames.ADD_BOGO_OFFER,
    },
    {
      key: 'ADD_SPEND_OFFER',
      title: 'ADD_VALUE_OFFERS_STR',
      Picture: GiftIcon,
      button: buttonNames.ADD_VALUE_OFFER,
    },
  ],
} as const;

export type OffersTab = (typeof offersTabs)[keyof typeof offersTabs][number];

/** The tab that the route parameters name. The name of a tab from the other mode selects the first tab. */
export function wantedTab({ addingOffer, offerType }: ParamsOf<'Offers'>): OffersTab {
  if (addingOffer) return offersTabs.adding[isValueKind(offerType) ? 1 : 0];
  return offersTabs.list.find(({ key }) => key === offerType) ?? offersTabs.list[0];
}
