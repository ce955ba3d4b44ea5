import { View } from 'react-native';
import type { Coupon } from '@/core/api/types/offers';
import { useMain } from '@/core/state/hooks';
import { CouponPosterCard } from '@/ui/share/CouponPosterCard';
import { couponPreviewDesc, coupon as couponText } from '@/ui/share/shareTemplates';
import { couponEnd } from '@/ui/share/tellSaleEnd';
import { useCardStudio } from '@/ui/share/useCardStudio';
import { usePosterWidth } from '@/ui/share/usePosterWidth';
import { useShare } from '@/ui/share/useShare';

/** The fields of a coupon in the tracking events of its shares. */
export const sharedCouponFields = ({ couponCode, description, validTill }: Coupon) => ({
  couponCode,
  couponDescription: description,
  couponValidTill: validTill,
  shareType: 'Sharing KV Funded Offer',
});

/** Shares a coupon with a poster that is drawn for each share. `utm` tells in the shop's link where it was shared. */
export function useCouponShare(utm: string) {
  const store = useMain((main) => main.profile) ?? {};
  const width = usePosterWidth();
  const { capture, studio } = useCardStudio();
  const { share, shareOnWhatsApp, isPreparing, sheet } = useShare();

  const posterOf = (coupon: Coupon) => (
    <View style={{ width }}>
      <CouponPosterCard coupon={coupon} />
    </View>
  );

  const contentOf = (coupon: Coupon) => ({
    message: couponText(coupon, store, utm).message,
    preview: couponPreviewDesc(coupon, store, utm).message,
    saleEnd: couponEnd(coupon),
  });

  return {
    share: (coupon: Coupon) => void share({ ...contentOf(coupon), card: posterOf(coupon) }, coupon.couponId),
    /** Sends the text without a poster if the poster can't be drawn. */
    shareOnWhatsApp: (coupon: Coupon) =>
      void shareOnWhatsApp(
        async () => ({ ...contentOf(coupon), picture: await capture(posterOf(coupon)) }),
        coupon.couponId,
      ),
    isPreparing,
    sheet: (
      <>
        {studio}
        {sheet}
      </>
    ),
  };
}
