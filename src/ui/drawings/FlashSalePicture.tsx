/*
 * Paints lightning and a price tag with a percent sign over a square with rays from its centre.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** Lightning and a price tag, behind the play mark of their help video. */
export function FlashSalePicture(props: SvgProps) {
  // The tag's hole is a disc in the background's pink, not a cut-out, so it does not change by
  // itself when the background does.
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none" {...props}>
      <Rect width={60} height={60} fill={COLORS.PINK} />
      <Path
        d="M30 30 0 8V0h14ZM30 30 40 0h20v6ZM30 30l30 10v20H50ZM30 30 22 60H0V48Z"
        fill={COLORS.PINK_LIGHT}
      />
      <Path d="M25 3 6 33h13l-5 24 24-34H24l9-20h-8Z" fill={COLORS.YELLOW} />
      <Path d="M38 30 48 24l10 6v24a3 3 0 0 1-3 3H41a3 3 0 0 1-3-3V30Z" fill={COLORS.WHITE} />
      <Circle cx={48} cy={31} r={2} fill={COLORS.PINK} />
      <Path
        d="M43.5 52l9-11M43.5 43.5h.01M52.5 50.5h.01"
        stroke={COLORS.PINK}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}
