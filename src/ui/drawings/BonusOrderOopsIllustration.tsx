/*
 * Draws a startled shopkeeper reaching from behind a counter while a shopping bag with legs
 * hurries off to the right. Shared parts are placed by group transforms, and the rest is drawn
 * directly in the 340-unit space. Painting order puts the arm behind the shopkeeper, the counter
 * in front, and the bag over the tops of its legs.
 */
import { Circle, Ellipse, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PERSON } from './parts/palette';
import { Shopkeeper } from './parts/Shopkeeper';
import { ShoppingBag } from './parts/ShoppingBag';
import { Svg } from './parts/Svg';

/** A bonus order runs off: another shop was faster. */
export function BonusOrderOopsIllustration(props: SvgProps) {
  // In a transform list the rightmost step acts first. The shopkeeper is scaled and then moved, so
  // its point (80, 40) lands at (98, 104). The bag is moved and then turned 10 degrees clockwise
  // around (256, 170), and its star badge turns along because it sits in the same group. The legs
  // are outside that group, so they must be adjusted by hand if the bag moves.
  return (
    <Svg width={340} height={340} viewBox="0 0 340 340" fill="none" {...props}>
      <Path
        d="M36 176c-20-62 30-116 88-104 26-38 106-40 132 4 46 8 70 58 50 100 18 44-8 84-56 84H88c-50 0-72-42-52-84Z"
        fill={COLORS.BLUE_LIGHTER}
      />
      <Ellipse cx={252} cy={262} rx={56} ry={7} fill={COLORS.BLUE_LIGHT_80} />

      <Path d="M128 220c28 2 44-10 56-30" stroke={COLORS.YELLOW} strokeWidth={22} strokeLinecap="round" />
      <G stroke={PERSON.SKIN} strokeLinecap="round">
        <Path d="M187 182h.01" strokeWidth={23} />
        <Path d="M190 176l4-16M195 180l12-11M196 186l15-2M182 176l-6-13" strokeWidth={7} />
      </G>
      <G transform="translate(-66 22) scale(2.050)">
        <Shopkeeper mood="startled" />
      </G>
      <Rect x={16} y={246} width={156} height={18} rx={9} fill={COLORS.BLUE_LIGHT} />
      <Path d="M28 264h132v34a10 10 0 0 1-10 10H38a10 10 0 0 1-10-10v-34Z" fill={COLORS.BLUE} />
      <Path d="M52 286h84" stroke={COLORS.YELLOW} strokeWidth={6} strokeLinecap="round" />

      <Path
        d="M236 226l-10 20-13-3M272 228l14 14 12-8"
        stroke={COLORS.BLUE}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="rotate(10 256 170) translate(208 114)">
        <ShoppingBag mood="cheeky" />
        <Circle cx={88} cy={40} r={19} fill={COLORS.YELLOW} />
        <Path
          d="M86.4 29.4a1.8 1.8 0 0 1 3.2 0l2.7 5.6 6.100.9a1.8 1.8 0 0 1 1 3.1l-4.4 4.3 1 6.1a1.8 1.8 0 0 1-2.6 1.9L88 48.4l-5.4 2.9a1.8 1.8 0 0 1-2.6-1.9l1-6.1-4.4-4.3a1.8 1.8 0 0 1 1-3.1l6.1-.9 2.7-5.6Z"
          fill={COLORS.BLUE}
        />
      </G>
      <Path
        d="M196 128h-24M190 146h-14M206 110h-16"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Path
        d="M60 74l-8-14M82 62l-2-16M42 94l-15-7"
        stroke={COLORS.PINK}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
