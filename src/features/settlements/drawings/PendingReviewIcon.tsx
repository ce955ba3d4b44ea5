import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

export const REVIEW_ORANGE = '#E57F21';

/** A document under a magnifier. */
export function PendingReviewIcon(props: SvgProps) {
  return (
    <Svg width={38} height={38} viewBox="0 0 38 38" fill="none" {...props}>
      <Circle cx={19} cy={19} r={19} fill={REVIEW_ORANGE} />
      <G stroke={COLORS.WHITE} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M17 28h-4.5a2 2 0 0 1-2-2V11.5a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2V16M14.5 14h7M14.5 18h3" />
        <Circle cx={23.5} cy={23} r={3.75} />
        <Path d="m26.25 25.75 2.75 2.75" />
      </G>
    </Svg>
  );
}
