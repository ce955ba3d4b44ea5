import { StyleSheet, View } from 'react-native';
import type { Coupon } from '@/core/api/types/offers';
import { formatDate } from '@/core/helpers/dateTexts';
import { useMain } from '@/core/state/hooks';
import { AppText } from '../AppText';
import { BubbleBackground } from '../drawings/BubbleBackground';
import { CouponIllustration } from '../drawings/CouponIllustration';
import { KirovoLogo } from '../drawings/KirovoLogo';
import { KirovoWordmark } from '../drawings/KirovoWordmark';
import { ShopIcon } from '../drawings/ShopIcon';
import { WhiteBottomBackground } from '../drawings/WhiteBottomBackground';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';

const NO_BREAK_SPACE = '\u00a0';

interface Props {
  coupon: Pick<
    Coupon,
    'couponCode' | 'discountType' | 'discountValue' | 'maxDiscount' | 'minSpendAmount' | 'validTill'
  >;
}

/** The maximum amount limits a percentage, and only large orders reach it. A flat discount may have none, or 0. */
const discountOf = ({ discountType, discountValue, maxDiscount }: Props['coupon']) =>
  discountType === 'percentage' ? `${discountValue ?? ''}%` : `₹${discountValue || maxDiscount || ''}`;

/** A coupon as a poster for customers. Rendered off screen and captured to share it. */
export function CouponPosterCard({ coupon }: Props) {
  const text = useText();
  const shopName = useMain((main) => main.profile?.displayName);
  const { couponCode, minSpendAmount, validTill } = coupon;
  const lastDay = new Date(validTill ?? Number.NaN);

  return (
    <View style={styles.poster}>
      <View>
        <View style={styles.bubbles}>
          <BubbleBackground width="100%" height="100%" />
        </View>
        <View style={styles.top}>
          <View style={styles.offer}>
            <AppText size="MD" weight="BOLD" color="WHITE">
              {text('USE_CODE_TO_GET').toUpperCase()}
            </AppText>
            <AppText size="XBIG" weight="BLACK" color="WHITE">
              {`${discountOf(coupon)} OFF`}
            </AppText>
            <AppText weight="BOLD" color="WHITE" style={styles.purpose}>
              {text('ON_OUR_SHOPPING').toUpperCase()}
            </AppText>
            <View style={styles.code}>
              <AppText weight="BOLD" align="center">
                {couponCode}
              </AppText>
            </View>
          </View>
          <View style={styles.corner}>
            <KirovoLogo width={60} height={40} secondColor={COLORS.GREEN_DARK} />
          </View>
        </View>
      </View>
      <View style={styles.middle}>
        <View style={styles.start}>
          <AppText weight="BOLD" color="WHITE" align="center">
            {text('START_SHOPPING').toUpperCase()}
          </AppText>
        </View>
        {/* The margins are on this view, because margins of the drawing would shift it in the captured picture. */}
        <View style={styles.illustration}>
          <CouponIllustration />
        </View>
      </View>
      <View style={styles.terms}>
        {!Number.isNaN(lastDay.getTime()) && (
          <AppText size="MD" color="GREY">
            {`${text('VALID_UPTO')} :${NO_BREAK_SPACE}${formatDate(lastDay)}.`}
          </AppText>
        )}
        <AppText size="MD" color="GREY">
          {`${text('OFFER_VALID_ON_MIN')}${NO_BREAK_SPACE}₹${minSpendAmount ?? 0}.`}
        </AppText>
      </View>
      <View>
        <View style={styles.footBackground}>
          <WhiteBottomBackground width="100%" />
        </View>
        <View style={styles.foot}>
          <ShopIcon width={42} height={42} color={COLORS.PINK} />
          <View style={styles.shop}>
            <AppText size="SM" color="PINK">
              {text('SHOP_NOW_AT')}
            </AppText>
            <AppText size="MD" weight="BOLD" color="PINK" numberOfLines={1}>
              {shopName}
            </AppText>
          </View>
          <KirovoWordmark width={90} height={36} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  poster: { width: '100%', backgroundColor: COLORS.WHITE },
  bubbles: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    overflow: 'hidden',
    paddingLeft: '50%',
    backgroundColor: COLORS.GREEN_DARK,
  },
  top: { flexDirection: 'row' },
  offer: { flex: 1, paddingTop: SPACERS[8], paddingLeft: SPACERS[8] },
  purpose: { maxWidth: '75%', marginBottom: SPACERS[2] },
  code: {
    justifyContent: 'center',
    width: 164,
    // Customers have to type the code, so a long one wraps instead of being cut off.
    minHeight: 42,
    marginTop: SPACERS[2],
    paddingHorizontal: SPACERS[2],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.BLACK,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
  corner: { marginLeft: -SPACERS[4], paddingVertical: SPACERS[4], paddingRight: SPACERS[4] },
  middle: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
  start: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 164,
    height: 42,
    marginLeft: SPACERS[8],
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.GREEN_DARK,
  },
  illustration: { marginTop: -100, marginLeft: -20 },
  terms: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[2], backgroundColor: COLORS.WHITE },
  footBackground: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SPACERS[6],
    paddingHorizontal: SPACERS[4],
  },
  shop: { flex: 1, paddingHorizontal: SPACERS[4] },
});
