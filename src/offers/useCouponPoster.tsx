import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Coupon } from '@/core/state/types';
import { captureView } from '@/platform/capture';
import { CouponPosterCard } from '@/ui/share/CouponPosterCard';

interface Order {
  coupon: Coupon;
  deliver: (picture: string | null) => void;
}

/**
 * Makes the poster of a coupon, as a picture. It is drawn only for as long as that takes: `studio` has to
 * stand somewhere on the page.
 */
export function useCouponPoster() {
  const [order, setOrder] = useState<Order | null>(null);

  /** The picture's address on the phone, null when it can't be had. */
  const capture = (coupon: Coupon) =>
    new Promise<string | null>((resolve) =>
      setOrder({
        coupon,
        deliver: (picture) => {
          setOrder(null);
          resolve(picture);
        },
      }),
    );

  return { capture, studio: order && <Studio {...order} /> };
}

function Studio({ coupon, deliver }: Order) {
  const poster = useRef<View>(null);
  const { width } = useWindowDimensions();

  return (
    <View style={styles.outOfSight} aria-hidden importantForAccessibility="no-hide-descendants">
      <View
        ref={poster}
        collapsable={false}
        style={{ width }}
        onLayout={async () => deliver(await captureView(poster))}
      >
        <CouponPosterCard coupon={coupon} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outOfSight: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
});
