import type { ComponentProps } from 'react';
import type { ComboOffer, ValueOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { PreparingSign } from '@/ui/share/PreparingSign';
import { useShare } from '@/ui/share/useShare';
import { useText } from '@/ui/useText';
import { CardRow } from './CardRow';
import { OfferCardContent } from './OfferCardContent';
import { OfferSection } from './OfferSection';

interface Props<Offer> extends Omit<ComponentProps<typeof OfferSection>, 'subtitle' | 'children'> {
  /** The offers to show. `count` is the number of all offers of this kind. */
  offers: MonolithPage<Offer>;
  write: (offer: Offer) => { message: string; preview: string };
  /** This and the next two name a share in tracking events. */
  shareType: string;
  marketingEvent: (offer: Offer) => { BUTTON: string; [field: string]: string };
  whatsAppButton: string;
  /** Whether a press on the card counts as one on the SHARE button below it. */
  reportsCardPress?: boolean;
}

/** The section of one kind of the shop's own offers on the home. */
export function ShopOfferSection<Offer extends ComboOffer | ValueOffer>({
  offers,
  write,
  shareType,
  marketingEvent,
  whatsAppButton,
  reportsCardPress = false,
  ...section
}: Props<Offer>) {
  const text = useText();
  const { share, shareOnWhatsApp, isPreparing, sheet } = useShare();

  function prepare(offer: Offer) {
    const { id: offerId, offerType, offerShareImageUrl: picture } = offer;
    weLogEvent({ ...marketingEvent(offer), Page: screenNames.MY_SHOP, offerId, offerType, shareType });
    return { ...write(offer), picture, fetchesFirst: !!picture, skipsSheet: !picture };
  }

  function reportPress(button: string, { id: offerId, offerType, name: offerName }: Offer) {
    logButtonClick({ button, screen: screenNames.MY_SHOP, offerId, offerType, offerName, shareType });
  }

  function pressShare(offer: Offer) {
    reportPress(buttonNames.SHARE_ON_SOCIAL_MEDIA, offer);
    void share(() => prepare(offer), offer.id);
  }

  function pressWhatsApp(offer: Offer) {
    reportPress(whatsAppButton, offer);
    void shareOnWhatsApp(() => prepare(offer), offer.id);
  }

  return (
    <OfferSection {...section} subtitle={`${offers.count} ${text(offers.count > 1 ? 'OFFERS' : 'OFFER')}`}>
      <CardRow
        cards={offers.results}
        idOf={(offer) => offer.id}
        renderCard={(offer) => <OfferCardContent offer={offer} />}
        onPress={reportsCardPress ? pressShare : (offer) => share(() => prepare(offer), offer.id)}
        onShare={pressShare}
        onShareOnWhatsApp={pressWhatsApp}
      />
      {isPreparing && <PreparingSign />}
      {sheet}
    </OfferSection>
  );
}
