import { StyleSheet, View } from 'react-native';
import type { StoreProduct } from '@/core/api/types/catalogue';
import { rupees } from '@/core/helpers/rupees';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { BubbleBackground } from '@/ui/drawings/BubbleBackground';
import { KirovoBadge } from '@/ui/drawings/KirovoBadge';
import { KirovoWordmark } from '@/ui/drawings/KirovoWordmark';
import { ShopIcon } from '@/ui/drawings/ShopIcon';
import { WhiteBottomBackground } from '@/ui/drawings/WhiteBottomBackground';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DiscountBadge } from '../drawings/DiscountBadge';
import { ProductPicture } from '../packs/ProductPicture';
import { savingOf } from '../packs/savingOf';

const WIDTH = 360;
const BAND_HEIGHT = 225;
/** A price with more characters than this is written smaller, to fit on one line. */
const LONG_PRICE = 7;

/** The picture of a product that the retailer sends to customers. */
export function ProductShareCard({ product }: { product: StoreProduct }) {
  const text = useText();
  const shopName = useMain((main) => main.profile?.displayName);
  const price = rupees(product.sellingPrice);
  const saving = savingOf(product);

  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <View style={styles.bubbles}>
          <BubbleBackground width={WIDTH / 2} height={BAND_HEIGHT} color={COLORS.PINK_LIGHT} />
        </View>
        <View style={styles.corner}>
          <KirovoWordmark width={60} height={40} color={COLORS.WHITE} />
        </View>
        <AppText weight="BOLD" color="WHITE">
          {text('OUR_PRICE').toUpperCase()}
        </AppText>
        <AppText size={price.length > LONG_PRICE ? 'BIG' : 'XBIG'} weight="BLACK" color="WHITE">
          {price}
        </AppText>
        {saving > 0 && (
          <View style={styles.figures}>
            <Figure label={text('SAVE_AMOUNT')} amount={saving} />
            <Figure label={text('MRP')} amount={product.mrp} isStruck />
          </View>
        )}
      </View>

      <View style={styles.middle}>
        <AppText size="LG" weight="BOLD" numberOfLines={6} style={styles.name}>
          {product.displayName}
        </AppText>
        <View style={[styles.showcase, saving > 0 && styles.withBadge]}>
          {saving > 0 && (
            <View style={styles.badge}>
              <View style={StyleSheet.absoluteFill}>
                <DiscountBadge />
              </View>
              <AppText size="XXXL" weight="BLACK" color="PINK">
                {`${Math.round((saving * 100) / product.mrp)}%`}
              </AppText>
              <AppText weight="BLACK" color="PINK">
                {text('OFF').toUpperCase()}
              </AppText>
            </View>
          )}
          <ProductPicture imageUrl={product.imageUrl} style={styles.picture} />
        </View>
      </View>

      <View style={styles.foot}>
        <View style={StyleSheet.absoluteFill}>
          <WhiteBottomBackground width={WIDTH} />
        </View>
        <View>
          <ShopIcon width={42} height={42} color={COLORS.PINK} />
        </View>
        <View style={styles.shop}>
          <AppText size="SM">{text('SHOP_NOW_AT')}</AppText>
          <AppText weight="BLACK" numberOfLines={1}>
            {shopName}
          </AppText>
        </View>
        <View>
          <KirovoBadge width={90} height={42} />
        </View>
      </View>
    </View>
  );
}

function Figure({ label, amount, isStruck }: { label: string; amount: number; isStruck?: boolean }) {
  return (
    <View>
      <AppText size="SM" weight="BOLD" color="WHITE">
        {label.toUpperCase()}
      </AppText>
      <AppText
        size="LG"
        weight="BLACK"
        color={isStruck ? 'WHITE' : 'YELLOW'}
        style={isStruck && styles.struck}
      >
        {rupees(amount)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, backgroundColor: COLORS.WHITE },
  band: { height: BAND_HEIGHT, padding: SPACERS[6], backgroundColor: COLORS.PINK },
  bubbles: { position: 'absolute', top: 0, right: 0 },
  corner: { position: 'absolute', top: SPACERS[2], right: SPACERS[4] },
  figures: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACERS[6] },
  struck: { textDecorationLine: 'line-through' },
  middle: { flexDirection: 'row' },
  name: {
    flex: 1,
    paddingVertical: SPACERS[4],
    paddingLeft: SPACERS[6],
    paddingRight: SPACERS[1],
  },
  showcase: { width: 188, alignItems: 'center', marginTop: -80 },
  withBadge: { marginTop: -60 },
  badge: {
    width: 120,
    height: 120,
    marginLeft: SPACERS[12],
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-7.5deg' }],
  },
  picture: { width: 180, height: 180, borderRadius: 16, backgroundColor: COLORS.WHITE },
  foot: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingHorizontal: SPACERS[4],
  },
  shop: { flex: 1 },
});
