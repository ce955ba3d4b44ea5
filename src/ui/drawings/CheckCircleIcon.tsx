import { Circle, Path, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function CheckCircleIcon({
  width = 24,
  height = 24,
  fill = COLORS.GREEN,
  stroke = COLORS.WHITE,
  ...rest
}: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Circle cx={12} cy={12} r={11} fill={fill} />
      <Path
        d="M7 12.4l3.4 3.4L17.1 8.8"
        fill="none"
        stroke={stroke}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
