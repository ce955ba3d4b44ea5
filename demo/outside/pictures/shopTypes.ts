/*
 * Composes the picture of a shop type from three layers: a square in a light tint of the given
 * colour, an awning in that colour, and the goods on top. The goods are built once on load and
 * their shapes are reused in each picture, so they must not be changed in place. The awning is
 * squeezed by different factors across and down, which `placed` can't do with its single scale: x
 * from 0 to 100 lands on 13 to 87, and y on 8 to 93. Only fill and outlines are carried over, so
 * any `words` on its shapes are dropped.
 */
import { awning } from './figures';
import { smallPack } from './packs';
import { area, ellipse, rect, type Shape, shade, stroke } from './shapes';

const WHITE = '#ffffff';
const INK = '#1d1d4e';

/**
 * The lighter ball is shifted by 1 towards the upper left. As 7.4 + 1 is below 8.5, the dark ball
 * stays visible all round, from 0.1 wide there to 2.1 at the lower right. Centres 17 apart, as in
 * the rows of `sweets`, make neighbours just touch.
 */
const sweet = (x: number, y: number): Shape[] => [
  ellipse('#c96f12', x, y, 8.5),
  ellipse('#f39c12', x - 0.6, y - 0.8, 7.4),
  ellipse('#ffd27a', x - 2.5, y - 3, 1.6),
  ellipse('#7c9a2d', x + 2, y - 2, 1.2),
];

/** The products drawn for each type of shop. */
const GOODS = {
  kirana: [
    ...smallPack('bottle', '#f2bd1a', [8, 34], 0.52),
    ...smallPack('pouch', '#b8238e', [44, 36], 0.5),
    ...smallPack('sack', '#c98b3b', [24, 40], 0.54),
  ],
  greens: [
    ...smallPack('leaf', '#3a8f3a', [10, 32], 0.48),
    ...smallPack('root', '#e8762c', [46, 36], 0.48),
    ...smallPack('fruit', '#d9432f', [27, 48], 0.46),
  ],
  dairy: [
    ...smallPack('carton', '#2f80ed', [12, 34], 0.52),
    ...smallPack('loaf', '#c98b3b', [42, 34], 0.5),
    ...smallPack('eggs', '#f1dcc0', [28, 54], 0.4),
  ],
  sweets: [
    ...[50].flatMap((x) => sweet(x, 46)),
    ...[41.5, 58.5].flatMap((x) => sweet(x, 59)),
    ...[33, 50, 67].flatMap((x) => sweet(x, 72)),
    area('#b8238e', 'M18 79h64c-3 8-10 12-18 12H36c-8 0-15-4-18-12Z'),
    rect('#e065be', 15, 77, 70, 5, 2.5),
  ],
  pharmacy: [
    ...smallPack('strip', '#2f80ed', [14, 42], 0.44),
    ...smallPack('bottle', '#8a5a2b', [42, 36], 0.54),
    ellipse(WHITE, 38, 78, 13),
    ellipse('#1f8a70', 38, 78, 11),
    rect(WHITE, 36, 71, 4, 14, 1),
    rect(WHITE, 31, 76, 14, 4, 1),
  ],
  stationery: [
    ...smallPack('pens', '#e8762c', [42, 34], 0.52),
    ...smallPack('book', '#2b2ba0', [12, 38], 0.52),
  ],
  pets: [
    area('#8a5a2b', 'M28 48c-9-1-13 7-12 17 1 7 7 9 11 3ZM72 48c9-1 13 7 12 17-1 7-7 9-11 3Z'),
    area('#d9a066', 'M50 38c-15 0-25 9-25 24 0 14 11 24 25 24s25-10 25-24c0-15-10-24-25-24Z'),
    area(WHITE, 'M50 40c-4 6-5 16-14 22-5 4-4 21 14 21s19-17 14-21c-9-6-10-16-14-22Z'),
    ...[39, 61].map((x) => ellipse(INK, x, 59, 3)),
    area(INK, 'M44 66h12c0 4-3 6-6 6s-6-2-6-6Z'),
    stroke(INK, 1.8, 'M50 71v3c-1 3-6 3-7 0M50 74c1 3 6 3 7 0'),
    area('#e065be', 'M47 77h6v4a3 3 0 0 1-6 0Z'),
  ],
  meat: [
    area('#3f7fd9', 'M66 56l18-13c2 8 2 18 0 26Z'),
    area('#6fa8f0', 'M12 56c10-17 36-22 60 0-24 22-50 17-60 0Z'),
    area('#3f7fd9', 'M34 44c4-6 14-6 20-2-4 4-12 4-20 2Z'),
    stroke(WHITE, 1.8, 'M34 48c4 5 4 11 0 16M44 49c3 4 3 10 0 14M54 50c2 4 2 8 0 12'),
    ellipse(WHITE, 24, 53, 3.4),
    ellipse(INK, 23.5, 53, 1.8),
    stroke('#f3ead9', 5, 'M62 82l16 6M77 85l2 6'),
    area('#b5541c', 'M30 80c2-9 14-12 24-8 7 3 12 7 12 10s-7 8-15 9c-12 1-23-2-21-11Z'),
    stroke('#d98a52', 2.5, 'M37 80c2-4 7-5 12-4'),
  ],
  mobiles: [
    rect(INK, 22, 38, 30, 52, 5),
    rect('#8ec9f5', 25, 43, 24, 40, 2),
    area('#b8238e', 'M25 83V68l8-8 8 8 4-4 4 4v15Z'),
    ellipse('#f9ed32', 42, 52, 4),
    stroke('#6d6de8', 4, 'M59 66v-6a11 11 0 0 1 22 0v6'),
    ...[56, 77].map((x) => rect(INK, x, 64, 7, 14, 3.5)),
  ],
} satisfies Record<string, Shape[]>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so this is a union of names and not
 * plain `string`.
 */
export type ShopTypePicture = keyof typeof GOODS;

/**
 * Narrows the name so that `GOODS[name]` type-checks. Inherited names such as `constructor` don't
 * count as known.
 */
const isKnown = (name: string): name is ShopTypePicture => Object.hasOwn(GOODS, name);

/** The picture of a shop type, for a round frame. */
export const drawShopType = (name: string, colour: string): Shape[] | undefined =>
  isKnown(name)
    ? [
        rect(shade(colour, 0.78), 0, 0, 100, 100),
        ...awning(colour).map(({ fill, outlines }) => ({
          fill,
          outlines: outlines.map((line) =>
            line.map(([x, y]): [number, number] => [13 + x * 0.74, 8 + y * 0.85]),
          ),
        })),
        ...GOODS[name],
      ]
    : undefined;
