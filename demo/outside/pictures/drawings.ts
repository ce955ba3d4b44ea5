import { basket, type Figure, figures, lamps } from './figures';
import { label } from './label';
import { drawPack } from './packs';
import { person } from './people';
import { drawReward } from './rewards';
import { type Drawing, ellipse, type Point, placed, polygon, rect, type Shape, shade } from './shapes';
import { drawShopType } from './shopTypes';

type Draw = (colour: string, name: string) => Shape[];

const PAPER = '#ffffff';

/** A badge with the given number of points around it. */
export const seal = (fill: string, count: number, outer: number, inner: number): Shape =>
  polygon(
    fill,
    ...Array.from({ length: 2 * count }, (_, corner): Point => {
      const [angle, radius] = [(corner * Math.PI) / count, corner % 2 ? inner : outer];
      return [50 + radius * Math.sin(angle), 50 - radius * Math.cos(angle)];
    }),
  );

const page = (colour: string): Shape[] => [
  rect(shade(colour, 0.75), 0, 0, 100, 100),
  rect(PAPER, 20, 8, 60, 84, 3),
  rect(colour, 20, 8, 60, 14, 3),
];

const lines = (from: number, count: number): Shape[] =>
  Array.from({ length: count }, (_, line) =>
    rect('#c8d0da', 28, from + line * 8, line % 3 === 2 ? 28 : 44, 3, 1.5),
  );

/** Documents and backgrounds with text. */
const drawings: Record<string, Draw> = {
  note: (colour) => [...page(colour), ...lines(32, 4), ...label(shade(colour, -0.2), '?', 50, 76, 20, 20)],
  prescription: (colour, name) => [
    ...page(colour),
    ...label(PAPER, name, 50, 15, 54, 6),
    ...label(colour, 'Rx', 32, 32, 14, 12),
    ...lines(44, 5),
  ],
  discount: (colour, text) => [
    seal(colour, 20, 49, 44),
    ellipse(PAPER, 50, 50, 39),
    ...label(colour, text, 50, 50, 66, 30, 56),
  ],
  card: (colour, text) => [
    rect(colour, 0, 0, 100, 100),
    ellipse(shade(colour, 0.15), 88, 10, 30),
    ellipse(shade(colour, -0.12), 8, 96, 28),
    ...label(PAPER, text, 50, 48, 84, 12),
  ],
  // Backgrounds of share cards. The greeting is at the top and the shop's name at the bottom.
  morning: (colour, text) => [
    rect(shade(colour, 0.55), 0, 0, 100, 100),
    ...[30, 24, 18].map((radius, ring) => ellipse(shade(colour, 0.4 - ring * 0.2), 50, 62, radius)),
    ellipse(PAPER, 20, 44, 9, 3.5),
    ellipse(PAPER, 27, 42, 7, 4),
    ellipse(PAPER, 80, 50, 10, 3),
    ellipse('#2f7d4f', 18, 98, 58, 30),
    ellipse('#23613d', 84, 102, 62, 32),
    ...label(shade(colour, -0.75), text, 50, 28, 92, 6.5),
  ],
  lamps: (colour, text) => [
    rect(colour, 0, 0, 100, 100),
    ellipse(shade(colour, 0.12), 50, 56, 46),
    ellipse(shade(colour, 0.22), 50, 58, 32),
    // Kept above the first line of the shop's text.
    ...[8, 24, 40, 56, 72, 88].flatMap((x, light) => [
      rect(shade(colour, 0.4), x + 3.7, 0, 0.6, light % 2 ? 2 : 1),
      ellipse(light % 2 ? '#ffd54f' : '#ff8a65', x + 4, light % 2 ? 3 : 2, 1.3, 1.6),
    ]),
    ...lamps,
    ...label(PAPER, text, 50, 24, 84, 9),
  ],
  basket: (colour, text) => [
    rect(shade(colour, 0.82), 0, 0, 100, 100),
    ellipse(shade(colour, 0.65), 50, 60, 40),
    ...basket,
    ...label(shade(colour, -0.5), text, 50, 17, 90, 7),
  ],
  banner: (colour, text) => [
    rect(colour, 0, 0, 300, 100),
    ellipse(shade(colour, 0.15), 280, 20, 60),
    ellipse(shade(colour, -0.15), 20, 100, 50),
    // Two lines at most, because a third would overlap the dots of the app's pager.
    ...label(PAPER, text, 150, 45, 250, 22, 58),
  ],
  cartons: (colour, text) => [
    rect(colour, 0, 0, 164, 100),
    ellipse(shade(colour, 0.15), 150, 14, 36),
    ellipse(shade(colour, -0.15), 10, 92, 34),
    ...[28, 66, 104, 47, 85].flatMap((x, index) => {
      const y = index < 3 ? 74 : 48;
      return [
        rect('#d9a066', x, y, 34, 24, 1.5),
        rect('#f1c890', x + 13, y, 8, 24),
        rect('#a8672c', x + 23, y + 17, 7, 3, 0.5),
      ];
    }),
    ...label(PAPER, text, 82, 25, 146, 12, 34),
  ],
};

/** The widths of pictures that aren't square. The height is always 100. */
const WIDTHS: Record<string, number> = { banner: 300, cartons: 164 };

/** A drawing without a background. */
export const drawFigure = (motif: string, colour: string, name: string): Shape[] | undefined =>
  (Object.hasOwn(figures, motif) ? figures[motif as Figure](colour, name) : undefined) ??
  drawReward(motif) ??
  drawPack(motif, colour, name);

const STILL = 0.58;

/**
 * The thumbnail of a video or post. The important parts stay in the middle, because tall tiles crop the sides and
 * wide tiles crop top and bottom. The app draws a play button over the centre.
 */
export function drawStill(motif: string, colour: string, name = '', width = 100): Drawing | undefined {
  const corner: Point = [width / 2 - 50 * STILL, 50 - 50 * STILL];
  const figure =
    motif === 'person'
      ? placed(person(name, 210), [width / 2 - 40, -3], 0.5)
      : placed(drawFigure(motif, colour, name) ?? [], corner, STILL);
  if (figure.length === 0) return undefined;
  const ground = [rect(shade(colour, 0.7), 0, 0, width, 100), ellipse(shade(colour, 0.5), width / 2, 50, 40)];
  return { width, shapes: [...ground, ...figure] };
}

export function draw(motif: string, colour: string, name: string): Drawing | undefined {
  const text = name.slice(0, 120);
  const ground = Object.hasOwn(figures, motif) ? [rect(shade(colour, 0.75), 0, 0, 100, 100)] : [];
  const shapes = Object.hasOwn(drawings, motif)
    ? drawings[motif]?.(colour, text)
    : (drawShopType(motif, colour) ?? drawFigure(motif, colour, text));
  return shapes && { width: WIDTHS[motif] ?? 100, shapes: [...ground, ...shapes] };
}

/** The shapes of the picture with this address. */
export function drawAt(address: string): Shape[] {
  const [, motif = '', colour = '', name = ''] = /^\/pictures\/(\w+)\/(\w+)\/(.*)\.png$/.exec(address) ?? [];
  return (colour && drawFigure(motif, `#${colour}`, decodeURIComponent(name))) || [];
}
