import { StyleSheet, View } from 'react-native';
import type { ComboOffer } from '@/core/api/types/offers';
import type { MonolithPage } from '@/core/api/types/pages';
import { demoVideos } from '@/core/constants/demoVideos';
import { buttonNames, marketingEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ComboOffersPicture } from '@/ui/drawings/ComboOffersPicture';
import { bogo, bogoOfferPreview } from '@/ui/share/shareTemplates';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OfferCardContent } from './OfferCardContent';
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
      renderCard={(offer) => <ComboCardContent {...offer} />}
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

function ComboCardContent({ name, productImage1, productImage2, retailerProduct }: ComboOffer) {
  const first = productImage1 || retailerProduct?.image;
  const price = retailerProduct?.sellingStores?.[0];
  return (
    <OfferCardContent
      name={name}
      pictures={productImage2 ? [first, productImage2] : [first]}
      badgeColor={COLORS.PINK_LIGHTER}
    >
      {price && (
        <View style={styles.prices}>
          <AppText weight="BLACK">{`₹${price.sellingPrice}`}</AppText>
          {price.mrp > price.sellingPrice && (
            <AppText color="BLACK_72">
              ₹<AppText style={styles.mrp}>{price.mrp}</AppText>
            </AppText>
          )}
        </View>
      )}
    </OfferCardContent>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', gap: SPACERS[2] },
  mrp: { textDecorationLine: 'line-through' },
});
