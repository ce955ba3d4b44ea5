import { View } from 'react-native';
import { COLORS } from '../theme';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { ToastArrow } from './parts/ToastArrow';
import { useLoop } from './parts/useLoop';

const FRAMES = 60;

/** Two green arrows spring up, one after the other. */
export function UpArrowEarnedAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  const progress = useLoop({ durationMs: (FRAMES / 60) * 1000, playing, restAt: 1 });
  const unit = height / 28;

  function springUp(startFrame: number, fadeEndFrame: number) {
    const start = startFrame / FRAMES;
    const at = (frames: number) => start + frames / FRAMES;
    return {
      opacity: progress.interpolate({
        inputRange: [start, fadeEndFrame / FRAMES],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
      transform: [
        {
          translateY: progress.interpolate({
            inputRange: [start, at(14), at(22), at(30)],
            outputRange: [5 * unit, -2 * unit, 0.6 * unit, 0],
            extrapolate: 'clamp',
          }),
        },
      ],
    };
  }

  return (
    <View style={{ width, height }}>
      <MovingPart style={springUp(0, 34)}>
        <ToastArrow side="left" points="up" width={width} height={height} fill={COLORS.GREEN_DARK} />
      </MovingPart>
      <MovingPart style={springUp(14, 34)}>
        <ToastArrow side="right" points="up" width={width} height={height} fill={COLORS.GREEN_DARK_2} />
      </MovingPart>
    </View>
  );
}
