import { StyleSheet, View } from 'react-native';
import type { ComboOffer, ShopOffer } from '@/core/api/types/offers';
import { Kirovo } from '@/core/constants/Kirovo';
import { rupees } from '@/core/helpers/rupees';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { PlusCircleIcon } from '@/ui/drawings/PlusCircleIcon';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { isCombo } from '../records/offerKinds';
import { comboStock } from '../records/offerStatus';

/** What an offer gives, on its card in a list or on the home: one picture, or a combo's two. */
export function OfferPictures({ offer }: { offer: ShopOffer }) {
  const [first, second] = isCombo(offer)
    ? [offer.productImage1 || offer.retailerProduct?.image, offer.productImage2]
    : [offer.image];
  return (
    <View style={styles.row}>
      <Picture source={first} />
      {!!second && (
        <>
          <PlusCircleIcon style={styles.plus} />
          <Picture source={second} />
        </>
      )}
    </View>
  );
}

function Picture({ source }: { source?: string | null }) {
  const { offerImageContainer, offerImage } = useStoreHomeStyles();
  return (
    <View style={[offerImageContainer, styles.frame]}>
      <AppImage
        source={source}
        label=""
        placeholder={Kirovo.productPlaceholder}
        contentFit="contain"
        style={offerImage}
      />
    </View>
  );
}

export function ComboPrice({ offer }: { offer: ComboOffer }) {
  const text = useText();
  const price = comboStock(offer);
  if (!price) return null;
  return (
    <View style={[styles.row, styles.prices]}>
      <AppText weight="BLACK">{rupees(price.sellingPrice)}</AppText>
      {price.mrp > price.sellingPrice && (
        <AppText
          aria-label={`${text('MRP')} ${rupees(price.mrp)}`}
          color="BLACK_LIGHTER"
          style={styles.struck}
        >
          {rupees(price.mrp)}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  frame: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT, backgroundColor: COLORS.WHITE },
  plus: { zIndex: 1, marginHorizontal: -SPACERS[1] },
  prices: { gap: SPACERS[2] },
  struck: { textDecorationLine: 'line-through' },
});
