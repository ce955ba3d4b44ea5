/*
 * Draws a head-and-shoulders portrait as a list of filled shapes, with colours and features chosen
 * by the name. The name's code points are summed to a seed, `pick` reduces the seed to an index
 * for each table, and `isWoman` decides whether the entry from `MEN` or from `WOMEN` is used.
 * Later shapes are painted over earlier ones, so the order inside the arrays is the layering. The
 * constant shapes are built once on load and shared by the portraits, so they must not be changed
 * in place.
 */
import { area, ellipse, type Shape, stroke } from './shapes';

const HAIR = '#1d1d4e';
const WHITE = '#ffffff';
const GOLD = '#f2bd1a';
const SKINS: [face: string, shadow: string][] = [
  ['#cf9265', '#b87a4d'],
  ['#dfa87a', '#c68c5e'],
  ['#b07848', '#945f35'],
];
const CLOTHES: [dress: string, over: string][] = [
  ['#f9ed32', '#2b2ba0'],
  ['#b8238e', '#f2bd1a'],
  ['#6d6de8', '#f9ed32'],
  ['#1f8a70', '#e065be'],
  ['#fb7b3c', '#b8238e'],
];

const glasses = stroke(
  HAIR,
  1.1,
  'M69.5 66.5a4.5 4.5 0 1 1 9 0a4.5 4.5 0 1 1-9 0M80.5 66.5a4.5 4.5 0 1 1 9 0a4.5 4.5 0 1 1-9 0M78.5 66h2',
);
const smile = area(WHITE, 'M73.5 74c1 3 3.5 4.5 6 4.5s5-1.5 6-4.5h-12Z');
const moustache = (hair: string) => stroke(hair, 2.5, 'M72.5 73.5c2.5-2.5 5-2.5 7-.8 2-1.7 4.5-1.7 7 .8');

/** The facial features and hair colour of the men. */
const MEN: { hair: string; face: (hair: string) => Shape[] }[] = [
  { hair: HAIR, face: (hair) => [smile, moustache(hair)] },
  {
    hair: HAIR,
    // The beard comes before the smile, or it would cover the mouth.
    face: (hair) => [
      area(
        hair,
        'M66 67c0 11 5 18 13.5 18S93 78 93 67c-1.5 4-4 5.5-6.5 5-4-1.5-10-1.5-14 0C70 72.5 67.5 71 66 67Z',
      ),
      smile,
    ],
  },
  { hair: '#8f8fa8', face: (hair) => [smile, moustache(hair), glasses] },
  { hair: HAIR, face: () => [smile] },
];

const LONG_HAIR =
  'M79.5 42c-12 0-19 8-19.5 21-.3 9 0 20-4 31 8 5 39 5 47 0-4-11-3.7-22-4-31-.5-13-7.5-21-19.5-21Z';
/**
 * Knots are 6 apart and 7.6 high, so they overlap by 1.6 and leave no gaps.
 */
const braid: Shape[] = [
  stroke(HAIR, 7, 'M94 78c4 5 4 10 2 15'),
  ...[84, 90, 96, 102].map((y, knot) => ellipse(HAIR, 97 - knot * 0.6, y, 4.3, 3.8)),
  ellipse('#b8238e', 95.4, 105.5, 3),
];
const bindi = ellipse('#b8238e', 79.5, 60, 1.3);
const bun = ellipse(HAIR, 79.5, 43.5, 8.5, 6.5);

/** The shapes drawn behind and in front of each woman's head. */
const WOMEN: { behind: Shape[]; before: Shape[] }[] = [
  { behind: [bun], before: [bindi] },
  { behind: [area(HAIR, LONG_HAIR)], before: [bindi] },
  { behind: [], before: braid },
  { behind: [bun], before: [glasses] },
];

/**
 * The cast holds only for a non-empty list and a whole number from 0 up.
 */
const pick = <T>(list: T[], by: number) => list[by % list.length] as T;

/** Guesses from the ending of the first name, which fits most Indian names. */
const isWoman = (name: string) => /^(dr\.? )?\S*[ai]( |$)/i.test(name.trim());

/** A person drawn from y 40 down and from x 53 to 106. The same name always gives the same face. */
export function person(name: string, bottom = 112): Shape[] {
  // "Asha" gives 65 + 115 + 104 + 97 = 381, so clothes are entry 381 % 5 = 1 and the woman's
  // features entry 381 % 4 = 1. An empty name gives 0.
  const seed = [...name].reduce((sum, letter) => sum + (letter.codePointAt(0) ?? 0), 0);
  // Halving gives neighbouring seeds such as 380 and 381 the same skin but different clothes.
  const [skin, shadow] = pick(SKINS, seed >> 1);
  const [dress, over] = pick(CLOTHES, seed);
  const [man, woman] = [pick(MEN, seed), pick(WOMEN, seed)];
  // The face comes after neck and ears to hide their inner parts.
  const body = [
    area(dress, `M53 112c0-15 9-25 26.5-25S106 97 106 112V${bottom}H53Z`),
    area(shadow, 'M73 76h13v11c0 3.5-3 6.5-6.5 6.5S73 90.5 73 87V76Z'),
    ellipse(shadow, 65.5, 67, 3.5),
    ellipse(shadow, 93.5, 67, 3.5),
    area(skin, 'M66 62c0-9 5-14 13.5-14S93 53 93 62v7c0 8.5-6 14.5-13.5 14.5S66 77.5 66 69v-7Z'),
    ...[74, 85].map((x) => ellipse(HAIR, x, 66.5, 1.75)),
  ];
  if (!isWoman(name)) {
    return [
      ...body,
      area(
        man.hair,
        'M65 64c-2-12 4-20 15-20 10 0 16 7 14 20-2-1.5-3-4-3.5-7.5-7 1-14 0-18.5-3-2 3.5-3.5 8-7 10.5Z',
      ),
      ...man.face(man.hair),
    ];
  }
  // The sari's lower corner moves left as `bottom` grows: 192 - 112 = 80, 192 - 130 = 62, and from
  // 139 on it stays at the body's edge, 53.
  return [
    ...woman.behind,
    ...body,
    // The end of her sari, over one shoulder.
    area(over, `M88 88.5c10 2 18 9 18 23.5V${bottom}H${Math.max(53, 192 - bottom)}L80 112c-3-9 1-18 8-23.5Z`),
    area(
      HAIR,
      'M79.5 51c-5 2-10.5 7-12 16-3-2-4-6-3.5-10 1-9 7-13.5 15.5-13.5S94 48 95 57c.5 4-.5 8-3.5 10-1.5-9-7-14-12-16Z',
    ),
    ...[65.5, 93.5].map((x) => ellipse(GOLD, x, 71.5, 1.6)),
    stroke('#a3323c', 1.8, 'M75 75c2 2.8 7 2.8 9 0'),
    ...woman.before,
  ];
}
