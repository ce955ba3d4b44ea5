/*
 * Builds the rocket from back to front in a box of 160 by 160: flames, smoke, nozzles, the shop
 * and its awning, then the lines of speed around it. The order matters, because parts overlap to
 * hide where they join.
 */
import { Circle, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A shop takes off like a rocket. */
export function LaunchIllustration(props: SvgProps) {
  // The flames start at y 98 under nozzles that reach 102, and the nozzles start at 88 under a
  // shop that ends at 94. The awning is five scallops 20 wide from x 30 to 130, pink and white in
  // turn, with the board laid over their upper edge. The door knob is a stroke 0.01 long that its
  // round caps turn into a dot 5 across.
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Path
        d="M52 98h18c3 14-1 25-9 35-8-10-12-21-9-35ZM90 98h18c3 14-1 25-9 35-8-10-12-21-9-35Z"
        fill={COLORS.ORANGE}
      />
      <Path
        d="M57 98h8c2 8 0 14-4 20-4-6-6-12-4-20ZM95 98h8c2 8 0 14-4 20-4-6-6-12-4-20Z"
        fill={COLORS.YELLOW}
      />
      <Circle cx={34} cy={146} r={14} fill={COLORS.BLUE_LIGHT_80} />
      <Circle cx={126} cy={146} r={14} fill={COLORS.BLUE_LIGHT_80} />
      <Circle cx={60} cy={148} r={16} fill={COLORS.BLUE_LIGHT_80} />
      <Circle cx={100} cy={148} r={16} fill={COLORS.BLUE_LIGHT_80} />
      <Rect x={50} y={88} width={22} height={14} rx={3} fill={COLORS.BLUE_LIGHT} />
      <Rect x={88} y={88} width={22} height={14} rx={3} fill={COLORS.BLUE_LIGHT} />
      <Rect x={36} y={36} width={88} height={58} rx={5} fill={COLORS.BLUE} />
      <Rect x={44} y={58} width={38} height={24} rx={3} fill={COLORS.YELLOW} />
      <Path d="M50 76l10-12M62 76l6-7" stroke={COLORS.WHITE} strokeWidth={3} strokeLinecap="round" />
      <Rect x={92} y={58} width={22} height={36} rx={3} fill={COLORS.WHITE} />
      <Path d="M108 77h.01" stroke={COLORS.PINK} strokeWidth={5} strokeLinecap="round" />
      <Path
        d="M30 26h20v18a10 9 0 0 1-20 0V26ZM70 26h20v18a10 9 0 0 1-20 0V26ZM110 26h20v18a10 9 0 0 1-20 0V26Z"
        fill={COLORS.PINK}
      />
      <Path d="M50 26h20v18a10 9 0 0 1-20 0V26ZM90 26h20v18a10 9 0 0 1-20 0V26Z" fill={COLORS.WHITE} />
      <Rect x={26} y={20} width={108} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="M14 58v18M146 50v18M20 96v10M140 92v10M80 4v6"
        stroke={COLORS.PINK}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
