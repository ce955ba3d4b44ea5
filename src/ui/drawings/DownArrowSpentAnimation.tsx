/*
 * Layers two sliding arrows and a coin that fades in, all on one loop of 90 frames. The box clips
 * whatever slides out of it.
 */
import { View } from 'react-native';
import type { Motion } from '@/platform/motion';
import { CoinIcon } from './CoinIcon';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { SPENT } from './parts/palette';
import { ToastArrow } from './parts/ToastArrow';

const FRAMES = 90;

const appearing: Motion = {
  opacity: [
    [71 / FRAMES, 0],
    [87 / FRAMES, 1],
  ],
};

/** Two red arrows slide down, one after the other, and a coin takes their place. */
export function DownArrowSpentAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  // At rest both arrows are visible.
  const loop = { durationMs: (FRAMES / 60) * 1000, playing, restAt: 24 / FRAMES };
  // Scales the slide with the picture: at height 24, 5 units are about 4.3 pixels.
  const unit = height / 28;

  // The start frame delays the whole slide and fade. With 9, the arrow fades from frame 57 to 73,
  // just as the coin starts to appear at 71. Starts above 26 would push the last keyframe past 1.
  function slideDown(startFrame: number): Motion {
    const at = (frames: number) => (startFrame + frames) / FRAMES;
    return {
      opacity: [
        [at(48), 1],
        [at(64), 0],
      ],
      translateY: [
        [at(0), -5 * unit],
        [at(48), 5 * unit],
      ],
    };
  }

  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <MovingPart {...loop} motion={slideDown(0)}>
        <ToastArrow side="left" points="down" width={width} height={height} fill={SPENT.LIGHT} />
      </MovingPart>
      <MovingPart {...loop} motion={slideDown(9)}>
        <ToastArrow side="right" points="down" width={width} height={height} fill={SPENT.DARK} />
      </MovingPart>
      <MovingPart {...loop} motion={appearing}>
        <CoinIcon width={width} height={height} />
      </MovingPart>
    </View>
  );
}
