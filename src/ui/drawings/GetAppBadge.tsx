/*
 * Draws a white plate with a phone on the left and two lines of lettering on the right. The upper
 * line is a filled outline and the lower one is stroked, so the two take their thickness from
 * different places. Group transforms bring both to the size of the plate.
 */
import { G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { KIROVO_LETTERS } from './parts/letters';
import { Svg } from './parts/Svg';

/**
 * Filled outlines about 460 units wide. They reach up to about y -67 and down to y 15, below the
 * origin. At the scale of 0.112 they end near x 85 and stay within y 7 to 16.2, just above the
 * second line's origin at y 18.5.
 */
const GET_THE_APP =
  'M36-9q5 0 8-1q3 0 5-2v-12h-8q-1 0-2 0q0-1 0-2v-7h21v27q-2 2-5 3q-2 1-6 2q-3 1-6 1q-3 1-7 1q-8 0-14-3q-6-2-10-7q-4-4-7-10q-2-6-2-14q0-7 2-13q3-6 7-11q4-4 11-6q6-3 14-3q8 0 13 3q6 2 10 6l-3 5q-1 2-3 2q-1 0-2-1q-2-1-3-2q-2 0-3-1q-2-1-5-1q-2 0-5 0q-5 0-8 1q-4 2-7 5q-3 3-4 7q-2 4-2 9q0 6 2 10q1 5 4 8q3 3 7 4q4 2 8 2zM90-47q4 0 8 2q4 1 6 4q3 2 5 6q1 4 1 9q0 1 0 2q0 1 0 1q-1 1-1 1q-1 0-1 0h-29q0 7 4 11q3 3 9 3q2 0 4-1q2 0 4-1q1-1 2-1q1-1 2-1q1 0 2 0q0 1 0 1l4 4q-2 2-4 4q-3 1-5 2q-3 1-5 1q-3 1-5 1q-5 0-9-2q-4-2-8-5q-3-3-4-7q-2-5-2-11q0-5 1-9q2-4 5-7q3-3 7-5q4-2 9-2zM90-39q-5 0-7 3q-3 3-4 8h21q0-3-1-4q0-2-1-4q-2-1-3-2q-2-1-5-1zM134 1q-6 0-9-4q-3-3-3-9v-26h-5q-1 0-1 0q-1-1-1-2v-5l7-1l3-12q0-1 1-2q0 0 1 0h6v14h12v8h-12v25q0 2 1 4q1 1 3 1q1 0 2 0q0-1 1-1q0 0 1-1q0 0 1 0q0 0 0 0q1 1 1 1l3 6q-2 2-5 3q-3 1-7 1zM186 1q-6 0-9-4q-3-3-3-9v-26h-5q-1 0-1 0q-1-1-1-2v-5l8-1l2-12q0-1 1-2q0 0 1 0h6v14h12v8h-12v25q0 2 1 4q1 1 3 1q1 0 2 0q1-1 1-1q1 0 1-1q0 0 1 0q0 0 1 0q0 1 0 1l4 6q-3 2-6 3q-3 1-7 1zM206 0v-67h11v26q3-3 6-4q3-2 8-2q4 0 7 1q2 2 4 4q2 2 3 6q1 3 1 7v29h-11v-29q0-5-2-7q-2-2-6-2q-2 0-5 1q-2 1-5 4v33zM276-47q5 0 8 2q4 1 7 4q2 2 4 6q1 4 1 9q0 1 0 2q0 1 0 1q0 1-1 1q0 0-1 0h-29q1 7 4 11q3 3 9 3q3 0 5-1q2 0 3-1q1-1 3-1q1-1 2-1q0 0 1 0q0 1 1 1l3 4q-2 2-4 4q-2 1-5 2q-2 1-5 1q-3 1-5 1q-5 0-9-2q-4-2-7-5q-3-3-5-7q-2-5-2-11q0-5 2-9q1-4 4-7q3-3 7-5q4-2 9-2zM277-39q-5 0-8 3q-3 3-3 8h20q0-3 0-4q-1-2-2-4q-1-1-3-2q-2-1-4-1zM359 0h-5q-2 0-3 0q0-1-1-2l-1-4q-2 2-3 3q-2 1-4 2q-2 1-4 1q-2 1-4 1q-3 0-6-1q-2-1-4-2q-2-2-3-4q-1-3-1-6q0-2 2-5q1-2 4-5q4-2 9-3q5-1 13-1v-3q0-5-2-7q-2-2-6-2q-2 0-4 0q-2 1-3 2q-1 1-3 1q-1 1-2 1q-1 0-2-1q-1 0-1-1l-2-4q8-7 19-7q4 0 7 1q3 2 5 4q3 2 4 6q1 3 1 7zM337-7q2 0 4 0q1-1 2-1q2-1 3-2q1-1 2-2v-8q-5 1-8 1q-3 1-5 2q-2 1-3 2q-1 1-1 3q0 3 2 4q2 1 4 1zM370 15v-61h7q1 0 2 0q0 1 1 2v4q3-3 7-5q3-2 8-2q4 0 7 2q3 1 6 4q2 3 3 7q1 5 1 11q0 5-1 9q-1 5-4 8q-3 3-6 5q-4 2-8 2q-4 0-7-2q-3-1-5-3v19zM391-38q-3 0-5 1q-3 2-5 4v21q2 2 4 3q2 1 5 1q2 0 4-1q3-1 4-3q1-2 2-4q1-3 1-7q0-4-1-7q0-3-2-5q-1-2-3-2q-1-1-4-1zM421 15v-61h7q1 0 1 0q1 1 1 2l1 4q3-3 7-5q3-2 8-2q4 0 7 2q3 1 6 4q2 3 3 7q1 5 1 11q0 5-1 9q-2 5-4 8q-3 3-6 5q-4 2-9 2q-3 0-6-2q-3-1-5-3v19zM442-38q-3 0-6 1q-2 2-4 4v21q2 2 4 3q2 1 5 1q2 0 4-1q2-1 4-3q1-2 2-4q1-3 1-7q0-4-1-7q-1-3-2-5q-1-2-3-2q-1-1-4-1z';

/** Invites customers to the marketplace's app. The bottom quarter is free for a text. */
export function GetAppBadge(props: SvgProps) {
  // The plate stops at y 36 of 50, which leaves the strip below it free. The phone keeps 5 units
  // of space above and below, and its arrow is centred on x 17. The scale also shrinks the stroke
  // of the lower lettering: 8 times 0.318 is about 2.5 units, so a new scale changes its weight as
  // well as its size.
  return (
    <Svg width={100} height={50} viewBox="0 0 100 50" fill="none" {...props}>
      <Rect width={100} height={36} rx={7} fill={COLORS.WHITE} />
      <Rect x={9} y={5} width={16} height={26} rx={3} fill={COLORS.BLUE} />
      <Path
        d="M17 10.5v9M13 16l4 4 4-4M13.5 25h7"
        stroke={COLORS.YELLOW}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <G transform="translate(33 14.5) scale(0.112)">
        <Path d={GET_THE_APP} fill={COLORS.BLUE} />
      </G>
      <G transform="translate(33 18.5) scale(0.318)">
        <Path
          d={KIROVO_LETTERS}
          stroke={COLORS.PINK}
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
