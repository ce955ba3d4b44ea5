/*
 * Paints a gift box with its lid, ribbon and bow, then the tag over its left edge. The picture is
 * 110 by 82 unless the caller gives another size.
 */
import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A price tag with a per cent sign, and a gift beside it. */
export function NoOffersIllustration(props: SvgProps) {
  // The tag and its sign share one group, so they tilt together by -12 degrees. The hole in the
  // tag is a white disc, not an opening. The rings of the per cent sign have no fill of their own
  // and take none from the root.
  return (
    <Svg width={110} height={82} viewBox="0 0 110 82" fill="none" {...props}>
      <Path d="M54 40h48v32a6 6 0 0 1-6 6H60a6 6 0 0 1-6-6V40Z" fill={COLORS.BLUE} />
      <Path d="M50 30a4 4 0 0 1 4-4h48a4 4 0 0 1 4 4v12H50V30Z" fill={COLORS.BLUE_LIGHT} />
      <Path d="M73 26h11v52H73z" fill={COLORS.PINK} />
      <Path
        d="M78 25c-4-13-18-14-17-6 .5 5 8 6 17 6ZM79 25c4-13 18-14 17-6-.5 5-8 6-17 6Z"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <G transform="rotate(-12 30 46)">
        <Path
          d="M28 15a5 5 0 0 1 7 0l17 17a5 5 0 0 1 1.500 3.500V72a5 5 0 0 1-5 5h-34a5 5 0 0 1-5-5V35.500a5 5 0 0 1 1.500-3.500L28 15Z"
          fill={COLORS.YELLOW}
        />
        <Circle cx={31.5} cy={28} r={4} fill={COLORS.WHITE} />
        <Path d="M40 42L24 66" stroke={COLORS.PINK} strokeWidth={5} strokeLinecap="round" />
        <Circle cx={23.5} cy={46} r={4.5} stroke={COLORS.PINK} strokeWidth={4} />
        <Circle cx={40.5} cy={62} r={4.5} stroke={COLORS.PINK} strokeWidth={4} />
      </G>
    </Svg>
  );
}
