import { Path, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

const CORNERS =
  'M20 64V36a16 16 0 0 1 16-16h28M156 20h28a16 16 0 0 1 16 16v28M200 156v28a16 16 0 0 1-16 16h-28M64 200H36a16 16 0 0 1-16-16v-28';

export function QrScanFrameIcon(props: SvgProps) {
  return (
    <Svg width={220} height={220} viewBox="0 0 220 220" fill="none" strokeLinecap="round" {...props}>
      <Path d={CORNERS} stroke={COLORS.BLACK} strokeOpacity={0.15} strokeWidth={12} />
      <Path d={CORNERS} stroke={COLORS.WHITE} strokeWidth={5} />
    </Svg>
  );
}
