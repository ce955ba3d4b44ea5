/*
 * Moves three layers in a clipped box: spreading circles, a passing road and a rocking rider. They
 * share one `loop`, which gives them the same duration and play state, and each motion is shaped
 * so that its restart doesn't show.
 */
import { View } from 'react-native';
import { Circle, G, Path } from 'react-native-svg';
import type { Motion } from '@/platform/motion';
import { COLORS } from '../theme';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { RiderOnScooter } from './parts/RiderOnScooter';
import { Svg } from './parts/Svg';

const VIEW_BOX = '0 0 160 160';
/** The marks of the road repeat after this many units. */
const ROAD_PERIOD = 32;

/** A delivery partner rides along while circles spread out in search. */
export function SearchingRiderAnimation({ width = 160, height = 160, playing = true }: MovingPictureProps) {
  const loop = { durationMs: 1600, playing, restAt: 0.5 };
  // A lift of 2 viewBox units, turned into layout units: -2 at height 160, -1 at 80.
  const bump = (-2 * height) / 160;

  // Opacity is 0 at both ends, which hides the jump in scale from 1 back to 0.5.
  const spreading: Motion = {
    opacity: [
      [0, 0],
      [0.2, 1],
      [1, 0],
    ],
    scale: [
      [0, 0.5],
      [1, 1],
    ],
  };
  // Moves by two whole periods, 64 units of the grid, so the dashes end where others began. A
  // distance that is no multiple of ROAD_PERIOD would make the road jerk at each restart.
  const passing: Motion = {
    translateX: [
      [0, 0],
      [1, (-2 * ROAD_PERIOD * width) / 160],
    ],
  };
  // Two bumps per loop, level at the start, middle and end.
  const rocking: Motion = {
    translateY: [
      [0, 0],
      [0.25, bump],
      [0.5, 0],
      [0.75, bump],
      [1, 0],
    ],
  };
  // The road is twice as wide as the box, so after moving 64 units it still reaches across the 160
  // in view.
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <MovingPart {...loop} motion={spreading}>
        <Svg width={width} height={height} viewBox={VIEW_BOX}>
          <Circle cx={80} cy={80} r={78} fill={COLORS.BLUE_LIGHTER} />
          <Circle cx={80} cy={80} r={56} fill={COLORS.BLUE_LIGHT_80} />
        </Svg>
      </MovingPart>
      <MovingPart {...loop} motion={passing}>
        <Svg width={width * 2} height={height} viewBox="0 0 320 160" fill="none">
          <Path
            d="M4 146h312"
            stroke={COLORS.BLUE_LIGHT}
            strokeWidth={4}
            strokeLinecap="round"
            strokeDasharray={`16 ${ROAD_PERIOD - 16}`}
          />
        </Svg>
      </MovingPart>
      <MovingPart {...loop} motion={rocking}>
        <Svg width={width} height={height} viewBox={VIEW_BOX} fill="none">
          <G transform="translate(4 0)">
            <RiderOnScooter />
          </G>
        </Svg>
      </MovingPart>
    </View>
  );
}
