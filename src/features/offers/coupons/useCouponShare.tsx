import { View } from 'react-native';
import type { Coupon } from '@/core/api/types/offers';
import { useMain } from '@/core/state/hooks';
import { CouponPosterCard } from '@/ui/share/CouponPosterCard';
import { couponPreviewDesc, coupon as couponText } from '@/ui/share/shareTemplates';
import { useCardStudio } from '@/ui/share/useCardStudio';
import { usePosterWidth } from '@/ui/share/usePosterWidth';
import { useShare } from '@/ui/share/useShare';

/** What the events of a share tell about its coupon. */
export const sharedCouponFields = ({ couponCode, description, validTill }: Coupon) => ({
  couponCode,
  couponDescription: description,
  couponValidTill: validTill,
  shareType: 'Sharing KV Funded Offer',
});

/** Shares a coupon with a poster that is drawn anew each time. `utm` tells from where. */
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

  const textsOf = (coupon: Coupon) => ({
    message: couponText(coupon, store, utm).message,
    preview: couponPreviewDesc(coupon, store, utm).message,
  });

  return {
    share: (coupon: Coupon) => void share({ ...textsOf(coupon), card: posterOf(coupon) }),
    /** Here the text goes alone when the poster can't be had. */
    shareOnWhatsApp: (coupon: Coupon) =>
      void shareOnWhatsApp(async () => ({ ...textsOf(coupon), picture: await capture(posterOf(coupon)) })),
    isPreparing,
    sheet: (
      <>
        {studio}
        {sheet}
      </>
    ),
  };
}
