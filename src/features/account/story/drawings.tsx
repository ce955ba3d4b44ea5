import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { PhotoPlaceholder } from '@/ui/drawings/parts/PhotoPlaceholder';
import { PERSON } from '@/ui/drawings/parts/palette';
import { COLORS } from '@/ui/theme';

const SHELF_GOODS = [COLORS.PINK_LIGHT, COLORS.YELLOW_DARK, COLORS.GREEN, COLORS.BLUE_LIGHT, COLORS.ORANGE];

/** A shop owner behind the counter. The drawing continues on both sides, for wide screens. */
export function SamplePortrait(props: SvgProps) {
  return (
    <PhotoPlaceholder {...props}>
      {[26, 54].map((shelf, row) => (
        <G key={shelf}>
          {Array.from({ length: 20 }, (_, place) => place * 13 - 76).map((x, place) => {
            const height = 11 + ((place * 2 + row) % 3) * 3;
            const fill = SHELF_GOODS[(place + row * 2) % SHELF_GOODS.length];
            return (
              <Rect
                key={x}
                x={x}
                y={shelf - height}
                width={9}
                height={height}
                rx={1.5}
                fill={fill}
                opacity={0.6}
              />
            );
          })}
          <Rect x={-100} y={shelf} width={300} height={2.5} fill={COLORS.BLUE_LIGHT} />
        </G>
      ))}
      <Path d="M24 90c0-17 9-27 26-27s26 10 26 27H24Z" fill={COLORS.BLUE} />
      <Path d="M44.5 54h11v10L50 71l-5.5-7V54Z" fill={PERSON.SHADE} />
      <Rect x={37} y={27} width={26} height={32} rx={13} fill={PERSON.SKIN} />
      <Path
        d="M36.5 42c-2-12 4-18 13.5-18s15.5 6 13.5 18c-1.5-3-2.5-6-3-8.5-6 2-14 2-21 0-.5 2.5-1.5 5.5-3 8.5Z"
        fill={PERSON.HAIR}
      />
      <Circle cx={45} cy={42} r={1.3} fill={PERSON.HAIR} />
      <Circle cx={55} cy={42} r={1.3} fill={PERSON.HAIR} />
      <Path d="M43.5 49.5c2.5-3 5-2.5 6.5-1.5 1.5-1 4-1.5 6.5 1.5-4 .8-9 .8-13 0Z" fill={PERSON.HAIR} />
      <Path d="M46.5 52c2 2.3 5 2.3 7 0" stroke={COLORS.WHITE} strokeWidth={1.4} strokeLinecap="round" />
      <Rect x={-100} y={86} width={300} height={114} fill={COLORS.BLUE_LIGHT} />
      <Rect x={-100} y={86} width={300} height={3.5} fill={COLORS.BLUE_DARK} />
    </PhotoPlaceholder>
  );
}

/** Examples for the three videos: the entrance, the aisles, and products on offer. */
const SCENES = [
  'M22 24h56l5 13a6.6 6.6 0 0 1-13.2 0 6.6 6.6 0 0 1-13.2 0 6.6 6.6 0 0 1-13.2 0 6.6 6.6 0 0 1-13.2 0A6.6 6.6 0 0 1 17 37l5-13ZM23 45v33h54V45M39 78V53h22v25M50 53v25',
  'M20 24l19 13v22L20 78V24ZM80 24 61 37v22l19 19V24ZM20 42l19 2.5M20 60l19-8M80 42l-19 2.5M80 60l-19-8M39 59h22M44 27h12',
  'M24 38h32l3 38H21l3-38ZM32 45V33a8 8 0 0 1 16 0v12M34 67l12-13M35 55h.1M45 66h.1M62 50h15l2 26H66M66 50v-8h7v8',
];

export function VideoPlaceholder({ slot, ...props }: SvgProps & { slot: number }) {
  return (
    <PhotoPlaceholder {...props}>
      <Path
        d={SCENES[slot]}
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={77} cy={77} r={14} fill={COLORS.BLUE} stroke={COLORS.BLUE_LIGHTER} strokeWidth={3} />
      <Rect x={69} y={72.5} width={11} height={9} rx={2} fill={COLORS.WHITE} />
      <Path d="M81 76l4.5-2.8v7.6L81 78v-2Z" fill={COLORS.WHITE} />
    </PhotoPlaceholder>
  );
}
