import { StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { OfferCard } from '@/core/api/types/offers';
import { KirovoBadge } from '@/ui/drawings/KirovoBadge';
import { ShopFrontIcon } from '@/ui/drawings/ShopFrontIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { colorNamed } from './colorNamed';
import { ShopLines } from './ShopLines';

interface Props {
  profile: Profile | null;
  colors: OfferCard['storeColorInfo'];
}

/** Says over the bottom of a card's picture which shop it comes from. */
export function ShopFooter({ profile, colors }: Props) {
  return (
    <View style={styles.footer}>
      <View style={styles.shop}>
        <ShopFrontIcon color={COLORS[colorNamed(colors?.logo, 'WHITE')]} />
        <View style={styles.words}>
          <ShopLines profile={profile} colors={colors} nameSize="MD" placeSize="SM" />
        </View>
      </View>
      <KirovoBadge />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACERS[2],
    padding: SPACERS[4],
  },
  shop: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  // Browsers let a long name push a drawing together.
  words: { flexShrink: 1, paddingTop: 5 },
});
