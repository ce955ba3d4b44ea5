import { View } from 'react-native';
import { Circle, G, Path } from 'react-native-svg';
import { COLORS } from '../theme';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { RiderOnScooter } from './parts/RiderOnScooter';
import { Svg } from './parts/Svg';
import { useLoop } from './parts/useLoop';

const VIEW_BOX = '0 0 160 160';
/** The marks of the road repeat after this many units. */
const ROAD_PERIOD = 32;

/** A delivery partner rides along while circles spread out in search. */
export function SearchingRiderAnimation({ width = 160, height = 160, playing = true }: MovingPictureProps) {
  const progress = useLoop({ durationMs: 1600, playing, restAt: 0.5 });

  const spreading = {
    opacity: progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 1, 0] }),
    transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] }) }],
  };
  const passing = {
    transform: [
      {
        translateX: progress.interpolate({
          inputRange: [0, 1],
          outputRange: [0, (-2 * ROAD_PERIOD * width) / 160],
        }),
      },
    ],
  };
  const rocking = {
    transform: [
      {
        translateY: progress.interpolate({
          inputRange: [0, 0.25, 0.5, 0.75, 1],
          outputRange: [0, (-2 * height) / 160, 0, (-2 * height) / 160, 0],
        }),
      },
    ],
  };
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <MovingPart style={spreading}>
        <Svg width={width} height={height} viewBox={VIEW_BOX}>
          <Circle cx={80} cy={80} r={78} fill={COLORS.BLUE_LIGHTER} />
          <Circle cx={80} cy={80} r={56} fill={COLORS.BLUE_LIGHT_80} />
        </Svg>
      </MovingPart>
      <MovingPart style={passing}>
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
      <MovingPart style={rocking}>
        <Svg width={width} height={height} viewBox={VIEW_BOX} fill="none">
          <G transform="translate(4 0)">
            <RiderOnScooter />
          </G>
        </Svg>
      </MovingPart>
    </View>
  );
}
