import { StyleSheet, View } from 'react-native';
import type { Motion } from '@/platform/motion';
import { Circle } from '@/platform/svg';
import { MovingPart } from '@/ui/drawings/parts/MovingPart';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { ComboIcon } from './ComboIcon';
import { GiftIcon } from './GiftIcon';
import { Sparkle } from './Sparkle';

export const ROUND_MS = 2000;

const twinkle: Motion = {
  opacity: [
    [0, 1],
    [0.5, 0.2],
    [1, 1],
  ],
};
const hop: Motion = {
  translateY: [
    [0, 0],
    [0.15, -6],
    [0.3, 0],
  ],
  rotate: [
    [0.3, 0],
    [0.4, -6],
    [0.5, 6],
    [0.6, 0],
  ],
};

/** A present, or the two products of a combo, hopping between sparkles. */
export function OwnOfferAnimation({ isCombo }: { isCombo: boolean }) {
  const Offer = isCombo ? ComboIcon : GiftIcon;
  return (
    <View style={styles.box}>
      <Svg width={120} height={120} viewBox="0 0 120 120">
        <Circle cx={60} cy={60} r={48} fill={COLORS.WHITE} />
      </Svg>
      <MovingPart motion={twinkle} durationMs={ROUND_MS}>
        <Svg width={120} height={120} viewBox="0 0 120 120">
          <Sparkle at={[104, 20]} size={10} fill={COLORS.PINK} />
          <Sparkle at={[12, 94]} size={8} fill={COLORS.BLUE} />
        </Svg>
      </MovingPart>
      <MovingPart motion={hop} durationMs={ROUND_MS} style={styles.offer}>
        <Offer width={96} height={96} />
      </MovingPart>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 120, height: 120 },
  offer: { position: 'absolute', top: 12, left: 12 },
});
