import { Hono } from 'hono';
import type { Demo } from '../../http/context';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { seal } from '../../outside/pictures/drawings';
import { label } from '../../outside/pictures/label';
import { ellipse, polygon, rect, type Shape, shade } from '../../outside/pictures/shapes';

const INK = '#22313f';
const PAPER = '#ffffff';
const GOLD = '#ffc933';

const SHELF_COLOURS = ['#d9432f', GOLD, '#3f7fd9', '#7b4ba0'];

/** The emblem of a sticker, by the first word of its file's name. */
const emblems: Record<string, (colour: string) => Shape[]> = {
  Service: (colour) => [
    ellipse(GOLD, 50, 32, 4),
    ellipse(colour, 50, 55, 21),
    ellipse(shade(colour, 0.5), 41, 45, 6, 3, -0.12),
    rect(PAPER, 28, 58, 44, 19),
    rect(INK, 24, 59, 52, 6, 3),
  ],
  Quality: (colour) => [seal(colour, 14, 29, 25), seal(GOLD, 5, 18, 8)],
  Delivery: (colour) => [
    rect(GOLD, 24, 34, 32, 27, 2),
    polygon(colour, [57, 42], [69, 42], [77, 52], [77, 61], [57, 61]),
    polygon(PAPER, [61, 45], [67, 45], [72, 52], [61, 52]),
    ...[35, 66].flatMap((x) => [ellipse(INK, x, 63, 7), ellipse(PAPER, x, 63, 2.5)]),
  ],
  Processing: (colour) => [
    rect(INK, 44, 22, 12, 8, 2),
    ellipse(colour, 50, 53, 24),
    ellipse(PAPER, 50, 53, 19),
    rect(INK, 48.5, 38, 3, 16, 1.5),
    rect(INK, 48.5, 51.5, 13, 3, 1.5),
  ],
  Offers: (colour) => [
    ellipse(GOLD, 42, 32, 9, 5, 0.08),
    ellipse(GOLD, 58, 32, 9, 5, -0.08),
    rect(shade(colour, -0.15), 31, 46, 38, 26, 2),
    rect(colour, 27, 37, 46, 11, 2),
    rect(GOLD, 46, 35, 8, 37),
  ],
  Variety: () =>
    [47, 69].flatMap((shelf, row) => [
      ...[0, 1, 2].map((place) => {
        const height = 12 + 3 * ((place + row) % 2);
        return rect(
          SHELF_COLOURS[(place + 2 * row) % 4] ?? INK,
          31 + 13.5 * place,
          shelf - height,
          11,
          height,
          2,
        );
      }),
      rect(INK, 27, shelf, 46, 3, 1.5),
    ]),
  Pricing: (colour) => [
    polygon(colour, [22, 50], [37, 33], [75, 33], [75, 67], [37, 67]),
    ellipse(PAPER, 34, 50, 3),
    ...label(PAPER, 'Rs', 56, 50, 30, 20),
  ],
};

/** Draws a sticker in the colour for praise or complaints. */
const sticker = (colour: string, about: string): Shape[] => [
  seal(colour, 20, 49, 44),
  ellipse(PAPER, 50, 50, 38),
  ...((Object.hasOwn(emblems, about) && emblems[about]?.(colour)) || [seal(GOLD, 5, 26, 11)]),
];

export const stickers = new Hono<Demo>().get('/files/images/review_stickers/:name', (c) => {
  const [about = '', kind] = c.req.param('name').split(/[_.]/);
  return answerPicture(c, {
    width: 100,
    shapes: sticker(kind === 'negative' ? '#c0392b' : '#1f8a70', about),
  });
});
