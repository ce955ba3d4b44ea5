import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { PERSON } from './parts/palette';
import { StatusBadge } from './parts/StatusBadge';
import { Svg } from './parts/Svg';

/** Someone of the support team calls. */
export function VerificationCallIllustration(props: SvgProps) {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Circle cx={78} cy={82} r={66} fill={COLORS.BLUE_LIGHTER} />
      <Circle cx={78} cy={25} r={13} fill={PERSON.HAIR} />
      <Path d="M48 76V64c0-19 12-32 30-32s30 13 30 32v12H48Z" fill={PERSON.HAIR} />
      <Path d="M34.5 131.8C36 111 52 101 78 101s42 10 43.5 30.8a66 66 0 0 1-87 0Z" fill={COLORS.PINK} />
      <Path d="M67 88h22v15c0 6-5 11-11 11s-11-5-11-11V88Z" fill={PERSON.SHADE} />
      <Path d="M54 62c0-12 9-20 24-20s24 8 24 20v11c0 15-10 25-24 25S54 88 54 73V62Z" fill={PERSON.SKIN} />
      <Path d="M52 70c-3-20 8-33 26-33s29 13 26 33c-8-2-19-8-26-19-7 11-18 17-26 19Z" fill={PERSON.HAIR} />
      <Circle cx={78} cy={59.5} r={2.3} fill={COLORS.PINK} />
      <Path d="M68 72h.01M88 72h.01" stroke={PERSON.HAIR} strokeWidth={5.5} strokeLinecap="round" />
      <Path d="M70 83c3 6.5 13 6.5 16 0H70Z" fill={COLORS.WHITE} />
      <G stroke={COLORS.BLUE} strokeLinecap="round">
        <Path d="M49 68c-3-24 10-39 29-39s32 15 29 39" strokeWidth={5} />
        <Path d="M107 80c0 9-6 14-16 14" strokeWidth={3.5} />
        <Path d="M91 94h-3" strokeWidth={7} />
      </G>
      <Rect x={43} y={64} width={12} height={20} rx={6} fill={COLORS.BLUE} />
      <Rect x={101} y={64} width={12} height={20} rx={6} fill={COLORS.BLUE} />
      <G transform="translate(124 122)">
        <StatusBadge kind="done" />
      </G>
      <Path
        d="M124 52c4 4 6 9 6 15M133 42c7 7 10 15 10 25"
        stroke={COLORS.YELLOW}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
