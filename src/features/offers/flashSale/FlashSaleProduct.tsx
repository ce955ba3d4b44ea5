import { StyleSheet, View } from 'react-native';
import type { FlashSaleItem } from '@/core/api/types/offers';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { useStoreHomeStyles } from '@/ui/styles/useStoreHomeStyles';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** The product of a flash sale with its price in the sale. */
export function FlashSaleProduct({ item }: { item: FlashSaleItem }) {
  const text = useText();
  const { imageContainer } = useStoreHomeStyles();
  return (
    <View style={styles.product}>
      <View style={[imageContainer, styles.picture]}>
        <AppImage
          source={item.image}
          label=""
          placeholder={Kirovo.productPlaceholder}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.words}>
        <AppText size="XL" weight="BOLD" numberOfLines={2}>
          {item.displayName}
        </AppText>
        <View style={styles.prices}>
          <AppText size="MD" weight="BOLD" color="PINK">
            ₹{item.appExOfferAmount}
          </AppText>
          <AppText size="MD" color="BLACK_LIGHTER">
            {`${text('MRP')} ₹${item.mrp ?? ''}`}
          </AppText>
          <AppText size="MD" color="BLACK_LIGHTER">
            {item.unitString}
          </AppText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], padding: SPACERS[2] },
  picture: { backgroundColor: COLORS.WHITE },
  words: { flex: 1, gap: SPACERS[1] },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACERS[2] },
});
