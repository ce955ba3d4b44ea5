import { Circle, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** Bubbles that gather at the right edge, to lay over a coloured ground. It covers whatever box it is given. */
export function BubbleBackground({ width = 180, height = 215, color = COLORS.BLUE, ...rest }: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 180 215"
      preserveAspectRatio="xMidYMid slice"
      fill={color}
      {...rest}
    >
      <Circle cx={150} cy={118} r={104} fillOpacity={0.35} />
      <Circle cx={176} cy={60} r={78} fillOpacity={0.55} />
      <Circle cx={168} cy={176} r={62} />
      <Circle cx={62} cy={30} r={13} fillOpacity={0.35} />
      <Circle cx={32} cy={74} r={6} fillOpacity={0.55} />
      <Circle cx={42} cy={186} r={9} fillOpacity={0.35} />
    </Svg>
  );
}
