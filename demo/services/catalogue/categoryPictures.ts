/*
 * Draws the round picture of a category or sub-category from its example products, and an empty
 * rack for the out-of-stock tile. The name in the path, without .png, is the category id that the
 * tiles use in their picture address.
 */
import { Hono } from 'hono';
import { OUT_OF_STOCK } from '@/core/api/types/catalogue';
import type { Demo } from '../../http/context';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { smallPack } from '../../outside/pictures/packs';
import { ellipse, rect, type Shape, shade } from '../../outside/pictures/shapes';
import { categoryTree } from './categories';
import type { Row } from './library/table';

/** The position and the scale of the packs in front, on the left and on the right. */
const PLACES = [
  [21, 31, 0.58],
  [5, 20, 0.5],
  [45, 20, 0.5],
] as const;

/**
 * The packs are reversed before they are flattened, so the first example is drawn last, over the
 * two at its sides. A category with fewer than three examples leaves places empty.
 */
const stillLife = (examples: Row[]): Shape[] => [
  ellipse(shade(`#${examples[0]?.[2]}`, 0.82), 50, 50, 50),
  ...PLACES.map(([x, y, scale], index) => {
    const row = examples[index];
    return row ? smallPack(row[1], `#${row[2]}`, [x, y], scale) : [];
  })
    .reverse()
    .flat(),
];

const RED = '#c0392b';

const emptyRack: Shape[] = [
  ellipse(shade(RED, 0.85), 50, 50, 50),
  ...[22, 74].map((x) => rect('#a8672c', x, 20, 4, 62, 1)),
  ...[26, 48, 70].map((y) => rect('#c98544', 19, y, 62, 5, 1.5)),
  ellipse(RED, 66, 64, 17),
  rect('#ffffff', 64, 53, 4, 14, 2),
  ellipse('#ffffff', 66, 72.5, 2.4),
];

export const categoryPictures = new Hono<Demo>().get('/pictures/categories/:name', (c) => {
  const id = c.req.param('name').replace(/\.png$/, '');
  const category = categoryTree
    .flatMap((each) => [each, ...each.children])
    .find(({ categoryId }) => categoryId === id);
  // An unknown id leaves the shapes undefined, and answerPicture gets undefined instead of a
  // picture.
  const shapes = id === OUT_OF_STOCK ? emptyRack : category && stillLife(category.examples);
  return answerPicture(c, shapes && { width: 100, shapes });
});
