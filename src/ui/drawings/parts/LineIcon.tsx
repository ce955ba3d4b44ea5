import type { SvgProps } from '@/platform/svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';

/** The base of all line icons: a 24 grid, round line ends and a single colour. */
export function LineIcon({ width = 24, height = 24, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    />
  );
}
