import type { Motion } from '@/platform/motion';
import { Circle, Rect } from '@/platform/svg';
import { MovingPart } from '@/ui/drawings/parts/MovingPart';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { Groceries, Percent } from './tilePictures';

const CANVAS = { width: 110, height: 60, viewBox: '0 0 110 60' };

const floating: Motion = {
  translateY: [
    [0, 0],
    [0.5, -6],
    [1, 0],
  ],
};

/** The thumbnail of the video about offers: groceries and a discount. */
export function OffersVideoPicture() {
  return (
    <>
      <Svg {...CANVAS}>
        <Rect width={110} height={60} fill={COLORS.BLUE_LIGHT_80} />
        <Groceries transform="translate(3 27) scale(.5)" />
        <Rect y={52} width={110} height={8} fill={COLORS.BLUE} />
      </Svg>
      <MovingPart durationMs={2000} motion={floating}>
        <Svg {...CANVAS}>
          <Circle cx={90} cy={29} r={14} fill={COLORS.PINK} />
          <Percent transform="translate(90 29) scale(.65)" />
        </Svg>
      </MovingPart>
    </>
  );
}
