/*
 * Paints a wide coupon strip with lettering, an underline and a rider on a scooter. The lettering
 * and the rider are drawn in their own coordinates and placed by group transforms, while the rest
 * uses the 410 by 90 canvas directly.
 */
import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { RiderOnScooter } from './parts/RiderOnScooter';
import { Svg } from './parts/Svg';

/**
 * Filled outlines in a tall coordinate system, about 920 units wide. They start at the origin's
 * level and reach up to about y -120, so the group's translation sets the bottom edge of the
 * lettering, not its top. In the first shape the inner contour runs against the outer one, which
 * keeps its hole open under SVG's default fill rule.
 */
const ORDER_ONLINE =
  'M125-58q0 12-5 23q-4 11-12 19q-8 8-19 13q-11 4-25 4q-13 0-25-4q-11-5-19-13q-8-8-12-19q-4-11-4-23q0-13 4-24q4-11 12-19q8-8 19-12q12-5 25-5q14 0 25 5q11 4 19 12q8 8 12 19q5 11 5 24zM97-58q0-9-2-16q-3-7-7-12q-4-4-10-7q-6-3-14-3q-8 0-14 3q-6 3-10 7q-4 5-7 12q-2 7-2 16q0 8 2 15q3 7 7 12q4 5 10 7q6 3 14 3q8 0 14-3q6-2 10-7q4-5 7-12q2-7 2-15zM138 0v-83h14q2 0 3 0q2 1 2 1q1 1 2 2q0 1 1 3l1 8q4-7 10-11q6-5 13-5q5 0 9 3l-4 18q0 2-1 3q-1 0-2 0q-2 0-4 0q-1 0-4 0q-10 0-16 10v51zM262 0q-2 0-4-1q-2-1-2-3l-2-6q-3 2-5 4q-3 2-6 4q-3 2-7 2q-4 1-8 1q-6 0-12-3q-5-2-9-8q-4-5-7-13q-2-8-2-18q0-9 3-17q2-8 7-14q5-6 11-9q7-4 15-4q6 0 10 2q5 2 8 5v-42h25v120zM237-18q3 0 5 0q2-1 4-2q2-1 3-2q2-2 3-4v-35q-2-3-6-4q-3-1-6-1q-4 0-7 1q-3 1-5 4q-2 3-3 8q-1 5-1 12q0 6 1 11q1 4 2 7q2 3 4 4q3 1 6 1zM332-84q8 0 15 2q7 3 12 8q5 5 8 12q2 7 2 16q0 3 0 4q0 2-1 3q0 1-2 2q-1 0-2 0h-48q1 10 6 15q5 5 13 5q5 0 8-1q3-1 5-3q3-1 5-2q2-1 4-1q3 0 5 2l7 9q-4 4-8 7q-5 3-10 5q-4 1-9 2q-5 0-9 0q-9 0-16-3q-8-2-14-8q-5-6-9-14q-3-8-3-19q0-9 3-16q3-7 8-13q5-6 13-9q7-3 17-3zM332-67q-7 0-11 4q-4 4-5 12h31q0-3-1-6q0-3-2-5q-2-2-5-4q-3-1-7-1zM384 0v-83h14q2 0 3 0q2 1 2 1q1 1 2 2q0 1 0 3l2 8q4-7 10-11q6-5 12-5q6 0 10 3l-4 18q0 2-1 3q-1 0-2 0q-2 0-4 0q-2 0-4 0q-10 0-16 10v51zM517-84q10 0 18 3q7 3 13 8q6 6 9 14q3 7 3 17q0 10-3 18q-3 8-9 14q-6 5-13 8q-8 3-18 3q-9 0-17-3q-8-3-13-8q-6-6-9-14q-3-8-3-18q0-10 3-17q3-8 9-14q5-5 13-8q8-3 17-3zM517-17q9 0 13-6q4-6 4-19q0-12-4-18q-4-6-13-6q-8 0-12 6q-5 6-5 18q0 13 5 19q4 6 12 6zM573 0v-83h16q2 0 4 1q1 1 2 3l1 5q3-2 5-4q3-2 6-3q3-2 6-2q3-1 7-1q7 0 12 2q6 2 9 7q4 4 6 10q1 5 1 12v53h-24v-53q0-6-3-9q-3-4-8-4q-4 0-8 2q-4 2-7 5v59zM692-120v120h-25v-120zM737-83v83h-25v-83zM740-106q0 3-1 6q-1 2-3 4q-2 2-5 4q-3 1-6 1q-3 0-6-1q-2-2-4-4q-2-2-4-4q-1-3-1-6q0-3 1-5q2-3 4-5q2-2 4-3q3-1 6-1q3 0 6 1q3 1 5 3q2 2 3 5q1 2 1 5zM757 0v-83h16q2 0 4 1q1 1 2 3l1 5q3-2 5-4q3-2 6-3q3-2 6-2q3-1 7-1q7 0 12 2q6 2 9 7q4 4 6 10q1 5 1 12v53h-24v-53q0-6-3-9q-3-4-8-4q-4 0-8 2q-4 2-7 5v59zM886-84q8 0 15 2q7 3 11 8q5 5 8 12q3 7 3 16q0 3 0 4q-1 2-1 3q-1 1-2 2q-1 0-3 0h-48q2 10 7 15q5 5 13 5q4 0 7-1q4-1 6-3q2-1 4-2q2-1 5-1q3 0 4 2l7 9q-3 4-8 7q-4 3-9 5q-5 1-9 2q-5 0-9 0q-9 0-17-3q-7-2-13-8q-6-6-9-14q-3-8-3-19q0-9 2-16q3-7 9-13q5-6 13-9q7-3 17-3zM886-67q-7 0-11 4q-4 4-5 12h31q0-3-1-6q-1-3-3-5q-1-2-4-4q-3-1-7-1z';

/** The bottom of a coupon, with an order on its way. The left quarter is free for the logo. */
export function CouponFooter(props: SvgProps) {
  // Scaling happens before the translation: the point (100, -100) of the lettering lands at (143,
  // 31). The lettering therefore starts near x 131, in line with the underline, and leaves the
  // left quarter, up to x 102.5, empty apart from the background and the yellow line. That line
  // comes last so that it runs over the artwork.
  return (
    <Svg width={410} height={90} viewBox="0 0 410 90" fill="none" {...props}>
      <Rect width={410} height={90} fill={COLORS.PINK} />
      <Circle cx={330} cy={76} r={74} fill={COLORS.PINK_LIGHT} fillOpacity={0.35} />
      <Circle cx={396} cy={30} r={46} fill={COLORS.PINK_LIGHT} fillOpacity={0.35} />
      <G transform="translate(130 44) scale(0.13)">
        <Path d={ORDER_ONLINE} fill={COLORS.WHITE} />
      </G>
      <Path d="M131 60h78" stroke={COLORS.YELLOW} strokeWidth={4} strokeLinecap="round" />
      <G transform="translate(290 2) scale(0.58)">
        <RiderOnScooter />
      </G>
      <Path d="M274 46h18M266 58h22M276 70h16" stroke={COLORS.WHITE} strokeWidth={3} strokeLinecap="round" />
      <Path d="M0 85h410" stroke={COLORS.YELLOW} strokeWidth={2} />
    </Svg>
  );
}
