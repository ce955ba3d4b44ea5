import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A bright ground with soft shapes in two corners. It covers whatever box it is given. */
export function BusinessCardBackground({ width = 328, height = 328, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 328 328" preserveAspectRatio="xMidYMid slice" {...rest}>
      <Rect width={328} height={328} fill={COLORS.WHITE} />
      <Circle cx={316} cy={14} r={92} fill={COLORS.BLUE_LIGHTER} />
      <Circle cx={252} cy={6} r={46} fill={COLORS.PINK_LIGHTER} />
      <Circle cx={308} cy={112} r={14} fill={COLORS.YELLOW} fillOpacity={0.6} />
      <Path d="M0 284c56-26 112-24 168-6s108 18 160-8v58H0v-44Z" fill={COLORS.PINK_LIGHTER} />
      <Path d="M0 0h328v6H0z" fill={COLORS.BLUE} />
    </Svg>
  );
}
