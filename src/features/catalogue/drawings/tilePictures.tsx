import { Circle, G, Path, Rect } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A bottle, a packet and a jar. 76 wide, with the bottom at y = 50. */
export function Groceries({ transform }: { transform: string }) {
  return (
    <G transform={transform}>
      <Path d="M5 11h8l5 10v26a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V21Z" fill={COLORS.BLUE_LIGHT} />
      <Rect x={4} y={4} width={10} height={7} rx={2} fill={COLORS.BLUE} />
      <Rect y={27} width={18} height={12} fill={COLORS.WHITE} />
      <Rect x={22} width={28} height={50} rx={3} fill={COLORS.YELLOW} />
      <Path d="M22 7h28" stroke={COLORS.PINK} strokeWidth={4} />
      <Circle cx={36} cy={26} r={8} fill={COLORS.WHITE} />
      <Path d="M32 30c-1-6 3-9 8-8 1 5-2 9-8 8Z" fill={COLORS.GREEN_DARK} />
      <Path d="M30 41h12" stroke={COLORS.BLUE} strokeWidth={3} strokeLinecap="round" />
      <Rect x={54} y={24} width={22} height={26} rx={5} fill={COLORS.ORANGE} />
      <Rect x={56} y={18} width={18} height={6} rx={2} fill={COLORS.BLUE} />
      <Rect x={58} y={32} width={14} height={10} rx={2} fill={COLORS.WHITE} />
    </G>
  );
}

/** A per cent sign with its centre at the origin. */
export function Percent({ transform, color = COLORS.WHITE }: { transform: string; color?: string }) {
  return (
    <G transform={transform} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round">
      <Circle cx={-7} cy={-7} r={3.5} />
      <Circle cx={7} cy={7} r={3.5} />
      <Path d="M-9 10 9-10" />
    </G>
  );
}

function Plus({ x, y, fill }: { x: number; y: number; fill: string }) {
  return (
    <G transform={`translate(${x} ${y})`} stroke={COLORS.WHITE}>
      <Circle r={16} fill={fill} strokeWidth={2.5} />
      <Path d="M0-7V7M-7 0H7" strokeWidth={4} strokeLinecap="round" />
    </G>
  );
}

export function AddProductsPicture() {
  return (
    <Svg width={140} height={80} viewBox="0 0 140 80">
      <Groceries transform="translate(27 2)" />
      <Path d="M20 46h90l-6 28a5 5 0 0 1-5 4H31a5 5 0 0 1-5-4Z" fill={COLORS.BLUE} />
      <Rect x={15} y={42} width={100} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />
      <Path
        d="m40 58 1 13M56 58v13M72 58v13"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Plus x={108} y={61} fill={COLORS.PINK} />
    </Svg>
  );
}

/** A market stall with an awning. */
export function MyProductsPicture() {
  return (
    <Svg width={150} height={86} viewBox="0 0 150 86">
      <Rect x={24} y={14} width={102} height={62} fill={COLORS.WHITE} />
      <Groceries transform="translate(42 31) scale(.86)" />
      <Path
        d="M25 1h100l10 15a10 9 0 0 1-20 0 10 9 0 0 1-20 0 10 9 0 0 1-20 0 10 9 0 0 1-20 0 10 9 0 0 1-20 0 10 9 0 0 1-20 0Z"
        fill={COLORS.PINK}
      />
      <Path
        d="M42 1h16l-3 15a10 9 0 0 1-20 0ZM75 1h17l3 15a10 9 0 0 1-20 0ZM108 1h17l10 15a10 9 0 0 1-20 0Z"
        fill={COLORS.PINK_LIGHT}
      />
      <Rect x={16} y={74} width={118} height={10} rx={4} fill={COLORS.BLUE} />
    </Svg>
  );
}

/** A price tag. */
export function AddOffersPicture() {
  return (
    <Svg width={140} height={80} viewBox="0 0 140 80">
      <G transform="rotate(-14 66 40)">
        <Path d="M44 15h56a6 6 0 0 1 6 6v38a6 6 0 0 1-6 6H44L22 43a4 4 0 0 1 0-6Z" fill={COLORS.BLUE} />
        <Circle cx={38} cy={40} r={4.5} fill={COLORS.WHITE} />
        <Path
          d="M38 40C24 44 8 36 14 22"
          fill="none"
          stroke={COLORS.PINK}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
        <Percent transform="translate(72 40) scale(1.3)" color={COLORS.YELLOW} />
      </G>
      <Plus x={110} y={60} fill={COLORS.GREEN_DARK} />
    </Svg>
  );
}

const TICKET =
  'M5 0h90a5 5 0 0 1 5 5v13a7 7 0 0 0 0 14v13a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5V32a7 7 0 0 0 0-14V5a5 5 0 0 1 5-5Z';

/** Two coupons. */
export function MyOffersPicture() {
  return (
    <Svg width={150} height={86} viewBox="0 0 150 86">
      <Path d={TICKET} transform="translate(16 20) rotate(-11)" fill={COLORS.PINK} />
      <G transform="translate(32 26) rotate(4)">
        <Path d={TICKET} fill={COLORS.YELLOW} />
        <Percent transform="translate(28 25)" color={COLORS.BLUE} />
        <Path d="M49 4v42" stroke={COLORS.BLUE} strokeWidth={1.5} strokeDasharray="4 4" />
        <Path d="M59 19h25M59 31h16" stroke={COLORS.BLUE} strokeWidth={5} strokeLinecap="round" />
      </G>
    </Svg>
  );
}
