/*
 * Paints two dotted outlines, a bottle among them, standing in an open box with a sad face. The
 * dark opening is painted after them and hides their lower ends: they reach y 62 and it starts at
 * 60.
 */
import { Ellipse, Path, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** An open box with nothing in it but the outlines of what was there. */
export function OutOfStockIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Ellipse cx={80} cy={147} rx={62} ry={7} fill={COLORS.BLUE_LIGHT_80} />
      <Path
        d="M52 62V33a5 5 0 0 1 5-5h12a5 5 0 0 1 5 5v29M84 62V24c0-4 3-5 3-9h12c0 4 3 5 3 9v38"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray="1 8"
      />
      <Path d="M30 70h100v68a7 7 0 0 1-7 7H37a7 7 0 0 1-7-7V70Z" fill={COLORS.BLUE} />
      <Path d="M30 70h100l-8-10H38l-8 10Z" fill={COLORS.BLUE_DARK} />
      <Path
        d="M30 70 12 88.5a3 3 0 0 0 2.2 5.1H44L60 70H30ZM130 70l18 18.5a3 3 0 0 1-2.2 5.1H116L100 70h30Z"
        fill={COLORS.BLUE_LIGHT}
      />
      <Path d="M66 108h.01M94 108h.01" stroke={COLORS.WHITE} strokeWidth={10} strokeLinecap="round" />
      <Path d="M71 127c4-7 14-7 18 0" stroke={COLORS.WHITE} strokeWidth={5} strokeLinecap="round" />
      <Path d="M130 30l8-8M136 44h10" stroke={COLORS.PINK} strokeWidth={5} strokeLinecap="round" />
    </Svg>
  );
}
