import type { ValueOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { demoVideos } from '@/core/constants/demoVideos';
import { buttonNames, marketingEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { ValueOffersPicture } from '@/ui/drawings/ValueOffersPicture';
import { freeGift, freeGiftOfferPreview } from '@/ui/share/shareTemplates';
import { useText } from '@/ui/useText';
import { ShopOfferSection } from './ShopOfferSection';

const UTM = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=value_offer';

export function HomeValueOffersSection({ freeGiftOffers }: { freeGiftOffers: MonolithPage<ValueOffer> }) {
  const text = useText();
  const store = useMain((main) => main.profile) ?? {};

  return (
    <ShopOfferSection
      title={text('VALUE_OFFERS')}
      helpVideo={{ videoIds: demoVideos.home.valueOffers, Picture: ValueOffersPicture }}
      offers={freeGiftOffers}
      offerType="freeGift"
      seeAllButton={buttonNames.VALUE_OFFER_LIST}
      write={(offer) => ({
        message: freeGift(offer, store, UTM).message,
        preview: freeGiftOfferPreview(offer).message,
      })}
      shareType="Sharing Value Offer"
      marketingEvent={() => ({ BUTTON: marketingEvents.KV_Value_Offer, 'Offer Name': 'Value Offer' })}
      whatsAppButton={buttonNames.SHARE_VALUE_OFFER_ON_WHATSAPP}
      reportsCardPress
    />
  );
}
