/*
 * Draws a group portrait in which two side figures are painted first and a larger middle figure
 * overlaps them. The outer heads sit at x 19 and 63, so the middle one at x 41 is exactly halfway.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PERSON } from './parts/palette';
import { Svg } from './parts/Svg';

/** Three people of the neighbourhood. */
export function AddCustomersIllustration(props: SvgProps) {
  return (
    <Svg width={82} height={82} viewBox="0 0 82 82" fill="none" {...props}>
      <Path d="M2 70c0-13 6-20 17-20s17 7 17 20H2Z" fill={COLORS.YELLOW} />
      <Circle cx={19} cy={37} r={10} fill={PERSON.SHADE} />
      <Path
        d="M8.5 37c-1-9 4-14 10.5-14s11.5 5 10.5 13c-5 .5-10-1-13-4-2 3-4.5 4.5-8 5Z"
        fill={PERSON.HAIR}
      />
      <Path d="M46 70c0-13 6-20 17-20s17 7 17 20H46Z" fill={COLORS.BLUE_LIGHT} />
      <Circle cx={63} cy={37} r={10} fill={PERSON.SHADE} />
      <Path
        d="M52.5 36c-1-8 4-13 10.5-13s11.5 5 10.5 14c-3.5-.5-6-2-8-5-3 3-8 4.5-13 4Z"
        fill={PERSON.HAIR}
      />

      <Path d="M27 40V26c0-9 5-15 14-15s14 6 14 15v14c0 5-3 8-7 8H34c-4 0-7-3-7-8Z" fill={PERSON.HAIR} />
      <Path d="M18 76c0-16 8-25 23-25s23 9 23 25a3 3 0 0 1-3 3H21a3 3 0 0 1-3-3Z" fill={COLORS.PINK} />
      <Path d="M35 44h12v8a6 6 0 0 1-12 0v-8Z" fill={PERSON.SHADE} />
      <Path d="M30 30c0-7 4-11 11-11s11 4 11 11v5c0 7-4.5 12-11 12s-11-5-11-12v-5Z" fill={PERSON.SKIN} />
      <Path d="M29 32c-1-10 4-16 12-16s13 6 12 16c-5-1-9-4-12-8-3 4-7 7-12 8Z" fill={PERSON.HAIR} />
      <Path d="M36.5 34h.01M45.5 34h.01" stroke={PERSON.HAIR} strokeWidth={3} strokeLinecap="round" />
      <Path d="M37 39.500c2 3 6 3 8 0" stroke={PERSON.HAIR} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={41} cy={27.5} r={1.3} fill={COLORS.PINK} />
    </Svg>
  );
}
