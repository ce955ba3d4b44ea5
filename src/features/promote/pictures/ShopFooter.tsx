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

/** The shop's name and place, and the marketplace's badge, over the foot of a card's picture. */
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
  // Without `flexShrink`, a long name would squeeze the shop's icon in a browser.
  words: { flexShrink: 1, paddingTop: 5 },
});
