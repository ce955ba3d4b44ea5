/*
 * Draws a smiling shopping bag with a star medal, a tilted clock and a few loose coins. The coins
 * come from a small table and the other shapes are written out in place. The medal's ribbon is
 * painted before its disc, so the upper ends of the ribbon are tucked behind it.
 */
import { Circle, Ellipse, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { ShoppingBag } from './parts/ShoppingBag';
import { Svg } from './parts/Svg';

/**
 * Centre and radius of each loose coin. The x value also serves as the React key, so it must
 * differ between entries; r would not do, because 12 occurs twice.
 */
const COINS = [
  { x: 262, y: 96, r: 17 },
  { x: 294, y: 148, r: 12 },
  { x: 216, y: 58, r: 12 },
];

/** A bonus order has come in and waits for the fastest shop. */
export function BonusOrderWaitingIllustration(props: SvgProps) {
  // The clock's wedge runs from twelve to four, a third of the dial, and its edges follow the two
  // hands, so hands and wedge must change together. Each coin is three stacked discs sized from r:
  // 17 gives 17, 14.62 and 9.86, which keeps the rings in proportion at any size.
  return (
    <Svg width={340} height={340} viewBox="0 0 340 340" fill="none" {...props}>
      <Path
        d="M36 176c-20-62 30-116 88-104 26-38 106-40 132 4 46 8 70 58 50 100 18 44-8 84-56 84H88c-50 0-72-42-52-84Z"
        fill={COLORS.BLUE_LIGHTER}
      />
      <Ellipse cx={170} cy={291} rx={112} ry={10} fill={COLORS.BLUE_LIGHT_80} />
      <G transform="translate(84 94) scale(1.720)">
        <ShoppingBag mood="happy" />
      </G>

      <Path d="M236 214l-10 44 21-13 13 21 10-42" fill={COLORS.PINK} />
      <Circle cx={250} cy={198} r={34} fill={COIN.RIM} />
      <Circle cx={250} cy={198} r={30.5} fill={COLORS.YELLOW} />
      <Path
        d="M246.9 179.4a3.5 3.5 0 0 1 6.2 0l4.7 9.7 10.7 1.5a3.5 3.5 0 0 1 1.9 5.9l-7.7 7.5 1.8 10.6a3.5 3.5 0 0 1-5 3.7L250 213.2l-9.5 5.1a3.5 3.5 0 0 1-5-3.7l1.8-10.6-7.7-7.5a3.5 3.5 0 0 1 1.9-5.9l10.7-1.5 4.7-9.7Z"
        fill={COLORS.BLUE}
      />

      <G transform="rotate(-12 76 118)">
        <Path d="M76 78v-8M68 66h16M102 90l6-6" stroke={COLORS.BLUE} strokeWidth={7} strokeLinecap="round" />
        <Circle cx={76} cy={116} r={37} fill={COLORS.BLUE} />
        <Circle cx={76} cy={116} r={28} fill={COLORS.WHITE} />
        <Path d="M76 116V88a28 28 0 0 1 24.2 42L76 116Z" fill={COLORS.PINK_LIGHT} />
        <Path
          d="M76 98v18l12 7"
          stroke={COLORS.BLUE}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>

      {COINS.map(({ x, y, r }) => (
        <G key={x}>
          <Circle cx={x} cy={y} r={r} fill={COIN.RIM} />
          <Circle cx={x} cy={y} r={r * 0.86} fill={COIN.GOLD} />
          <Circle cx={x} cy={y} r={r * 0.58} fill={COIN.FACE} />
        </G>
      ))}
      <Path
        d="M150 44l5 12M286 60l9-9M40 196l-13 4M52 230l-10 8M308 196l12 4"
        stroke={COLORS.PINK}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
