/*
 * Paints the scene from back to front: ground and rays, stars and crown, the shop with its awning,
 * then the bag, the pile of coins and a rising arrow. The stars and the coins are made from short
 * lists of positions; the rest is placed by hand in a box of 328 by 300.
 */
import { Circle, Ellipse, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { ShoppingBag } from './parts/ShoppingBag';
import { Svg } from './parts/Svg';

/**
 * Drawn around its own origin, so that scaling leaves the centre where translate puts it.
 */
const STAR =
  'M-1.500-9.100a1.700 1.700 0 0 1 3 0l2.500 5 5.500.8a1.700 1.700 0 0 1 .9 2.900L6.400 3.500l1 5.500a1.700 1.700 0 0 1-2.500 1.800L0 8.200l-4.900 2.600A1.700 1.700 0 0 1-7.400 9l1-5.500-4-3.900a1.700 1.700 0 0 1 .9-2.900l5.500-.8 2.500-5Z';
/**
 * Distances from the middle at x 164. They serve as React keys too, so no value may occur twice.
 */
const STARS = [-56, -28, 0, 28, 56];

/**
 * What a premium store has: a crown, five stars, orders that come by themselves and coins. It covers its box,
 * so on a small phone its sides are cut off.
 */
export function PremiumStoreIllustration({ width = 328, height = 300, ...rest }: SvgProps) {
  // With slice the larger scale wins: at 280 by 300 it stays 1 and 24 units go on both sides. The
  // ground reaches 200 past the box on its four sides, so it still fills the margins if the caller
  // asks for another fit. The stars form an arch, as y grows by a sixth of the distance: 30 in the
  // middle, about 39.3 at 56. The coins run from the lowest, 262, to the highest, 214, so that the
  // upper ones overlap those below.
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 328 300"
      preserveAspectRatio="xMidYMid slice"
      fill="none"
      {...rest}
    >
      <Rect x={-200} y={-200} width={728} height={700} fill="#fff4d6" />
      <Path
        d="M164 150 96-200h136L164 150ZM164 150-80-120l-90 130L164 150ZM164 150 408-120l90 130L164 150ZM164 150-200 190v160L164 150ZM164 150 528 190v160L164 150Z"
        fill={COLORS.YELLOW}
        fillOpacity={0.22}
      />
      <Ellipse cx={164} cy={270} rx={150} ry={13} fill={COIN.GOLD} fillOpacity={0.45} />

      {STARS.map((x) => (
        <Path
          key={x}
          d={STAR}
          transform={`translate(${164 + x} ${30 + Math.abs(x) / 6}) scale(1.15)`}
          fill={COIN.GOLD}
        />
      ))}
      <Path
        d="M139 61.5c-2.5-2-6 .2-5.2 3.3l6 22.7c.4 1.5 1.7 2.5 3.2 2.5h42c1.5 0 2.8-1 3.2-2.5l6-22.7c.8-3.1-2.7-5.3-5.2-3.3L177 70.6l-10-14.7a3.6 3.6 0 0 0-6 0l-10 14.7-12-9.1Z"
        fill={COLORS.PINK}
      />

      <Path d="M96 150h136v112a8 8 0 0 1-8 8H104a8 8 0 0 1-8-8V150Z" fill={COLORS.WHITE} />
      <Rect x={108} y={176} width={58} height={50} rx={6} fill={COLORS.BLUE_LIGHT_80} />
      <Path
        d="M118 212v-18h10v18M134 212v-24h8v24M149 212v-14h9v14"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={3}
      />
      <Path d="M108 214h58" stroke={COLORS.BLUE_LIGHT} strokeWidth={4} />
      <Path d="M180 270v-86a8 8 0 0 1 8-8h24a8 8 0 0 1 8 8v86h-40Z" fill={COLORS.BLUE} />
      <Circle cx={188} cy={226} r={3} fill={COLORS.YELLOW} />
      <Path d="M108 240h58" stroke={COLORS.GREY_LIGHT} strokeWidth={5} strokeLinecap="round" />
      <Path
        d="M106 96h116a9 9 0 0 1 8.5 6l16 46a16.5 15 0 0 1-33 2 16.5 15 0 0 1-33 0 16.5 15 0 0 1-33 0 16.5 15 0 0 1-33 0 16.5 15 0 0 1-33-2l16-46a9 9 0 0 1 8.5-6Z"
        fill={COLORS.BLUE}
      />
      <Path d="M132 108h64" stroke={COLORS.YELLOW} strokeWidth={7} strokeLinecap="round" />

      <G transform="translate(40 196) scale(.660)">
        <ShoppingBag mood="happy" color={COLORS.BLUE_DARK} />
      </G>
      {[262, 250, 238, 226, 214].map((y) => (
        <G key={y} transform={`translate(264 ${y})`}>
          <Path d="M-24 0v7c0 4.5 10.7 8 24 8S24 11.5 24 7V0h-48Z" fill={COIN.RIM} />
          <Ellipse rx={24} ry={8} fill={COIN.GOLD} />
          <Ellipse rx={16} ry={4.8} fill={COIN.FACE} />
        </G>
      ))}
      <Path
        d="M264 190v-38M250 165l14-14 14 14"
        stroke={COLORS.GREEN_DARK}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
