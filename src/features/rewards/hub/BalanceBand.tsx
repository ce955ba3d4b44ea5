import { StyleSheet, View } from 'react-native';
import type { Motion } from '@/platform/motion';
import { Circle, Path } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { CoinIcon } from '@/ui/drawings/CoinIcon';
import { CoinsIcon } from '@/ui/drawings/CoinsIcon';
import { MovingPart } from '@/ui/drawings/parts/MovingPart';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS, SPACERS } from '@/ui/theme';

const MANY_COINS = 10;
/** How far the first section covers the band, in px. */
export const BAND_OVERLAP = 40;

const star = (x: number, y: number, size: number) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`;
const twinkle = (from: number, to: number): Motion => ({
  opacity: [
    [0, from],
    [0.5, to],
    [1, from],
  ],
});

/** Two groups of stars that twinkle alternately. */
const SPARKLES = [
  {
    motion: twinkle(1, 0.15),
    color: COLORS.YELLOW,
    d: star(222, 28, 12) + star(120, 16, 6) + star(186, 92, 7),
  },
  {
    motion: twinkle(0.15, 1),
    color: COLORS.BLUE_LIGHT_80,
    d: star(170, 20, 7) + star(238, 78, 8) + star(70, 14, 4) + star(132, 96, 5),
  },
];

/** The blue band at the top of the page, with the shop's balance. */
export function BalanceBand({ balance }: { balance: number }) {
  return (
    <View style={styles.band}>
      <View style={styles.sparkles}>
        {SPARKLES.map(({ motion, color, d }) => (
          <MovingPart key={color} motion={motion} durationMs={2400}>
            <Svg width={250} height={200} viewBox="0 0 250 200">
              <Path d={d} fill={color} />
            </Svg>
          </MovingPart>
        ))}
      </View>
      <View>
        <Svg width={74} height={74} viewBox="0 0 74 74">
          <Circle cx={37} cy={37} r={37} fill={COLORS.BLUE_LIGHT_50} />
          <Circle cx={37} cy={37} r={29} fill={COLORS.YELLOW_LIGHTER} />
        </Svg>
        <View style={styles.coin}>
          {balance > MANY_COINS ? <CoinsIcon width={40} height={40} /> : <CoinIcon width={32} height={32} />}
        </View>
      </View>
      <AppText size="XXXL" weight="BLACK" color="WHITE">
        {balance} <AppText color="WHITE">Coins</AppText>
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    height: 150,
    overflow: 'hidden',
    paddingHorizontal: SPACERS[4],
    paddingBottom: BAND_OVERLAP,
    backgroundColor: COLORS.BLUE,
  },
  sparkles: { position: 'absolute', top: 0, right: SPACERS[4], width: 250, height: 200 },
  coin: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
