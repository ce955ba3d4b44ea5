import type { ShopOffer } from '@/core/api/types/offers';
import { logButtonClick } from '@/core/services/engagementTracking';
import { marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { isCombo } from '../records/offerKinds';

/** The tracking event of a press on an offer in the lists. */
export const offerTap = (button: string, { id: offerId, offerType, name: offerName }: ShopOffer) => ({
  button,
  screen: screenNames.OFFERS,
  offerId,
  offerType,
  offerName,
});

export function reportShare(shareButton: string, offer: ShopOffer) {
  const { button, screen, ...fields } = offerTap(shareButton, offer);
  if (isCombo(offer)) {
    weLogEvent({
      BUTTON: marketingEvents.KV_Combo_Offer,
      Page: screen,
      'Offer Name': 'Combo Offer',
      description: offer.name,
    });
    trackTap({ button, screen, ...fields, shareType: 'Sharing BOGO Offer' });
    return;
  }
  const shared = { ...fields, shareType: 'Sharing Value Offer' };
  weLogEvent({ BUTTON: marketingEvents.KV_Value_Offer, Page: screen, ...shared });
  logButtonClick({ button, screen, ...shared });
}
