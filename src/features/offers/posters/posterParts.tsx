import { StyleSheet, View } from 'react-native';
import type { Amount, OfferKind } from '@/core/api/types/offers';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppText, type AppTextProps } from '@/ui/AppText';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { textWidth } from '@/ui/textWidth';
import { COLORS, FONTSIZE, type FontSizeName, SPACERS } from '@/ui/theme';
import { ProductBackdrop } from '../drawings/ProductBackdrop';
import { difference, totalMrp } from '../records/amounts';

type PosterProduct = { displayName?: string | null; mrp?: number | null } | null;

/** The content of an offer's two posters. Customers get the posters, so their texts are English. */
export interface PosterProps {
  offerType: OfferKind;
  profile: { displayName?: string | null } | null;
  imageUrl1?: string | null;
  imageUrl2?: string | null;
  /** The first product of a combo, or the free product. */
  primaryProduct?: PosterProduct;
  secondaryProduct?: PosterProduct;
  offerPrice?: Amount;
  spendAmount?: Amount;
  discountAmount?: Amount;
}

export function comboFigures({ primaryProduct, secondaryProduct, offerPrice }: PosterProps) {
  const total = totalMrp(primaryProduct, secondaryProduct);
  const saving = difference(total, offerPrice);
  return { total, saving, hasSaving: saving > 0 };
}

export const shopName = ({ profile }: PosterProps) => profile?.displayName?.toUpperCase() ?? '';

export const spendLine = ({ spendAmount = '' }: PosterProps) => `WHEN YOU SHOP FOR ₹${spendAmount}/- OR MORE`;

export const PosterText = (text: AppTextProps) => (
  <AppText weight="BLACK" color="WHITE" align="center" {...text} />
);

interface PriceProps extends AppTextProps {
  amount?: Amount;
  size: FontSizeName;
  /** The width into which the price has to fit. */
  room: number;
}

/** A large price on one line. A long price gets a smaller font, so that it is never cut or wrapped. */
export function Price({ amount = '', room, style, ...text }: PriceProps) {
  const price = `₹${amount}`;
  const fontSize = Math.min(FONTSIZE[text.size], Math.floor(room / textWidth(price)));
  return (
    <PosterText {...text} style={[{ fontSize }, style]}>
      {price}
    </PosterText>
  );
}

export function ProductPicture({ source, size }: { source?: string | null; size: number }) {
  return (
    <AppImage
      source={source}
      label=""
      placeholder={Kirovo.productPlaceholder}
      contentFit="contain"
      style={[styles.picture, { width: size, height: size }]}
    />
  );
}

interface PairProps {
  poster: PosterProps;
  pictureSize: number;
  plusSize: number;
  textSize: FontSizeName;
  isMrpStruck?: boolean;
}

/** The two products of a combo, with a plus between them. */
export function ProductPair({ poster, pictureSize, plusSize, textSize, isMrpStruck }: PairProps) {
  const column = (product: PosterProduct | undefined, picture?: string | null) => (
    <View style={styles.product}>
      <ProductPicture source={picture} size={pictureSize} />
      <PosterText size={textSize} color="BLACK" numberOfLines={2}>
        {product?.displayName}
      </PosterText>
      <AppText size={textSize} align="center" style={isMrpStruck && styles.struck}>
        {`MRP ₹${product?.mrp ?? ''}`}
      </AppText>
    </View>
  );
  return (
    <View style={styles.pair}>
      <ProductBackdrop />
      <View style={styles.columns}>
        {column(poster.primaryProduct, poster.imageUrl1)}
        <View style={styles.plus}>
          <PlusIcon width={plusSize} height={plusSize} color={COLORS.GREEN_DARK} strokeWidth={4} />
        </View>
        {column(poster.secondaryProduct, poster.imageUrl2)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { maxWidth: '100%', flexShrink: 1 },
  pair: { flex: 1, justifyContent: 'center' },
  columns: { flexDirection: 'row', paddingHorizontal: SPACERS[3] },
  product: { width: '40%', alignItems: 'center' },
  plus: { width: '20%', alignItems: 'center', justifyContent: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
