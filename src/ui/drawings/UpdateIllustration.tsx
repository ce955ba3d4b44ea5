import { Circle, G, Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import type { TwoToneProps } from './parts/twoTone';

/** A rocket before the sun. */
export function UpdateIllustration({
  width = 160,
  height = 160,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.YELLOW,
  ...rest
}: TwoToneProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 160 160" fill="none" {...rest}>
      <Circle cx={84} cy={78} r={58} fill={circleFill} />
      <G transform="rotate(38 80 80)">
        <Path d="M66 118h28c4 14-4 24-14 36-10-12-18-22-14-36Z" fill={COLORS.ORANGE} />
        <Path d="M73 118h14c2 8-2 14-7 21-5-7-9-13-7-21Z" fill={COLORS.YELLOW} />
        <Path
          d="M60 78c-14 7-21 20-20 37 0 2.5 3 3.8 4.9 2.2 5.6-4.7 12-7.2 20.1-7.2M100 78c14 7 21 20 20 37 0 2.5-3 3.8-4.9 2.2-5.6-4.7-12-7.2-20.1-7.2"
          fill={COLORS.PINK}
        />
        <Path
          d="M77.6 12.8a4 4 0 0 1 4.8 0C99 25.6 106 46 105 72c-.6 17-5 32-10.7 43.5a5 5 0 0 1-4.5 2.8H70.2a5 5 0 0 1-4.5-2.8C60 104 55.6 89 55 72c-1-26 6-46.4 22.6-59.2Z"
          fill={pathFill}
        />
        <Path
          d="M77.6 12.8a4 4 0 0 1 4.8 0c8 6.2 13.8 14.2 17.5 23.7H60.1c3.7-9.5 9.5-17.5 17.5-23.7Z"
          fill={COLORS.BLUE_LIGHT}
        />
        <Circle cx={80} cy={64} r={13} fill={COLORS.WHITE} />
        <Circle cx={80} cy={64} r={7.5} fill={COLORS.BLUE_LIGHT} />
        <Path d="M80 92v26" stroke={COLORS.WHITE} strokeWidth={5} strokeLinecap="round" />
      </G>
      <Path
        d="M24 44v12M18 50h12M134 112v14M127 119h14M44 18h.01M146 74h.01"
        stroke={pathFill}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
