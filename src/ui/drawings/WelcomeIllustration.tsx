import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PERSON } from './parts/palette';
import { Shopkeeper } from './parts/Shopkeeper';
import { Svg } from './parts/Svg';

/** A shopkeeper waves from a shop inside a phone. */
export function WelcomeIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Rect x={35} y={4} width={90} height={152} rx={15} fill={COLORS.BLUE} />
      <Rect x={42} y={14} width={76} height={128} rx={6} fill={COLORS.BLUE_LIGHT_80} />
      <Path d="M72 149h16" stroke={COLORS.BLUE_LIGHT} strokeWidth={4} strokeLinecap="round" />
      <Path d="M50 60h14M98 60h12" stroke={COLORS.BLUE_LIGHT} strokeWidth={3} strokeLinecap="round" />

      <G transform="translate(0.5 18)">
        <Path d="M61 103c-12-3-21-10-26-21" stroke={COLORS.YELLOW} strokeWidth={11} strokeLinecap="round" />
        <Circle cx={33} cy={78} r={5.5} fill={PERSON.SKIN} />
        <Path
          d="M30 76l-3-6.500M32.5 74.500l-.5-7.500M35.5 75l1.5-7M37.5 78.500l4.5-4"
          stroke={PERSON.SKIN}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <Shopkeeper mood="happy" />
      </G>
      <Path d="M42 129h76v7a6 6 0 0 1-6 6H48a6 6 0 0 1-6-6v-7Z" fill={COLORS.WHITE} />
      <Rect x={26} y={122} width={108} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />

      <Path
        d="M26 24h21.600v18a10.8 9 0 0 1-21.6 0V24ZM69.2 24h21.600v18a10.8 9 0 0 1-21.6 0V24ZM112.4 24H134v18a10.8 9 0 0 1-21.6 0V24Z"
        fill={COLORS.PINK}
      />
      <Path
        d="M47.6 24h21.600v18a10.8 9 0 0 1-21.6 0V24ZM90.8 24h21.600v18a10.8 9 0 0 1-21.6 0V24Z"
        fill={COLORS.WHITE}
      />
      <Rect x={22} y={18} width={116} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M14 84l-8-5M20 70l-5-8M146 78l8-5M148 92h8"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
