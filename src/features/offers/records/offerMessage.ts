import type { ShopOffer } from '@/core/api/types/offers';
import { bogo, bogoOfferPreview, freeGift, freeGiftOfferPreview } from '@/ui/share/shareTemplates';
import { isCombo } from './offerKinds';

const VALUE_UTM = 'utm_source=B2B_App&utm_medium=offerspage&utm_campaign=value_offer';
const COMBO_UTM = 'utm_source=B2B_App&utm_medium=offerspage&utm_campaign=combo_offer';

type Store = Parameters<typeof bogo>[1];

/** The message to customers about an offer that has just been created. */
export const newOfferMessage = (offer: ShopOffer, store: Store) =>
  (isCombo(offer) ? bogo(offer, store, COMBO_UTM) : freeGift(offer, store, VALUE_UTM)).message;

/** The message to customers about an offer from the lists, and its preview for the retailer. */
export const listedOfferTexts = (offer: ShopOffer, store: Store) =>
  isCombo(offer)
    ? {
        message: bogo(offer, store, 'key-store-is-on=true', COMBO_UTM).message,
        preview: bogoOfferPreview(offer).message,
      }
    : { message: freeGift(offer, store, VALUE_UTM).message, preview: freeGiftOfferPreview(offer).message };
