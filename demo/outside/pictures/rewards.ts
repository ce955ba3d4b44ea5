/*
 * Keeps a table of functions that each build the shapes of one reward, afresh on every call. The
 * table's keys also form the `Reward` type, so a new entry extends both the type and what
 * `drawReward` accepts.
 */
import { bag, shopFront } from './figures';
import { label } from './label';
import { area, ellipse, placed, rect, type Shape, shade, stroke } from './shapes';

const WHITE = '#ffffff';
const INK = '#1d1d4e';
const BLUE = '#2b2ba0';

/** The rewards that coins can be exchanged for. */
const rewards = {
  // The larger third bag comes last, so it stands in front of the two behind it.
  bags: () => [
    ...placed(bag('#e065be'), [2, 4], 0.6),
    ...placed(bag('#1f8a70'), [40, 4], 0.6),
    ...placed(bag(BLUE), [18, 24], 0.7),
  ],
  signboard: () => [
    ...[14, 82].map((x) => rect('#8a5a2b', x, 12, 4, 84, 2)),
    area(BLUE, 'M10 20c26 5 54 5 80 0v46c-26 5-54 5-80 0Z'),
    area('#f9ed32', 'M10 20c26 5 54 5 80 0v6c-26 5-54 5-80 0ZM10 60c26 5 54 5 80 0v6c-26 5-54 5-80 0Z'),
    ...placed(shopFront('#b8238e', ''), [15, 30], 0.28),
    ...label(WHITE, 'My Shop', 65, 44, 36, 11, 26),
  ],
  scale: () => [
    rect('#c3ccd6', 12, 30, 76, 7, 3.5),
    rect('#8f9bab', 44, 36, 12, 14),
    area(BLUE, 'M26 48h48l12 38a5 5 0 0 1-5 6H19a5 5 0 0 1-5-6Z'),
    rect('#d4efbf', 30, 58, 40, 16, 2),
    ...label(INK, '1.250 kg', 50, 66, 36, 9, 12),
    ...[36, 50, 64].map((x) => ellipse(shade(BLUE, 0.45), x, 83, 3)),
    ellipse('#d9432f', 40, 20, 11),
    ellipse('#e8762c', 60, 21, 10),
    stroke('#3a8f3a', 2.5, 'M40 10c1-3 3-4 6-4M60 12c1-3 3-4 5-4'),
  ],
} satisfies Record<string, () => Shape[]>;

export type Reward = keyof typeof rewards;

/**
 * Takes any string. Checking own keys keeps inherited names such as `toString` from being called
 * as drawings; unknown names give undefined.
 */
export const drawReward = (name: string): Shape[] | undefined =>
  Object.hasOwn(rewards, name) ? rewards[name as Reward]() : undefined;
