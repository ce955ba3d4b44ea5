import type { ComboOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { demoVideos } from '@/core/constants/demoVideos';
import { buttonNames, marketingEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { ComboOffersPicture } from '@/ui/drawings/ComboOffersPicture';
import { bogo, bogoOfferPreview } from '@/ui/share/shareTemplates';
import { useText } from '@/ui/useText';
import { ShopOfferSection } from './ShopOfferSection';

const UTM = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=combo_offer';

export function HomeComboOffersSection({ bogoOffers }: { bogoOffers: MonolithPage<ComboOffer> }) {
  const text = useText();
  const store = useMain((main) => main.profile) ?? {};

  return (
    <ShopOfferSection
      title={text('COMBO_OFFERS')}
      helpVideo={{ videoIds: demoVideos.home.comboOffers, Picture: ComboOffersPicture }}
      offers={bogoOffers}
      offerType="bogo"
      seeAllButton={buttonNames.COMBO_OFFER_LIST}
      write={(offer) => ({
        message: bogo(offer, store, 'key-store-is-on=true', UTM).message,
        preview: bogoOfferPreview(offer).message,
      })}
      shareType="Sharing Combo Offer"
      marketingEvent={({ name }) => ({ BUTTON: marketingEvents.KV_Combo_Offer, offerName: name ?? '' })}
      whatsAppButton={buttonNames.SHARE_BOGO_OFFER_ON_WHATSAPP}
    />
  );
}
