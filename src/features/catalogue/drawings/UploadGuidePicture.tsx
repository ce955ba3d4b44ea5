import { Circle, Path, Rect } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** The thumbnail of the upload guide: a spreadsheet and a shop. */
export function UploadGuidePicture() {
  return (
    <Svg width={110} height={60} viewBox="0 0 110 60" fill="none">
      <Rect width={110} height={60} fill={COLORS.BLUE} />
      <Circle cx={104} cy={4} r={30} fill={COLORS.BLUE_LIGHTER_2} />
      <Rect x={7} y={14} width={26} height={33} rx={3} fill={COLORS.WHITE} />
      <Rect x={11} y={19} width={18} height={6} fill={COLORS.GREEN} />
      <Path d="M11 19h18v23H11ZM11 31h18M11 36.5h18M18 25v17" stroke={COLORS.GREEN_DARK} />
      <Rect x={79} y={26} width={23} height={21} rx={1.5} fill={COLORS.WHITE} />
      <Path
        d="M79 16h23l3 9a4.8 4.8 0 0 1-9.6 0 4.9 4.9 0 0 1-9.8 0 4.8 4.8 0 0 1-9.6 0Z"
        fill={COLORS.YELLOW}
      />
      <Rect x={87} y={35} width={7} height={12} fill={COLORS.PINK} />
    </Svg>
  );
}
