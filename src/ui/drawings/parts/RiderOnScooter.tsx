import { Circle, G, Path, Rect } from '@/platform/svg';
import { COLORS } from '../../theme';
import { PERSON } from './palette';

/** A delivery partner on the way, in a field of 160 × 160. The wheels touch the ground at y 142. */
export function RiderOnScooter() {
  return (
    <>
      <Rect x={16} y={58} width={42} height={36} rx={5} fill={COLORS.YELLOW} />
      <Path d="M16 70h42" stroke={COLORS.BLUE} strokeWidth={4} />
      <Path d="M31 82h12" stroke={COLORS.BLUE} strokeWidth={4} strokeLinecap="round" />

      <G stroke={COLORS.BLUE} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M110 66l14 56" strokeWidth={9} />
        <Path d="M76 121h36l10-4" strokeWidth={10} />
      </G>
      <Path d="M24 122c0-15 9-25 24-25h27c5 0 9 4 9 9v20H28a4 4 0 0 1-4-4Z" fill={COLORS.BLUE} />
      <Rect x={46} y={90} width={38} height={9} rx={4.5} fill={PERSON.HAIR} />
      <Path d="M66 110h.01" stroke={COLORS.PINK} strokeWidth={8} strokeLinecap="round" />

      {[46, 126].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={128} r={14} fill={PERSON.HAIR} />
          <Circle cx={x} cy={128} r={6} fill={COLORS.WHITE} />
        </G>
      ))}
      <Path d="M109 116c3-9 20-11 29 0" stroke={COLORS.BLUE_LIGHT} strokeWidth={7} strokeLinecap="round" />
      <Path d="M100 64h13" stroke={PERSON.HAIR} strokeWidth={6} strokeLinecap="round" />
      <Path d="M116 78h.01" stroke={COLORS.YELLOW} strokeWidth={10} strokeLinecap="round" />

      <Path
        d="M70 86h20l5 27h8"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={12}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M97 114h9" stroke={PERSON.HAIR} strokeWidth={9} strokeLinecap="round" />
      <Path d="M68 80l4-22" stroke={COLORS.PINK} strokeWidth={23} strokeLinecap="round" />
      <Path d="M75 36h12v12a6 6 0 0 1-12 0V36Z" fill={PERSON.SHADE} />
      <Path
        d="M74 60l11 13 17-7"
        stroke={COLORS.PINK_LIGHT}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M103 65.5h.01" stroke={PERSON.SKIN} strokeWidth={9} strokeLinecap="round" />

      <G transform="translate(-1 5)">
        <Circle cx={83} cy={29} r={12.5} fill={PERSON.SKIN} />
        <Path d="M90 30h.01" stroke={PERSON.HAIR} strokeWidth={4} strokeLinecap="round" />
        <Path d="M86 37c2.5 1 4.500.5 6-1" stroke={PERSON.HAIR} strokeWidth={2.2} strokeLinecap="round" />
        <Path
          d="M66 33c-2-13 6-22 17-22 9 0 15 5 16.5 12.500.2 1.2-.6 2-1.8 2H84c-1.5 0-2.5 1-2.5 2.5V37c0 2-1 3-3 3h-5c-4 0-6.9-3-7.5-7Z"
          fill={COLORS.YELLOW}
        />
        <Path d="M72 22c2-4 5.5-6 10-6" stroke={COLORS.WHITE} strokeWidth={3} strokeLinecap="round" />
      </G>
    </>
  );
}
