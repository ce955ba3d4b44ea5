/*
 * Draws three piles of coins on a shadow, then a large coin and some sparkles above them. The
 * positions of the small coins are computed once, when the module loads, and each one is drawn by
 * moving the same three shapes.
 */
import { Circle, Ellipse, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';

const COIN_HEIGHT = 12;

/**
 * Lists a pile from the bottom up, because later shapes paint over earlier ones. For x 80 and 3
 * coins, y is 134, 122 and 110.
 */
function pile(x: number, coins: number) {
  return Array.from({ length: coins }, (_, coin) => ({ x, y: 134 - coin * COIN_HEIGHT }));
}
/**
 * No two coins share both x and y, which lets the pair serve as the React key.
 */
const COINS = [...pile(36, 2), ...pile(80, 3), ...pile(124, 5)];

/** Piles of coins that grow from left to right, under a big one. */
export function CoinsIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Ellipse cx={80} cy={146} rx={72} ry={8} fill={COLORS.BLUE_LIGHT_80} />
      {COINS.map(({ x, y }) => (
        <G key={`${x} ${y}`} transform={`translate(${x} ${y})`}>
          <Path d="M-21 0v7c0 4 9.4 7.5 21 7.5S21 11 21 7V0h-42Z" fill={COIN.RIM} />
          <Ellipse rx={21} ry={7.5} fill={COIN.GOLD} />
          <Ellipse rx={14} ry={4.5} fill={COIN.FACE} />
        </G>
      ))}
      <Circle cx={60} cy={56} r={38} fill={COIN.RIM} />
      <Circle cx={60} cy={56} r={34} fill={COIN.GOLD} />
      <Circle cx={60} cy={56} r={26} fill={COIN.FACE} />
      <Path
        d="M49 43h22M49 53h22M49 43h7a9.8 9.8 0 0 1 0 19.6h-7L64 74"
        stroke={COLORS.BLUE}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M122 34v14M115 41h14M14 22h.01M106 14h.01M144 62h.01"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
