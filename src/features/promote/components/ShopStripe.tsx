import { StyleSheet, View } from 'react-native';
import type { OfferCard } from '@/core/api/types/offers';
import { useMain } from '@/core/state/hooks';
import { ShopFrontIcon } from '@/ui/drawings/ShopFrontIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { colorNamed } from '../pictures/colorNamed';
import { ShopLines } from '../pictures/ShopLines';

/** The shop's name and place over the foot of a card's picture, in the card's own colours. */
export function ShopStripe({ colors }: { colors: OfferCard['storeColorInfo'] }) {
  const profile = useMain((main) => main.profile);
  if (!profile) return null;
  return (
    <View style={styles.stripe}>
      <ShopFrontIcon width={20} height={20} color={COLORS[colorNamed(colors?.logo, 'WHITE')]} />
      <View style={styles.texts}>
        <ShopLines profile={profile} colors={colors} nameSize="SM" placeSize="XS" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stripe: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    minHeight: 32,
    paddingHorizontal: SPACERS[2],
    paddingBottom: SPACERS[1],
  },
  texts: { flexShrink: 1 },
});
