import { View } from 'react-native';
import { CoinIcon } from './CoinIcon';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { SPENT } from './parts/palette';
import { ToastArrow } from './parts/ToastArrow';
import { useLoop } from './parts/useLoop';

const FRAMES = 90;

/** Two red arrows slide down, one after the other, and a coin takes their place. */
export function DownArrowSpentAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  // It rests with both arrows in sight.
  const progress = useLoop({ durationMs: (FRAMES / 60) * 1000, playing, restAt: 24 / FRAMES });
  const unit = height / 28;

  function slideDown(startFrame: number) {
    const at = (frames: number) => (startFrame + frames) / FRAMES;
    return {
      opacity: progress.interpolate({
        inputRange: [at(48), at(64)],
        outputRange: [1, 0],
        extrapolate: 'clamp',
      }),
      transform: [
        {
          translateY: progress.interpolate({
            inputRange: [at(0), at(48)],
            outputRange: [-5 * unit, 5 * unit],
            extrapolate: 'clamp',
          }),
        },
      ],
    };
  }
  const coinOpacity = progress.interpolate({
    inputRange: [71 / FRAMES, 87 / FRAMES],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <MovingPart style={slideDown(0)}>
        <ToastArrow side="left" points="down" width={width} height={height} fill={SPENT.LIGHT} />
      </MovingPart>
      <MovingPart style={slideDown(9)}>
        <ToastArrow side="right" points="down" width={width} height={height} fill={SPENT.DARK} />
      </MovingPart>
      <MovingPart style={{ opacity: coinOpacity }}>
        <CoinIcon width={width} height={height} />
      </MovingPart>
    </View>
  );
}
