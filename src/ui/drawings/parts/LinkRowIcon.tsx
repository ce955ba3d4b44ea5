import { Circle, type SvgProps } from 'react-native-svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';

export interface LinkRowIconProps extends SvgProps {
  pathFill?: string;
  circleFill?: string;
}

/** What the signs of the shop-link sheet have in common: a line drawing before a disc. */
export function LinkRowIcon({
  width = 24,
  height = 24,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.YELLOW,
  children,
  ...rest
}: LinkRowIconProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="none"
      stroke={pathFill}
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...rest}
    >
      <Circle cx={14} cy={14} r={8.5} fill={circleFill} stroke="none" />
      {children}
    </Svg>
  );
}
