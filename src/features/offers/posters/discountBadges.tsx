import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/api/types/offers';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DiscountBadgeIcon } from '../drawings/DiscountBadgeIcon';
import { DiscountRosette } from '../drawings/DiscountRosette';
import { useOfferStyles } from '../useOfferStyles';
import { PosterText, Price } from './posterParts';

/** Shows the discount that the retailer types. Its capture becomes the offer's share picture. */
export function DiscountBadge({ discountAmount }: { discountAmount: Amount }) {
  const { discountTile } = useOfferStyles();
  return (
    <View style={discountTile}>
      <DiscountRosette />
      <View style={styles.over}>
        <View style={styles.disc}>
          <Price
            amount={discountAmount}
            size="XXXL"
            weight="BLACK_ITALIC"
            color="PINK"
            room={74}
            style={styles.line}
          />
          <PosterText size="XXXL" weight="BLACK_ITALIC" color="PINK" style={styles.line}>
            OFF
          </PosterText>
        </View>
      </View>
    </View>
  );
}

/** The badge of a recommended discount, which becomes the offer's share picture too. */
export function RecommendedDiscountBadge({ discountAmount }: { discountAmount: Amount }) {
  const text = useText();
  const off = text('OFF').toUpperCase();
  // The text is longer and taller in the Indian scripts.
  const isLatin = /^[A-Z]+$/.test(off);
  return (
    <View style={styles.square}>
      <DiscountBadgeIcon width={130} height={130} />
      <View style={styles.over}>
        <Price amount={discountAmount} size="XXXL" weight="BLACK_ITALIC" room={96} style={styles.line} />
        <PosterText size={isLatin ? 'XXXL' : 'REG'} weight="BLACK_ITALIC" style={styles.line}>
          {off}
        </PosterText>
      </View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  square: { ...centred, width: 132, height: 132, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  over: { ...StyleSheet.absoluteFill, ...centred },
  disc: { ...centred, width: 88, height: 88, borderRadius: 44, backgroundColor: COLORS.WHITE },
  line: { lineHeight: 28 },
});
