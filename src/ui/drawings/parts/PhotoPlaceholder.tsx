import { Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';

/** The base of the placeholders for photos that still have to be taken, with a pale background. */
export function PhotoPlaceholder({ width = 100, height = 100, children, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 100 100" fill="none" {...rest}>
      <Rect x={-100} y={-100} width={300} height={300} fill={COLORS.BLUE_LIGHTER} />
      {children}
    </Svg>
  );
}
