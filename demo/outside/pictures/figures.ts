/*
 * Composes ready-made scenes as flat lists of shapes on a canvas of about 100 by 100 units, where
 * later shapes cover earlier ones. Drawings that depend on no input are built once, when the
 * module loads, and the same array is handed out on each call, so callers must not change it. The
 * shop front is built anew for each call from an awning, a keeper and either a fitted label or the
 * wordmark. The table at the end gives the drawings one call form, colour then name, though only
 * the shop uses the colour and only the shop and the person use the name.
 */
import { KIROVO_LETTERS } from '@/ui/drawings/parts/letters';
import { label } from './label';
import { person } from './people';
import { area, ellipse, placed, polygon, rect, type Shape, shade, stroke } from './shapes';

const WHITE = '#ffffff';
const INK = '#1d1d4e';
const BLUE = '#2b2ba0';
const BLUE_LIGHT = '#6d6de8';
const YELLOW = '#f9ed32';
const PINK = '#b8238e';
const PINK_LIGHT = '#e065be';

/** A striped awning, from x 6 to 94 and y 8 to 32. */
export const awning = (colour: string): Shape[] => [
  ...Array.from({ length: 7 }, (_, stripe) =>
    area(stripe % 2 ? WHITE : colour, `M${8 + stripe * 12} 12h12v14a6 6 0 0 1-12 0Z`),
  ),
  rect(shade(colour, -0.35), 6, 8, 88, 7, 3.5),
];

/** The marketplace's name, centred at a point. */
export const wordmark = (colour: string, x: number, y: number, width: number): Shape[] =>
  placed([stroke(colour, 8, KIROVO_LETTERS)], [x - width / 2, y - width * 0.135], width / 163);

/** A shop front with its keeper. The sign shows the given name, else the marketplace's. */
export const shopFront = (colour: string, name: string): Shape[] => [
  rect(shade(colour, 0.9), 12, 12, 76, 60),
  ...[22, 66].flatMap((x, side) => [
    rect(shade(colour, 0.45), x - 6, 49, 24, 2.4, 1.2),
    rect(side ? PINK_LIGHT : YELLOW, x - 2, 40, 6, 9, 1),
    rect(side ? YELLOW : BLUE_LIGHT, x + 6, 43, 6, 6, 1),
  ]),
  ...placed(person(name), [0.3, 4], 0.625),
  ...[12, 84].map((x) => rect(shade(colour, -0.35), x, 14, 4, 60)),
  ...awning(colour),
  rect(shade(colour, -0.15), 9, 70, 82, 25, 4),
  rect(shade(colour, 0.35), 6, 67, 88, 6, 3),
  ...(name ? label(WHITE, name, 50, 84, 74, 10, 17) : wordmark(WHITE, 50, 84, 44)),
];

/**
 * Drawn around x 36 and then enlarged: the ribbon's middle lands at 36 * 1.5 - 4 = 50, the centre
 * of the canvas. The ribbon comes last so that it runs over both lid and box.
 */
const gift: Shape[] = [
  ...placed(
    [
      stroke('#e065be', 4, 'M36 25c-9 0-16-3.5-14-9s12-2 14 9ZM36 25c9 0 16-3.5 14-9s-12-2-14 9Z'),
      rect('#f2bd1a', 17, 32, 38, 28, 3),
      rect('#ffe70c', 13, 24, 46, 12, 3),
      rect(PINK, 32.5, 24, 7, 36),
    ],
    [-4, 0],
    1.5,
  ),
];

/**
 * The point given is the corner of the coin's 24-unit box, not its centre. With 25, 27 and scale
 * 2.3 the centre is at 12 * 2.3 + 25 = 52.6 and 12 * 2.3 + 27 = 54.6.
 */
const coin = (x: number, y: number, scale: number) =>
  placed(
    [
      ellipse('#ab7300', 12, 12, 11),
      ellipse('#f2bd1a', 12, 12, 9.9),
      ellipse('#ffe80d', 12, 12, 7.75),
      stroke(BLUE, 1.5, 'M8.75 8h6.5M8.75 10.9h6.5M8.75 8h2a2.9 2.9 0 0 1 0 5.8h-2l4.5 3.45'),
    ],
    [x, y],
    scale,
  );

/** A coin in front of two piles of coins. */
const coins: Shape[] = [
  ...[
    { x: 27, count: 4 },
    { x: 72, count: 6 },
  ].flatMap(({ x, count }) =>
    Array.from({ length: count }, (_, place) => 79 - place * 8).flatMap((y) => [
      ellipse('#ab7300', x, y + 4, 19, 7),
      ellipse('#f2bd1a', x, y, 19, 7),
      ellipse('#ffe80d', x, y, 13, 4.2),
    ]),
  ),
  ...coin(25, 27, 2.3),
];

/** A shopping bag with a face, the symbol of an order. */
export const bag = (colour = BLUE): Shape[] =>
  placed(
    [
      area(
        colour,
        'M14.5 36h71a6 6 0 0 1 6 5.5l5.5 62a7 7 0 0 1-7 7.5H10a7 7 0 0 1-7-7.5l5.5-62a6 6 0 0 1 6-5.5Z',
      ),
      stroke(shade(colour, 0.35), 7, 'M31 48V27a19 19 0 0 1 38 0v21'),
      ...[24, 76].map((x) => ellipse(PINK_LIGHT, x, 79, 6)),
      ...[34, 66].map((x) => ellipse(WHITE, x, 67, 5)),
      stroke(WHITE, 5, 'M40 79c4 8 16 8 20 0'),
    ],
    [13, 9],
    0.74,
  );

/** A phone that shows an accepted order. */
const phone: Shape[] = [
  rect(INK, 26, 6, 48, 88, 8),
  rect(WHITE, 30, 14, 40, 70, 3),
  rect(BLUE_LIGHT, 35, 20, 24, 4, 2),
  rect('#dcdcff', 35, 28, 30, 4, 2),
  ellipse('#38b823', 50, 54, 14),
  stroke(WHITE, 4, 'M43.5 54.5l5 5 8.5-10'),
  rect(YELLOW, 35, 74, 30, 6, 3),
];

/** A delivery partner on a scooter. */
const rider: Shape[] = placed(
  [
    rect(YELLOW, 16, 58, 42, 36, 5),
    rect(BLUE, 16, 68, 42, 4),
    stroke(BLUE, 4, 'M31 82h12'),
    stroke(BLUE, 9, 'M110 66l14 56'),
    stroke(BLUE, 10, 'M76 121h36l10-4'),
    area(BLUE, 'M24 122c0-15 9-25 24-25h27c5 0 9 4 9 9v20H28a4 4 0 0 1-4-4Z'),
    rect(INK, 46, 90, 38, 9, 4.5),
    ...[46, 126].flatMap((x) => [ellipse(INK, x, 128, 14), ellipse(WHITE, x, 128, 6)]),
    stroke(BLUE_LIGHT, 7, 'M109 116c3-9 20-11 29 0'),
    stroke(INK, 6, 'M100 64h13'),
    ellipse(YELLOW, 116, 78, 5),
    stroke(BLUE_LIGHT, 12, 'M70 86h20l5 27h8'),
    stroke(INK, 9, 'M97 114h9'),
    stroke(PINK, 23, 'M68 80l4-22'),
    area('#b87a4d', 'M75 36h12v12a6 6 0 0 1-12 0V36Z'),
    stroke(PINK_LIGHT, 9, 'M74 60l11 13 17-7'),
    ellipse('#cf9265', 103, 65.5, 4.5),
    ellipse('#cf9265', 82, 34, 12.5),
    ellipse(INK, 89, 35, 2),
    stroke(INK, 2.2, 'M85 42c2.5 1 4.5.5 6-1'),
    area(
      YELLOW,
      'M65 38c-2-13 6-22 17-22 9 0 15 5 16.5 12.5.2 1.2-.6 2-1.8 2H83c-1.5 0-2.5 1-2.5 2.5V42c0 2-1 3-3 3h-5c-4 0-6.9-3-7.5-7Z',
    ),
    stroke(WHITE, 3, 'M71 27c2-4 5.5-6 10-6'),
  ],
  [1, 3],
  0.6,
);

/**
 * Each lamp lists its flame first and the rim of the bowl last, so that the rim covers the foot of
 * the flame. The middle lamp stands 4 units lower than its neighbours.
 */
export const lamps: Shape[] = [24, 50, 76].flatMap((x, lamp) => {
  const y = lamp === 1 ? 60 : 56;
  return [
    ellipse(shade('#ffb300', 0.1), x, y - 9, 3.4, 7),
    ellipse('#fff3c4', x, y - 7, 1.7, 4),
    polygon('#b5541c', [x - 11, y - 2], [x + 11, y - 2], [x + 6, y + 6], [x - 6, y + 6]),
    ellipse('#d9772f', x, y - 2, 11, 2.4),
  ];
});

/**
 * The fruit comes first because the basket must hide its lower part: the red one reaches down to y
 * 60, while the rim starts at 55. The two bands end at x 25 and 75, just inside the sloping sides.
 */
export const basket: Shape[] = [
  ellipse('#3a8f3a', 34, 46, 5, 13, -0.06),
  ellipse('#56ad4a', 40, 44, 5, 13, 0.03),
  ellipse('#d9432f', 50, 52, 8),
  ellipse('#f2a33a', 64, 51, 9),
  ellipse('#7b4ba0', 74, 53, 6, 9, 0.1),
  ellipse('#e8c832', 28, 55, 7),
  polygon('#a8672c', [20, 57], [80, 57], [73, 78], [27, 78]),
  rect('#c98544', 17, 55, 66, 5, 2),
  ...[63, 70].map((y) => rect('#c98544', 25, y, 50, 1.6)),
];

/** Drawings that can be placed on any background. */
export const figures = {
  shop: shopFront,
  // Enlarges the person beyond the canvas for a portrait. A point at x 79.5 of the person's own
  // drawing lands near 50 here (79.5 * 1.4 - 61), as it does in the shop front (79.5 * 0.625 +
  // 0.3).
  person: (_: string, name: string) => placed(person(name), [-61, -47], 1.4),
  rider: () => rider,
  gift: () => gift,
  coins: () => coins,
  // Called without the requested colour, so this bag keeps its default blue. Code that wants
  // another colour calls `bag` itself.
  bag: () => bag(),
  phone: () => phone,
  lamps: () => lamps,
  basket: () => basket,
};

export type Figure = keyof typeof figures;
