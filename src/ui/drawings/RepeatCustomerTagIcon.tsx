import { Path, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function RepeatCustomerTagIcon({ width = 11, height = 11, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={2.75}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Path d="M21 12a9 9 0 1 1-2.65-6.35L21 8.25M21.25 2.5v5.9h-5.9" />
    </Svg>
  );
}
