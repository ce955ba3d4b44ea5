import { Circle, Path } from '@/platform/svg';
import { COLORS } from '../../theme';

const MOUTH = {
  happy: 'M40 79c4 8 16 8 20 0',
  cheeky: 'M41 80c6 5 13 4 18-3',
  sad: 'M41 86c4-7 14-7 18 0',
};

/** The shopping bag with a face that stands for an order in the illustrations: 100 wide, 112 high. */
export function ShoppingBag({ mood, color = COLORS.BLUE }: { mood: keyof typeof MOUTH; color?: string }) {
  return (
    <>
      <Path
        d="M14.5 36h71a6 6 0 0 1 6 5.5l5.5 62a7 7 0 0 1-7 7.5H10a7 7 0 0 1-7-7.5l5.5-62a6 6 0 0 1 6-5.5Z"
        fill={color}
      />
      <Path
        d="M31 48V27a19 19 0 0 1 38 0v21"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={7}
        strokeLinecap="round"
      />
      <Circle cx={24} cy={79} r={6} fill={COLORS.PINK_LIGHT} />
      <Circle cx={76} cy={79} r={6} fill={COLORS.PINK_LIGHT} />
      <Path d="M34 67h.01M66 67h.01" stroke={COLORS.WHITE} strokeWidth={10} strokeLinecap="round" />
      <Path d={MOUTH[mood]} stroke={COLORS.WHITE} strokeWidth={5} strokeLinecap="round" />
    </>
  );
}
