import { Path, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function BigOrderTagIcon({ width = 15, height = 11, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 30 22"
      fill="none"
      stroke={color}
      strokeWidth={2.75}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Path d="M2 2h12.5M2 7.25h12.5M2 2h4.25a5.2 5.2 0 0 1 0 10.4H2l8.75 7.85M23 6.5v10M18 11.5h10" />
    </Svg>
  );
}
