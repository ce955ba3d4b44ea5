/*
 * Draws product packs and loose goods as lists of shapes on a canvas of about 100 by 100 units,
 * mostly in tones of one given colour. A table maps each name to a function that makes the shapes
 * and, where there is a label, to the area for it. `drawPack` looks up the name, makes the shapes
 * and adds the label after them, since later shapes cover earlier ones. The label's text is shrunk
 * and wrapped by `label` until it fits. An unknown name gives undefined, and small packs take the
 * same path with an empty text.
 */
import { label } from './label';
import { ellipse, type Point, placed, polygon, rect, type Shape, shade } from './shapes';

const INK = '#22313f';
const PAPER = '#ffffff';
const METAL = '#c3ccd6';
const GREEN = '#3a8f3a';
const TWINE = '#b5651d';

/** The area of a pack's label. */
type Place = [x: number, y: number, width: number, height: number];

/**
 * Both members use the same coordinates. The label is painted over the shapes, so `tag` has to lie
 * on the front of the pack: moving the body means moving the tag too.
 */
interface PackDrawing {
  shapes: (colour: string) => Shape[];
  /** Loose goods have no label. */
  tag?: Place;
}

/**
 * Flattens the results, so one item can give several shapes and the whole can be spread into a
 * pack's list.
 */
const each = <T>(items: T[], draw: (item: T, index: number) => Shape[]) => items.flatMap(draw);
const gleam = (colour: string, x: number, y: number, height: number) =>
  rect(shade(colour, 0.4), x, y, 3, height, 1.5);

/** A crescent around a point, thick in the middle and thin at the ends. Angles are fractions of a full turn. */
function crescent(
  fill: string,
  [cx, cy]: Point,
  radius: number,
  from: number,
  to: number,
  thickness: number,
) {
  // One edge of the crescent, outer for side 1 and inner for -1. At the ends the sine is 0, which
  // leaves a width of 2; in the middle the width is the thickness plus 2, so 12 gives 14. The
  // square root makes it swell early: a tenth of the way along, the added part already has 56% of
  // its full size.
  const edge = (side: number) =>
    Array.from({ length: 21 }, (_, step): Point => {
      // Angle 0 points right and, as y grows downwards, 0.25 points down and 0.75 up. The 21
      // points make 20 steps, so both ends are met exactly.
      const angle = (from + ((to - from) * step) / 20) * Math.PI * 2;
      const distance = radius + side * (1 + (thickness / 2) * Math.sin((step / 20) * Math.PI) ** 0.5);
      return [cx + distance * Math.cos(angle), cy + distance * Math.sin(angle)];
    });
  // The inner edge runs backwards, so that the outline goes out along one side and returns along
  // the other. In the same direction it would cross itself.
  return polygon(fill, ...edge(1), ...edge(-1).reverse());
}

/** The zigzag seam at the top of a bag, from left to right. */
const seam = (fill: string, from: number, to: number, y: number, teeth: number) =>
  polygon(
    fill,
    [from, y + teeth * -3],
    ...Array.from(
      { length: 21 },
      (_, tooth): Point => [from + ((to - from) * tooth) / 20, y + (tooth % 2) * teeth],
    ),
    [to, y + teeth * -3],
  );

/**
 * The lighter disc is smaller by 1.5 and moved by 1 up and left, which leaves a dark rim of 0.5 at
 * the left and top but 2.5 at the right and bottom. The radius must stay above 1.5.
 */
const round = (colour: string, x: number, y: number, radius: number) => [
  ellipse(shade(colour, -0.2), x, y, radius),
  ellipse(colour, x - 1, y - 1, radius - 1.5),
  ellipse(shade(colour, 0.45), x - radius * 0.4, y - radius * 0.4, radius * 0.24, radius * 0.14, -0.1),
];

/**
 * Checked with `satisfies` instead of a type annotation, so that the exact names survive for
 * `Pack` while every entry still has to be a valid drawing.
 */
const PACKS = {
  sack: {
    tag: [25, 42, 50, 38],
    // The bunched top ends at y 20 and the shoulders begin at 19, so no gap opens between them.
    // The tie, at 17 to 21, covers the joint.
    shapes: (colour) => [
      polygon(shade(colour, -0.15), [32, 5], [43, 9], [50, 4], [57, 9], [68, 5], [59, 20], [41, 20]),
      polygon(colour, [41, 19], [59, 19], [81, 40], [19, 40]),
      rect(colour, 17, 32, 66, 62, 12),
      rect(shade(colour, -0.4), 38, 17, 24, 4, 2),
      ...each([-1, 0, 1], (ear) => [
        ellipse(shade(colour, 0.55), 50 + ear * 6, 33 + Math.abs(ear), 2, 5, ear * 0.1),
      ]),
      rect(shade(colour, -0.18), 21, 85, 58, 3, 1.5),
    ],
  },
  pouch: {
    tag: [26, 19, 48, 37],
    // The sign of the last argument of `seam` flips the strip. At the top, -2 puts its straight
    // edge at 7 + 6 = 13 and the teeth up to 5; at the bottom, 2 puts the edge at 87 and the teeth
    // down to 95.
    shapes: (colour) => [
      polygon(colour, [20, 10], [80, 10], [77, 28], [78, 72], [80, 90], [20, 90], [22, 72], [23, 28]),
      seam(shade(colour, -0.25), 20, 80, 7, -2),
      seam(shade(colour, -0.25), 20, 80, 93, 2),
      ellipse(shade(colour, 0.55), 50, 71, 15, 10),
      polygon(PAPER, [32, 72], [68, 72], [64, 79], [58, 83], [42, 83], [36, 79]),
    ],
  },
  box: {
    tag: [19, 31, 52, 40],
    // The top is lighter and the side darker than the front. The three faces share corners such as
    // 76, 22, so they must be moved together.
    shapes: (colour) => [
      polygon(shade(colour, 0.3), [14, 22], [28, 10], [88, 10], [76, 22]),
      polygon(shade(colour, -0.25), [76, 22], [88, 10], [88, 80], [76, 92]),
      rect(colour, 14, 22, 62, 70),
      polygon(shade(colour, 0.35), [14, 84], [76, 75], [76, 81], [14, 90]),
    ],
  },
  bottle: {
    tag: [30, 46, 40, 38],
    shapes: (colour) => [
      polygon(colour, [43, 12], [57, 12], [58, 22], [70, 38], [30, 38], [42, 22]),
      rect(shade(colour, -0.4), 41, 3, 18, 10, 2),
      rect(colour, 28, 32, 44, 65, 9),
      gleam(colour, 35, 33, 10),
    ],
  },
  jerrycan: {
    tag: [26, 44, 48, 40],
    // The handle runs from the left (0.5) over the top to just past the right (1.03). It comes
    // first so that the body, from y 28, hides its feet.
    shapes: (colour) => [
      crescent(shade(colour, -0.15), [60, 30], 17, 0.5, 1.03, 5),
      rect(shade(colour, -0.45), 25, 9, 16, 10, 2),
      rect(colour, 27, 18, 12, 14),
      rect(colour, 20, 28, 60, 66, 9),
      rect(shade(colour, 0.35), 27, 35, 46, 3, 1.5),
    ],
  },
  spray: {
    tag: [32, 46, 36, 40],
    shapes: (colour) => [
      rect(METAL, 44, 16, 12, 18),
      polygon(shade(colour, -0.4), [28, 7], [60, 5], [64, 18], [42, 18], [28, 13]),
      polygon(shade(colour, -0.4), [37, 15], [42, 17], [36, 29], [33, 28]),
      rect(colour, 30, 31, 40, 65, 10),
      ...each([5, 10, 15], (y, drop) => [ellipse(shade(colour, 0.5), 20 - (drop % 2) * 4, y, 1.6)]),
    ],
  },
  jar: {
    tag: [25, 41, 50, 38],
    // The pale neck spans y 18 to 28, but the lid ends at 21 and the body starts at 25, so only 4
    // units of it show.
    shapes: (colour) => [
      rect(shade(colour, 0.55), 30, 18, 40, 10),
      rect(colour, 21, 25, 58, 68, 11),
      rect(shade(colour, -0.4), 26, 8, 48, 13, 3),
      ...each([32, 41, 50, 59, 68], (x) => [rect(shade(colour, -0.2), x - 0.7, 11, 1.4, 7)]),
      gleam(colour, 28, 30, 8),
    ],
  },
  tub: {
    tag: [25, 42, 50, 34],
    // The lower ellipse is as wide as the bottom of the tapered side, 23 to 77, and rounds it off.
    // The two at the top lie 4 units apart, which gives the lid its thickness.
    shapes: (colour) => [
      polygon(colour, [14, 32], [86, 32], [77, 84], [23, 84]),
      ellipse(colour, 50, 84, 27, 5),
      ellipse(shade(colour, -0.3), 50, 31, 40, 8),
      ellipse(shade(colour, 0.5), 50, 27, 40, 8),
    ],
  },
  tin: {
    tag: [26, 35, 48, 40],
    shapes: (colour) => [
      ellipse(METAL, 50, 87, 29, 7),
      ellipse(colour, 50, 84, 28, 6),
      rect(colour, 22, 16, 56, 68),
      ellipse(METAL, 50, 16, 29, 8),
      ellipse(shade(METAL, 0.5), 50, 15.5, 24, 5),
    ],
  },
  can: {
    tag: [32, 30, 36, 34],
    // The metal shows only above and below the coloured body, 5 units at the top and 4 at the
    // bottom. The bubbles start below the label, which ends at y 64.
    shapes: (colour) => [
      rect(METAL, 33, 7, 34, 88, 3),
      rect(colour, 28, 12, 44, 79, 7),
      rect(shade(METAL, -0.3), 45, 5, 12, 3, 1.5),
      ...each([38, 47, 55, 63], (x, bubble) => [ellipse(shade(colour, 0.5), x, 73 + (bubble % 2) * 8, 2.6)]),
    ],
  },
  carton: {
    tag: [25, 37, 42, 38],
    shapes: (colour) => [
      rect(shade(colour, -0.1), 30, 5, 44, 7),
      polygon(shade(colour, 0.4), [30, 12], [74, 12], [70, 30], [22, 30]),
      polygon(shade(colour, -0.25), [74, 12], [81, 26], [81, 89], [70, 95], [70, 30]),
      rect(colour, 22, 30, 48, 65),
      ellipse(PAPER, 49, 21, 6, 4),
      ellipse(shade(colour, 0.5), 46, 85, 13, 5),
    ],
  },
  tube: {
    tag: [33, 19, 34, 40],
    // The ends of the light stripe follow the tapering sides: at y 63 the right side is at about x
    // 68.1 and the stripe ends at 68. A change to the taper needs new stripe corners.
    shapes: (colour) => [
      polygon(colour, [24, 8], [76, 8], [66, 78], [34, 78]),
      rect(shade(colour, -0.25), 24, 4, 52, 7, 1),
      polygon(shade(colour, 0.45), [33, 70], [68, 63], [67.4, 68], [33.6, 75]),
      rect(METAL, 38, 78, 24, 17, 3),
    ],
  },
  bar: {
    tag: [22, 35, 56, 30],
    shapes: (colour) => [
      polygon(
        shade(colour, -0.25),
        [3, 28],
        [16, 33],
        [84, 33],
        [97, 28],
        [94, 50],
        [97, 72],
        [84, 67],
        [16, 67],
        [3, 72],
        [6, 50],
      ),
      rect(colour, 13, 29, 74, 42, 6),
    ],
  },
  soap: {
    tag: [24, 45, 52, 30],
    shapes: (colour) => [
      rect(shade(colour, -0.2), 10, 41, 80, 46, 18),
      rect(colour, 10, 37, 80, 45, 18),
      ...round('#bfe3f2', 72, 25, 10),
      ...round('#bfe3f2', 54, 16, 6),
      ...round('#bfe3f2', 86, 11, 4),
    ],
  },
  strip: {
    tag: [17, 36, 66, 28],
    // The remainder picks the column and the comparison the row: pill 5 stands at 24.5 + 17 = 41.5
    // in the lower row. With radius 7 the rows end at y 29 and begin at 71, clear of the band from
    // 33 to 67.
    shapes: (colour) => [
      rect(METAL, 12, 10, 76, 80, 5),
      ...each([0, 1, 2, 3, 4, 5, 6, 7], (pill) =>
        round(colour, 24.5 + (pill % 4) * 17, pill < 4 ? 22 : 78, 7),
      ),
      rect(colour, 12, 33, 76, 34),
    ],
  },
  loaf: {
    tag: [25, 42, 44, 32],
    // The slices go from the rearmost to the front one, each covering part of the one before. A
    // slice with `back` 14 stands 14 to the right and 7 higher; the label fits the front slice,
    // where `back` is 0.
    shapes: (colour) =>
      each([14, 7, 0], (back) => [
        rect(shade(colour, -0.25), 16 + back, 32 - back / 2, 62, 58, 6),
        ellipse(shade(colour, -0.25), 47 + back, 34 - back / 2, 37, 18),
        rect(shade(colour, 0.45), 19 + back, 35 - back / 2, 56, 52, 5),
        ellipse(shade(colour, 0.45), 47 + back, 34 - back / 2, 34, 15),
      ]),
  },
  eggs: {
    tag: [20, 60, 60, 22],
    // The middle egg is drawn last so that it overlaps both neighbours by 2 units. The carton then
    // hides the bottoms, which reach y 61.
    shapes: (colour) => [
      ...each([24, 76, 50], (x) => [
        ellipse(shade(colour, -0.2), x, 42, 14, 19),
        ellipse(colour, x - 0.7, 41.5, 12.6, 17.6),
      ]),
      polygon('#8fae8b', [6, 54], [94, 54], [86, 87], [14, 87]),
      rect('#739570', 4, 51, 92, 6, 3),
    ],
  },
  roll: {
    tag: [27, 38, 42, 36],
    shapes: (colour) => [
      polygon(shade(colour, -0.2), [70, 22], [90, 28], [90, 90], [70, 84]),
      ellipse(colour, 48, 86, 26, 7),
      rect(colour, 22, 17, 52, 69),
      ellipse(shade(colour, 0.45), 48, 17, 26, 8),
      ellipse('#8d6e4a', 48, 17, 8, 2.8),
    ],
  },
  book: {
    tag: [31, 24, 42, 34],
    shapes: (colour) => [
      rect('#e9edf1', 24, 10, 58, 85, 3),
      rect(colour, 20, 6, 59, 85, 3),
      ...each([14, 25, 36, 47, 58, 69, 80], (y) => [rect(INK, 16, y, 10, 2.4, 1.2)]),
    ],
  },
  pens: {
    tag: [26, 55, 48, 32],
    // The dark tip lies on the slopes of the wood: at y 8.5 these are 1.6 from the middle, hence
    // 3.4 and 6.6. The case comes last and hides the lower ends.
    shapes: (colour) => [
      ...each([30, 45, 60], (x) => [
        polygon('#e8c9a0', [x, 18], [x + 5, 4], [x + 10, 18]),
        polygon(INK, [x + 3.4, 8.5], [x + 5, 4], [x + 6.6, 8.5]),
        rect(colour, x, 18, 10, 40),
        gleam(colour, x + 2, 21, 24),
      ]),
      rect(shade(colour, -0.3), 22, 48, 56, 46, 3),
    ],
  },
  brush: {
    tag: [43, 40, 34, 36],
    shapes: (colour) => [
      rect(shade(colour, 0.7), 19, 4, 62, 92, 5),
      ...each([11, 15.5, 20, 24.5], (y) => [rect(PAPER, 32, y, 13, 3.4, 1)]),
      rect(colour, 28, 9, 5, 44, 2.5),
      rect(colour, 26, 44, 9, 47, 4.5),
    ],
  },
  broom: {
    // Has no tag, so `drawPack` leaves out any text. The straws are wider than the 7 units between
    // them and overlap at the bottom; alternating tones keep them apart.
    shapes: (colour) => [
      ...each([0, 1, 2, 3, 4, 5, 6], (straw) => [
        polygon(
          shade(colour, straw % 2 ? -0.2 : 0),
          [52, 38],
          [60, 44],
          [22 + straw * 7, 82 + straw * 2.3],
          [10 + straw * 7, 76 + straw * 3],
        ),
      ]),
      polygon('#c0392b', [74, 3], [82, 8], [61, 48], [49, 41]),
    ],
  },
  fruit: {
    shapes: (colour) => [
      ...round(shade(colour, -0.08), 68, 46, 24),
      ellipse(GREEN, 72, 22, 8, 3, -0.08),
      ...round(colour, 39, 58, 29),
      rect('#5d4037', 38, 23, 2.4, 10, 1),
      ellipse(GREEN, 48, 26, 9, 3.8, -0.08),
    ],
  },
  mango: {
    shapes: (colour) => [
      ellipse(shade(colour, -0.15), 43, 64, 19, 29, 0.1),
      ellipse(colour, 53, 52, 28, 34, 0.07),
      ellipse(colour, 41, 64, 17, 27, 0.1),
      ellipse(shade(colour, 0.4), 46, 38, 5, 10, 0.1),
      rect('#5d4037', 61, 11, 2.6, 10, 1),
      ellipse(GREEN, 77, 17, 15, 5, 0.06),
    ],
  },
  banana: {
    shapes: (colour) => [
      ...each([0, 1, 2], (finger) => {
        // Each finger's centre moves 4 left and 3 down while its radius grows by 9, so the upper
        // ends lie only about 5 apart, near x 76, 81 and 86. The stem, drawn last, joins them
        // there.
        const centre: Point = [42 - finger * 4, 26 + finger * 3];
        const [radius, from] = [34 + finger * 9, -0.02 - finger * 0.008];
        // The darker crescent is thicker and comes first. In the middle it stands out by about 2.3
        // on the outer side and 0.7 on the inner one, as an outline.
        return [
          crescent(shade(colour, -0.25), centre, radius, from, 0.36 - finger * 0.02, 15),
          crescent(colour, centre, radius - 0.8, from, 0.35 - finger * 0.02, 12),
        ];
      }),
      polygon('#6d7a2e', [73, 24], [77, 11], [84, 11], [87, 23]),
    ],
  },
  grapes: {
    // `count` is both the row, from the bottom, and its number of grapes. The start moves left by
    // half a gap per grape, which centres each row on x 50: one grape at 50, two at 41.5 and 58.5.
    shapes: (colour) => [
      rect('#5d4037', 48.5, 7, 3, 20, 1),
      ellipse(GREEN, 65, 15, 14, 6.5, -0.04),
      ...each([1, 2, 3, 4], (count) =>
        each([0, 1, 2, 3].slice(0, count), (grape) =>
          round(colour, 58.5 - count * 8.5 + grape * 17, 97 - count * 16, 10.5),
        ),
      ),
    ],
  },
  bulb: {
    // Nested ellipses from wide to narrow, since a wide one drawn later would hide the others.
    // Their tone rises from 0 at width 34 to about 0.19 at width 11.
    shapes: (colour) => [
      polygon(shade(colour, -0.2), [38, 36], [46, 10], [50, 16], [55, 8], [62, 36]),
      polygon('#c9b38a', [42, 95], [46, 84], [54, 84], [58, 95], [50, 91]),
      ...each([34, 24, 11], (width) => [
        ellipse(shade(colour, -0.22), 50, 58, width, 30),
        ellipse(shade(colour, (34 - width) / 120), 50, 58, width - 1.2, 29.4),
      ]),
    ],
  },
  tuber: {
    // The type is given because the bare pairs would be inferred as number arrays of any length.
    // The second tuber lies in front and tilts the other way.
    shapes: (colour) =>
      each<Point>(
        [
          [60, 38],
          [42, 64],
        ],
        ([x, y], index) => [
          ellipse(shade(colour, -0.22), x, y, 32, 21, index ? 0.04 : -0.06),
          ellipse(colour, x - 0.6, y - 1, 30.4, 19.2, index ? 0.04 : -0.06),
          ...each([-15, -3, 9, 17], (eye, spot) => [
            ellipse(shade(colour, -0.35), x + eye, y + (spot % 2 ? 6 : -6), 1.6, 1),
          ]),
        ],
      ),
  },
  root: {
    shapes: (colour) =>
      each([36, 64], (x) => [
        ...each([-1, 0, 1], (leaf) => [ellipse(GREEN, x + leaf * 6, 19, 3.2, 14, leaf * 0.06)]),
        ellipse(colour, x, 36, 11, 7),
        polygon(colour, [x - 11, 36], [x + 11, 36], [x + 7, 68], [x, 96], [x - 7, 68]),
        ...each([45, 56, 67], (y, ring) => [rect(shade(colour, -0.25), x - 6 + (ring % 2) * 5, y, 7, 1.4)]),
      ]),
  },
  gourd: {
    shapes: (colour) => [
      ellipse(shade(colour, -0.15), 40, 63, 21, 30, 0.11),
      ellipse(colour, 51, 50, 16, 42, 0.11),
      ellipse(shade(colour, 0.35), 44, 49, 2.6, 20, 0.11),
      ellipse('#2e6d32', 74, 22, 10, 5.5, 0.11),
      ellipse('#2e6d32', 79, 16, 2.6, 9, 0.11),
    ],
  },
  pod: {
    // Each pod is a short piece of a large circle whose centre lies far to the left. For the
    // first, -22 + 62 puts the bulge at x 40, and the caps cover the upper ends.
    shapes: (colour) =>
      each([0, 1, 2], (pod) => [
        crescent(shade(colour, pod * 0.1 - 0.1), [-22 + pod * 22, 34], 62, -0.04, 0.17, 11),
        ellipse('#23613d', 38 + pod * 22, 20, 5, 3.4),
        ellipse('#23613d', 36.5 + pod * 22, 14, 1.5, 7, -0.04),
      ]),
  },
  head: {
    shapes: (colour) => [
      ellipse('#2e7d32', 50, 62, 38, 28),
      ...each<Point>(
        [
          [50, 32],
          [33, 42],
          [67, 42],
          [41, 56],
          [60, 56],
          [50, 44],
        ],
        ([x, y]) => round(colour, x, y, 15),
      ),
      ellipse(GREEN, 29, 68, 13, 26, -0.12),
      ellipse('#56ad4a', 71, 68, 13, 26, 0.12),
    ],
  },
  leaf: {
    // The order runs from the outer leaves to the middle one, which ends up on top. Outer leaves
    // sit lower, by 3 times the square of `side`, so 12 for the outermost. The stalks lean inwards
    // and cross at y 84, below the twine.
    shapes: (colour) => [
      ...each([-2, 2, -1, 1, 0], (side) => [
        polygon(
          shade(colour, 0.3),
          [49 + side * 12, 44],
          [51 + side * 12, 44],
          [51 - side * 3, 94],
          [49 - side * 3, 94],
        ),
        ellipse(
          shade(colour, side % 2 ? 0.15 : -0.1),
          50 + side * 14,
          32 + side * side * 3,
          11,
          25,
          side * 0.045,
        ),
      ]),
      rect(TWINE, 41, 73, 18, 5, 2),
    ],
  },
} satisfies Record<string, PackDrawing>;

/** The names of the product drawings. */
export type Pack = keyof typeof PACKS;

/**
 * Accepts only the table's own names. A plain lookup would also find what objects inherit, such as
 * `constructor`.
 */
const packDrawing = (pack: string): PackDrawing | undefined =>
  Object.hasOwn(PACKS, pack) ? PACKS[pack as Pack] : undefined;

/** A text as large as the area allows. */
const fitted = (fill: string, text: string, [x, y, width, height]: Place) =>
  label(fill, text, x + width / 2, y + height / 2, width - 4, 9, height - 2);

/**
 * The label of a pack. In "Annapath: Toor Dal" the part before the colon is a brand, written on a band. Without a
 * text the label shows two lines.
 */
function tagged(colour: string, text: string, place: Place): Shape[] {
  const [x, y, width, height] = place;
  // Splits only at a colon followed by a space, and uses the first two parts. An empty text gives
  // an empty `first`, which leads to the two bars.
  const [first = '', name] = text.split(': ');
  const paper = rect(PAPER, ...place, 3);
  if (!first) {
    return [
      paper,
      rect(colour, x + width * 0.15, y + height * 0.3, width * 0.7, 5, 2.5),
      rect(METAL, x + width * 0.28, y + height * 0.6, width * 0.44, 4, 2),
    ];
  }
  if (!name) return [paper, ...fitted(INK, first, place)];
  // The band takes 10 units from the top of the label, so a tag must be clearly higher than that.
  // The lowest, 22 for the eggs, leaves 12 for the name.
  const band = 10;
  return [
    paper,
    rect(shade(colour, -0.5), x, y, width, band, 3),
    ...fitted(PAPER, first, [x, y, width, band]),
    ...fitted(INK, name, [x, y + band, width, height - band]),
  ];
}

/** A product's pack with its name on the label. */
export function drawPack(pack: string, colour: string, text: string): Shape[] | undefined {
  const drawing = packDrawing(pack);
  // An unknown pack passes on undefined instead of an empty list, so that callers can tell it from
  // a drawing.
  return drawing && [...drawing.shapes(colour), ...(drawing.tag ? tagged(colour, text, drawing.tag) : [])];
}

/** A scaled and moved pack without a text, which would be too small to read. */
export const smallPack = (pack: Pack, colour: string, place: Point, scale: number): Shape[] =>
  placed(drawPack(pack, colour, '') ?? [], place, scale);
