import { StyleSheet, View } from 'react-native';
import type { ShopOffer } from '@/core/api/types/offers';
import { AppText } from '@/ui/AppText';
import { OfferTagIcon } from '@/ui/drawings/OfferTagIcon';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, SPACERS } from '@/ui/theme';
import { ComboPrice, OfferPictures } from '../lists/offerCardParts';
import { isCombo } from '../records/offerKinds';

/** What an offer of the shop gives, on its card on the home. */
export function OfferCardContent({ offer }: { offer: ShopOffer }) {
  const { offerIconAbsolute } = useStoreHomeStyles();
  const badgeColor = isCombo(offer) ? COLORS.PINK_LIGHTER : COLORS.BLUE_LIGHTER;

  return (
    <View style={styles.content}>
      <OfferTagIcon width={72} height={72} color={badgeColor} style={offerIconAbsolute} />
      <OfferPictures offer={offer} />
      <AppText weight="BLACK" numberOfLines={2} style={styles.name}>
        {offer.name}
      </AppText>
      {isCombo(offer) && <ComboPrice offer={offer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden', padding: SPACERS[4] },
  name: { minHeight: 48, marginTop: SPACERS[3] },
});
