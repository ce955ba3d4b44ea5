import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Coupon, Profile } from '@/core/state/types';
import { AppText } from '@/ui/AppText';
import { CouponFooter } from '@/ui/drawings/CouponFooter';
import { KirovoLogo } from '@/ui/drawings/KirovoLogo';
import { COLORS, SPACERS } from '@/ui/theme';
import { shareCardStyles } from './shareCardStyles';
import type { Watch } from './watch';

interface Props {
  profile: Profile | null;
  coupon: Coupon;
  watch?: Watch;
}

/** A coupon of the marketplace as a square picture for the shop's customers. */
export function CouponShareCard({ profile, coupon, watch }: Props) {
  const card = shareCardStyles(useWindowDimensions().width);
  const { window, isCompact } = card;
  const { bannerImage, couponCode, description, discountType, discountValue } = coupon;
  const unit = { before: discountType === 'amount' && '₹', after: discountType === 'percentage' && '%' };

  return (
    <View style={[card.shareCard, card.square]}>
      <View style={styles.top}>
        {bannerImage && (
          <Image
            source={bannerImage}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
            {...watch?.(bannerImage)}
          />
        )}
        <View
          style={[
            styles.band,
            { left: 0.12 * window, top: -0.22 * window, width: 0.75 * window, height: 1.4 * window },
          ]}
        >
          <View style={[styles.coupon, { top: 0.22 * window }]}>
            <View style={[styles.discount, { marginTop: isCompact ? 16 : 24 }]}>
              <AppText size={isCompact ? 'BIG' : 'XBIG'} weight="BLACK" color="WHITE">
                {unit.before}
                {discountValue}
                {unit.after}
              </AppText>
              <AppText size={isCompact ? 'XXXL' : 'XXXXL'} color="WHITE">
                {' OFF'}
              </AppText>
            </View>
            <View
              style={[
                styles.stripe,
                {
                  height: isCompact ? 48 : 56,
                  marginBottom: isCompact ? 20 : 24,
                  marginHorizontal: -0.1 * window,
                  paddingHorizontal: 0.1 * window,
                },
              ]}
            >
              <AppText
                size={isCompact ? 'SM' : 'MD'}
                weight="BLACK"
                align="center"
                numberOfLines={2}
                style={styles.narrow}
              >
                {profile?.displayName}
              </AppText>
            </View>
            <View style={[styles.code, { marginBottom: isCompact ? 12 : 16 }]}>
              <AppText size={isCompact ? 'LG' : 'XXL'} weight="BLACK" color="WHITE" numberOfLines={1}>
                {couponCode?.toUpperCase()}
              </AppText>
            </View>
            <AppText
              size={isCompact ? 'XS' : 'SM'}
              color="WHITE"
              align="center"
              numberOfLines={2}
              style={styles.narrow}
            >
              {description}
            </AppText>
          </View>
        </View>
      </View>
      <View style={styles.footer}>
        <CouponFooter {...card.footer} />
        <KirovoLogo {...card.logo} secondColor={COLORS.PINK} style={styles.logo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.PINK_LIGHT },
  band: {
    position: 'absolute',
    overflow: 'hidden',
    backgroundColor: COLORS.BLACK_80,
    transform: [{ rotate: '-8deg' }],
  },
  coupon: { width: '100%', alignItems: 'center', transform: [{ rotate: '8deg' }] },
  discount: { flexDirection: 'row', alignItems: 'baseline', marginBottom: SPACERS[4] },
  stripe: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.YELLOW,
  },
  narrow: { maxWidth: 200 },
  code: {
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderWidth: 1,
    borderRadius: 2,
    borderColor: COLORS.WHITE,
  },
  footer: { backgroundColor: COLORS.PINK },
  logo: { position: 'absolute', top: SPACERS[3], left: SPACERS[4] },
});
