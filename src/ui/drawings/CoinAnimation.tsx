import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { CoinIcon } from './CoinIcon';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';
import { useLoop } from './parts/useLoop';

const FRAMES = 85;

/** Rays turn, then a coin grows out of them. */
export function CoinAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  const progress = useLoop({ durationMs: (FRAMES / 60) * 1000, playing, restAt: 1 });

  const rays = {
    opacity: progress.interpolate({ inputRange: [0, 8 / FRAMES, 1], outputRange: [0, 1, 1] }),
    transform: [
      {
        rotate: progress.interpolate({
          inputRange: [0, 8 / FRAMES, 68 / FRAMES, 1],
          outputRange: ['180deg', '180deg', '30deg', '30deg'],
        }),
      },
    ],
  };
  const coin = {
    transform: [
      {
        scale: progress.interpolate({
          inputRange: [0, 25 / FRAMES, 81 / FRAMES, 1],
          outputRange: [0, 0, 0.85, 0.85],
        }),
      },
      {
        rotate: progress.interpolate({
          inputRange: [0, 25 / FRAMES, 81 / FRAMES, 1],
          outputRange: ['45deg', '45deg', '0deg', '0deg'],
        }),
      },
    ],
  };
  return (
    <View style={{ width, height }}>
      <MovingPart style={rays}>
        <Svg width={width} height={height} viewBox="0 0 28 28">
          <Path
            d="M14 1v4.5M14 22.5V27M1 14h4.5M22.5 14H27M4.8 4.8 8 8M20 20l3.2 3.2M23.2 4.8 20 8M8 20l-3.2 3.2"
            stroke={COIN.GOLD}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </Svg>
      </MovingPart>
      <MovingPart style={coin}>
        <CoinIcon width={width} height={height} />
      </MovingPart>
    </View>
  );
}
