import { StyleSheet, View } from 'react-native';
import type { Coupon } from '@/core/api/types/offers';
import { demoVideos } from '@/core/constants/demoVideos';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { CouponOffersPicture } from '@/ui/drawings/CouponOffersPicture';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CouponCode } from '../coupons/CouponCode';
import { sharedCouponFields, useCouponShare } from '../coupons/useCouponShare';
import { CardRow } from './CardRow';
import { OfferSection } from './OfferSection';

const UTM = 'utm_source=B2B_App&utm_medium=homepage&utm_campaign=kv_offers&key-store-is-on=true';

/** The coupons that the marketplace pays for, on the shop's home. */
export function HomeFundedCouponsSection() {
  const text = useText();
  const coupons = useMain((main) => main.coupons);
  const { share, shareOnWhatsApp, sheet } = useCouponShare(UTM);
  if (!coupons) return null;

  function sharePoster(coupon: Coupon) {
    reportShare(coupon, screenNames.MY_SHOP);
    share(coupon);
  }

  function sendOnWhatsApp(coupon: Coupon) {
    reportShare(coupon, 'Home Tab');
    shareOnWhatsApp(coupon);
  }

  const reportHelpVideo = () =>
    trackTap({
      button: buttonNames.HELP_VIDEO,
      screen: screenNames.MY_SHOP,
      type: 'Kirovo Offers Help Video',
    });

  return (
    <OfferSection
      title={text('KIROVO_OFFERS')}
      subtitle={`${coupons.count} ${text('KIROVO_OFFERS')}`}
      helpVideo={{
        videoIds: demoVideos.home.kirovoOffers,
        Picture: CouponOffersPicture,
        onPress: reportHelpVideo,
      }}
      offerType="coupon"
      seeAllButton={buttonNames.KV_OFFER_LIST}
    >
      <CardRow
        cards={coupons.results}
        idOf={(coupon) => coupon.couponId}
        renderCard={(coupon) => <CouponCardContent {...coupon} />}
        onShare={sharePoster}
        onShareOnWhatsApp={sendOnWhatsApp}
      />
      {sheet}
    </OfferSection>
  );
}

function CouponCardContent({ couponCode, campaignName, description }: Coupon) {
  return (
    <View style={styles.card}>
      <CouponCode code={couponCode} />
      <AppText weight="BLACK" numberOfLines={1}>
        {campaignName}
      </AppText>
      <AppText size="SM" numberOfLines={2}>
        {description}
      </AppText>
    </View>
  );
}

function reportShare(coupon: Coupon, page: string) {
  const shared = sharedCouponFields(coupon);
  weLogEvent({
    BUTTON: marketingEvents.KV_Kirovo_Offers,
    Page: page,
    'Offer Name': 'KV Funded Offer',
    ...shared,
  });
  logButtonClick({ button: buttonNames.SHARE_ON_SOCIAL_MEDIA, screen: screenNames.MY_SHOP, ...shared });
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: SPACERS[1], padding: SPACERS[4] },
});
