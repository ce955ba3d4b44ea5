import { Circle, Path } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import type { TwoToneProps } from './parts/twoTone';

/** Shown over the thumbnail of a video. */
export function PlayCircleIcon({
  width = 64,
  height = 64,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.WHITE,
  ...rest
}: TwoToneProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 64 64" {...rest}>
      {/* The ring keeps the disc visible on a picture of the same colour. */}
      <Circle cx={32} cy={32} r={30} fill={circleFill} stroke="#00000033" strokeWidth={2} />
      <Path
        d="M25 20.4v23.2c0 1.95 2.1 3.15 3.75 2.15l19-11.6c1.6-.95 1.6-3.35 0-4.3l-19-11.6C27.1 17.25 25 18.45 25 20.4Z"
        fill={pathFill}
      />
    </Svg>
  );
}
