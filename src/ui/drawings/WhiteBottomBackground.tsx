import { Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** The white foot of a poster with pale waves. It covers whatever box it is given. */
export function WhiteBottomBackground({ width = 360, height = 72, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 360 72" preserveAspectRatio="none" {...rest}>
      <Rect width={360} height={72} fill={COLORS.WHITE} />
      <Path
        d="M0 40c60-26 116-22 176 2s124 22 184-10v40H0V40Z"
        fill={COLORS.PINK_LIGHTER}
        fillOpacity={0.6}
      />
      <Path d="M0 58c70-18 122-12 186 2 62 13 116 8 174-14v26H0V58Z" fill={COLORS.PINK_LIGHTER} />
    </Svg>
  );
}
