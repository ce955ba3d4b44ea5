/*
 * Paints a shop scene from back to front: wall and goods, posts, a raised arm, the shopkeeper, the
 * counter, the things standing on it and finally the awning. Nothing is clipped, so the order of
 * the elements alone decides what hides what. The component holds no state and hands its props to
 * the root Svg.
 */
import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { KIROVO_LETTERS } from './parts/letters';
import { PERSON } from './parts/palette';
import { Shopkeeper } from './parts/Shopkeeper';
import { Svg } from './parts/Svg';

/**
 * Stripes are 21.3 wide and start about two widths apart, at x 5, 47.6, 90.1 and 132.7. Each drops
 * to y 31 and closes with an arc 9 deep, so the hem hangs down to y 40. The gaps belong to the
 * white stripes, so the two strings have to be changed together.
 */
const PINK_STRIPES =
  'M5 14h21.3v17a10.64 9 0 0 1-21.3 0V14ZM47.6 14h21.3v17a10.64 9 0 0 1-21.3 0V14ZM90.1 14h21.3v17a10.64 9 0 0 1-21.3 0V14ZM132.7 14h21.3v17a10.64 9 0 0 1-21.3 0V14Z';
/**
 * Each stripe starts where a pink one ends, as in 5 + 21.3 = 26.3, so the seven together span x 5
 * to 154.
 */
const WHITE_STRIPES =
  'M26.3 14h21.3v17a10.64 9 0 0 1-21.3 0V14ZM68.9 14h21.3v17a10.64 9 0 0 1-21.3 0V14ZM111.4 14h21.3v17a10.64 9 0 0 1-21.3 0V14Z';

/** A shopkeeper greets from behind the counter. */
export function ActivateStoreIllustration(props: SvgProps) {
  // The posts run from y 30 to 110 so that the awning and the counter top cover their ends, and
  // the rail at y 8 to 17 hides the stripes' straight upper edge at y 14. The lettering's stroke
  // of 8 shrinks with its group to about 3.3 units (8 × 0.41).
  return (
    <Svg width={159} height={159} viewBox="0 0 159 159" fill="none" {...props}>
      <Rect x={15} y={24} width={129} height={90} fill={COLORS.BLUE_LIGHT_80} />
      <Path d="M24 62h24M112 60h24" stroke={COLORS.BLUE_LIGHT} strokeWidth={3} strokeLinecap="round" />
      <Path d="M27 50h7v10h-7zM115 48h8v10h-8z" fill={COLORS.YELLOW} />
      <Path d="M37 47h8v13h-8zM126 51h7v7h-7z" fill={COLORS.PINK_LIGHT} />
      <Path d="M17 30v80M142 30v80" stroke={COLORS.BLUE} strokeWidth={4} />

      <Path d="M61 103c-10-3-17-10-20-20" stroke={COLORS.YELLOW} strokeWidth={11} strokeLinecap="round" />
      <Circle cx={39.5} cy={79} r={5.2} fill={PERSON.SKIN} />
      <Path
        d="M36.5 77l-2.5-6.5M39 75.5l-.5-7.5M42 76l1.5-7M44 79.5l4.5-4"
        stroke={PERSON.SKIN}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Shopkeeper mood="happy" />

      <Path d="M10 110h139v37a7 7 0 0 1-7 7H17a7 7 0 0 1-7-7v-37Z" fill={COLORS.BLUE} />
      <Rect x={4} y={105} width={151} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />
      <G transform="translate(46 123) scale(0.41)">
        <Path
          d={KIROVO_LETTERS}
          stroke={COLORS.WHITE}
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>

      <Path
        d="M13 93.5c.5 7 6 11.5 13 11.5 5 0 8.5-2 10-5.5-5 .5-11 .5-17.5-8l-.5-3c-.5-1.5-3-1.5-3.5 0-.3 1.5-1.5 2.5-1.5 5Z"
        fill={COLORS.YELLOW}
        stroke={COLORS.YELLOW_DARK}
      />
      <Path
        d="M43 91c0-2 1.5-3 1.5-5h6c0 2 1.5 3 1.5 5v11.5a2.5 2.5 0 0 1-2.5 2.5h-4a2.5 2.5 0 0 1-2.5-2.5V91Z"
        fill={COLORS.WHITE}
      />
      <Path d="M43 93.5h9v6h-9z" fill={COLORS.BLUE_LIGHT} />
      <Rect x={44.5} y={82} width={6} height={4.5} rx={1} fill={COLORS.BLUE} />
      <Path
        d="M109 92c-3-2-9-1-9 5 0 4.5 3 8 6 8 1.2 0 1.8-.5 3-.5s1.800.5 3 .5c3 0 6-3.5 6-8 0-6-6-7-9-5Z"
        fill={COLORS.RED_NEW}
      />
      <Path d="M109 92c0-2 .5-3.5 2-4.5" stroke={PERSON.HAIR} strokeWidth={1.5} strokeLinecap="round" />
      <Path d="M111 90c1-2.5 3.5-3 5.5-2.5-.5 2-3 3.5-5.5 2.5Z" fill={COLORS.GREEN_DARK} />
      <Path d="M133 98v6M127 105h12" stroke={PERSON.HAIR} strokeWidth={3} strokeLinecap="round" />
      <Rect x={121} y={78} width={25} height={20} rx={3} fill={PERSON.HAIR} />
      <Rect x={123.5} y={80.5} width={20} height={15} rx={1.5} fill={COLORS.WHITE} />
      <Path
        d="M126.5 84.5h9M126.5 88h13.5M126.5 91.5h6"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={1.7}
        strokeLinecap="round"
      />

      <Path d={WHITE_STRIPES} fill={COLORS.WHITE} />
      <Path d={PINK_STRIPES} fill={COLORS.PINK} />
      <Rect x={3} y={8} width={153} height={9} rx={4.5} fill={COLORS.BLUE} />
    </Svg>
  );
}
