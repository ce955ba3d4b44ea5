import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { Coupon } from '@/core/api/types/offers';
import { CouponPosterCard } from '@/ui/share/CouponPosterCard';
import { HiddenCard } from '@/ui/share/HiddenCard';

interface Order {
  coupon: Coupon;
  deliver: (picture: string | null) => void;
}

/**
 * Makes the poster of a coupon, as a picture. It is drawn only for as long as that takes: `studio` has to
 * stand somewhere on the page.
 */
export function useCouponPoster() {
  const { width } = useWindowDimensions();
  const [order, setOrder] = useState<Order | null>(null);

  /** The picture's address on the phone, null when it can't be had. One at a time. */
  async function capture(coupon: Coupon): Promise<string | null> {
    const picture = await new Promise<string | null>((deliver) => setOrder({ coupon, deliver }));
    setOrder(null);
    return picture;
  }

  const studio = order && (
    <HiddenCard onDone={order.deliver}>
      <View style={{ width }}>
        <CouponPosterCard coupon={order.coupon} />
      </View>
    </HiddenCard>
  );

  return { capture, studio };
}
