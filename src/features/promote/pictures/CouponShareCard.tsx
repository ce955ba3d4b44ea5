import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { Coupon } from '@/core/api/types/offers';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CouponFooter } from '@/ui/drawings/CouponFooter';
import { KirovoLogo } from '@/ui/drawings/KirovoLogo';
import { COLORS, SPACERS } from '@/ui/theme';
import { CouponBand } from './CouponBand';
import { fittingSize } from './fittingText';
import { shareCardStyles } from './shareCardStyles';

/** The width inside the frame of the coupon code. */
const CODE_WIDTH = 206;

const WIDE = {
  value: 'XBIG',
  off: 'XXXXL',
  name: 'MD',
  code: 'XXL',
  description: 'SM',
  stripe: { top: 116, height: 56 },
  gaps: { top: 24, underStripe: 24, underCode: 16 },
} as const;

const COMPACT = {
  value: 'BIG',
  off: 'XXXL',
  name: 'SM',
  code: 'LG',
  description: 'XS',
  stripe: { top: 95, height: 48 },
  gaps: { top: 16, underStripe: 16, underCode: 12 },
} as const;

const TIGHT = {
  ...COMPACT,
  stripe: { top: 79, height: 44 },
  gaps: { top: 8, underStripe: 8, underCode: 8 },
} as const;

/** The largest sizes at which a description of two lines fits in every script. */
function sizesFor(innerWidth: number) {
  if (innerWidth >= 396) return WIDE;
  return innerWidth >= 326 ? COMPACT : TIGHT;
}

interface Props {
  profile: Profile | null;
  coupon: Coupon;
}

/** A coupon of the marketplace as a square picture to share. */
export function CouponShareCard({ profile, coupon }: Props) {
  const { window, innerWidth, shareCard, square, footer, logo } = shareCardStyles(
    useWindowDimensions().width,
  );
  const { value, off, name, code, description, stripe, gaps } = sizesFor(innerWidth);
  const { bannerImage, discountType, discountValue } = coupon;
  const codeSize = fittingSize(coupon.couponCode, CODE_WIDTH, [code, 'REG', 'MD', 'SM']);

  return (
    <View style={[shareCard, square, styles.card]}>
      <View style={styles.top}>
        {bannerImage && <AppImage source={bannerImage} label="" style={StyleSheet.absoluteFill} />}
        <CouponBand window={window} stripe={stripe} />
        <View style={[styles.coupon, { width: 0.95 * window }]}>
          <View style={[styles.discount, { paddingTop: gaps.top, height: stripe.top }]}>
            <AppText size={value} weight="BLACK" color="WHITE">
              {discountType === 'amount' && '₹'}
              {discountValue}
              {discountType === 'percentage' && '%'}
            </AppText>
            <AppText size={off} color="WHITE">
              {' OFF'}
            </AppText>
          </View>
          <View style={[styles.shop, { height: stripe.height, marginBottom: gaps.underStripe }]}>
            <AppText size={name} weight="BLACK" align="center" numberOfLines={2} style={styles.narrow}>
              {profile?.displayName}
            </AppText>
          </View>
          <View style={[styles.code, { marginBottom: gaps.underCode }]}>
            {/* Never shortened: customers type the code as it is shown here. */}
            <AppText size={codeSize} weight="BLACK" color="WHITE">
              {coupon.couponCode?.toUpperCase()}
            </AppText>
          </View>
          <AppText size={description} color="WHITE" align="center" numberOfLines={2} style={styles.narrow}>
            {coupon.description}
          </AppText>
        </View>
      </View>
      <View>
        <CouponFooter {...footer} />
        <View style={styles.logo}>
          <KirovoLogo {...logo} secondColor={COLORS.PINK} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The footer's height may be a fraction of a pixel: a white ground would show as a line below it.
  card: { backgroundColor: COLORS.PINK },
  top: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.PINK_LIGHT },
  coupon: { alignItems: 'center' },
  discount: { flexDirection: 'row', alignItems: 'baseline' },
  shop: { justifyContent: 'center' },
  narrow: { maxWidth: 200 },
  code: {
    maxWidth: CODE_WIDTH + 2 * SPACERS[4] + 2,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderWidth: 1,
    borderRadius: 2,
    borderColor: COLORS.WHITE,
  },
  logo: { position: 'absolute', top: SPACERS[3], left: SPACERS[4] },
});
