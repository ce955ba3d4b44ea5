/*
 * Layers a form with a clip, two ticked lines and a clock on a white disc. The colours are fixed
 * here, while size and other root attributes can come from the caller.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A form under the clock: the details are being looked at. */
export function KycPendingIllustration(props: SvgProps) {
  // The white disc of radius 18 under the yellow one of 14.5 leaves a rim of 3.5, which parts the
  // clock from the form it overlaps.
  return (
    <Svg width={94} height={94} viewBox="0 0 94 94" fill="none" {...props}>
      <Circle cx={47} cy={47} r={45} fill={COLORS.WHITE} />
      <Rect x={24} y={17} width={42} height={56} rx={7} fill={COLORS.BLUE} />
      <Rect x={35} y={12} width={20} height={10} rx={5} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M33 35l3 3 5.5-6M33 50l3 3 5.5-6M48 35.5h10M48 50.5h8"
        stroke={COLORS.WHITE}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={66} cy={66} r={18} fill={COLORS.WHITE} />
      <Circle cx={66} cy={66} r={14.5} fill={COLORS.YELLOW} />
      <Path
        d="M66 57.5V66l5.5 4"
        stroke={COLORS.BLUE}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
