import { View } from 'react-native';
import type { Motion } from '@/platform/motion';
import { COLORS } from '../theme';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { ToastArrow } from './parts/ToastArrow';

const FRAMES = 60;

/** Two green arrows spring up, one after the other. */
export function UpArrowEarnedAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  const loop = { durationMs: (FRAMES / 60) * 1000, playing, restAt: 1 };
  const unit = height / 28;

  function springUp(startFrame: number, fadeEndFrame: number): Motion {
    const at = (frames: number) => (startFrame + frames) / FRAMES;
    return {
      opacity: [
        [at(0), 0],
        [fadeEndFrame / FRAMES, 1],
      ],
      translateY: [
        [at(0), 5 * unit],
        [at(14), -2 * unit],
        [at(22), 0.6 * unit],
        [at(30), 0],
      ],
    };
  }

  return (
    <View style={{ width, height }}>
      <MovingPart {...loop} motion={springUp(0, 34)}>
        <ToastArrow side="left" points="up" width={width} height={height} fill={COLORS.GREEN_DARK} />
      </MovingPart>
      <MovingPart {...loop} motion={springUp(14, 34)}>
        <ToastArrow side="right" points="up" width={width} height={height} fill={COLORS.GREEN_DARK_2} />
      </MovingPart>
    </View>
  );
}
