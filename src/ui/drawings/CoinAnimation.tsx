/*
 * Stacks two moving layers, turning rays and a growing coin, in a box of the requested size. Both
 * take the same loop settings, so their keyframes share one clock.
 */
import { View } from 'react-native';
import type { Motion } from '@/platform/motion';
import { Path } from '@/platform/svg';
import { CoinIcon } from './CoinIcon';
import { MovingPart, type MovingPictureProps } from './parts/MovingPart';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';

/**
 * Keyframe times below are frame numbers divided by this, giving fractions of the loop from 0 to
 * 1. Frame 81, the last one used, becomes 81 / 85, about 0.95.
 */
const FRAMES = 85;

const rays: Motion = {
  opacity: [
    [0, 0],
    [8 / FRAMES, 1],
  ],
  rotate: [
    [8 / FRAMES, 180],
    [68 / FRAMES, 30],
  ],
};
const coin: Motion = {
  scale: [
    [25 / FRAMES, 0],
    [81 / FRAMES, 0.85],
  ],
  rotate: [
    [25 / FRAMES, 45],
    [81 / FRAMES, 0],
  ],
};

/** Rays turn, then a coin grows out of them. */
export function CoinAnimation({ width = 24, height = 24, playing = true }: MovingPictureProps) {
  // 85 frames at 60 a second last about 1417 ms. Resting at 1 picks the end of the loop, past the
  // coin's last keyframe.
  const loop = { durationMs: (FRAMES / 60) * 1000, playing, restAt: 1 };
  return (
    <View style={{ width, height }}>
      <MovingPart {...loop} motion={rays}>
        <Svg width={width} height={height} viewBox="0 0 28 28">
          <Path
            d="M14 1v4.5M14 22.5V27M1 14h4.5M22.5 14H27M4.8 4.8 8 8M20 20l3.2 3.2M23.2 4.8 20 8M8 20l-3.2 3.2"
            stroke={COIN.GOLD}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </Svg>
      </MovingPart>
      <MovingPart {...loop} motion={coin}>
        <CoinIcon width={width} height={height} />
      </MovingPart>
    </View>
  );
}
