import { Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A present, behind the play mark of the help video about what customers get on top. */
export function ValueOffersPicture(props: SvgProps) {
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
      <Rect width={60} height={60} fill={COLORS.BLUE_LIGHT} />
      <Path d="M0 51h60v9H0Z" fill={COLORS.BLUE} />
      <Path
        d="M30 18C20 18 13 14 15 8.5S28 7 30 18ZM30 18c10 0 17-4 15-9.5S32 7 30 18Z"
        stroke={COLORS.PINK}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Rect x={9} y={26} width={42} height={29} rx={3} fill={COLORS.YELLOW} />
      <Rect x={5} y={17} width={50} height={12} rx={3} fill={COLORS.YELLOW_LIGHTER} />
      <Path d="M30 17v38" stroke={COLORS.PINK} strokeWidth={7} />
    </Svg>
  );
}
