import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A spreadsheet with an upload arrow. */
export function SheetUploadIllustration(props: SvgProps) {
  return (
    <Svg width={68} height={68} viewBox="0 0 68 68" fill="none" {...props}>
      <Path
        d="M13 4h26l13 13v39a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4Z"
        fill={COLORS.WHITE}
        stroke={COLORS.GREEN_DARK}
        strokeWidth={2}
      />
      <Path d="M39 4v9a4 4 0 0 0 4 4h9Z" fill={COLORS.GREEN_DARK} />
      <Rect x={16} y={23} width={29} height={7} fill={COLORS.GREEN_LIGHT} />
      <Path
        d="M16 23h29v28H16ZM16 30h29M16 37h29M16 44h29M26 23v28"
        stroke={COLORS.GREEN_DARK}
        strokeWidth={1.5}
      />
      <Circle cx={51} cy={52} r={14} fill={COLORS.BLUE} />
      <Path
        d="M51 59V45.5M45 51l6-6 6 6"
        stroke={COLORS.WHITE}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
