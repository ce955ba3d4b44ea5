import { label } from './label';
import { drawPack } from './packs';
import { person } from './people';
import { type Drawing, ellipse, placed, polygon, rect, type Shape, shade } from './shapes';

type Draw = (colour: string, name: string) => Shape[];

const INK = '#22313f';
const PAPER = '#ffffff';

const page = (colour: string): Shape[] => [
  rect(shade(colour, 0.75), 0, 0, 100, 100),
  rect(PAPER, 20, 8, 60, 84, 3),
  rect(colour, 20, 8, 60, 14, 3),
];

const lines = (from: number, count: number): Shape[] =>
  Array.from({ length: count }, (_, line) =>
    rect('#c8d0da', 28, from + line * 8, line % 3 === 2 ? 28 : 44, 3, 1.5),
  );

/** One small drawing for each thing but a product that needs a picture. */
const drawings: Record<string, Draw> = {
  shop: (colour, name) => [
    rect(shade(colour, 0.8), 0, 0, 100, 100),
    rect(PAPER, 12, 40, 76, 52),
    rect(colour, 12, 12, 76, 18, 3),
    ...label(PAPER, name, 50, 21, 72, 7),
    ...Array.from({ length: 8 }, (_, stripe) =>
      rect(stripe % 2 ? PAPER : colour, 10 + stripe * 10, 30, 10, 14, 4),
    ),
    rect(shade(colour, -0.3), 20, 54, 20, 38),
    rect('#bfe3f2', 48, 54, 32, 22),
  ],
  person: (colour, name) => [
    rect(shade(colour, 0.65), 0, 0, 100, 100),
    ...placed(person(name), [-61, -47], 1.4),
  ],
  note: (colour) => [...page(colour), ...lines(32, 4), ...label(shade(colour, -0.2), '?', 50, 76, 20, 20)],
  prescription: (colour, name) => [
    ...page(colour),
    ...label(PAPER, name, 50, 15, 54, 6),
    ...label(colour, 'Rx', 32, 32, 14, 12),
    ...lines(44, 5),
  ],
  rider: (colour) => [
    rect(shade(colour, 0.7), 0, 0, 100, 100),
    ellipse(INK, 24, 76, 14),
    ellipse(INK, 78, 76, 14),
    polygon(colour, [18, 62], [62, 62], [74, 44], [84, 44], [84, 70], [24, 72]),
    rect(shade(colour, -0.3), 14, 36, 26, 24, 3),
    ellipse('#c68e5f', 56, 26, 9),
    polygon(shade(colour, -0.15), [48, 36], [64, 36], [66, 60], [46, 60]),
  ],
  // The screens lay their play mark over the middle, and a wide tile cuts off the top and the bottom.
  video: (colour, text) => [
    rect(colour, 0, 0, 100, 100),
    ellipse(shade(colour, 0.15), 88, 10, 30),
    ellipse(shade(colour, -0.12), 8, 60, 24),
    ...label(PAPER, text, 50, 73, 90, 7),
  ],
  card: (colour, text) => [
    rect(colour, 0, 0, 100, 100),
    ellipse(shade(colour, 0.15), 88, 10, 30),
    ellipse(shade(colour, -0.12), 8, 96, 28),
    ...label(PAPER, text, 50, 48, 84, 12),
  ],
  // Backgrounds of share cards: words go on top, the shop's name at the bottom.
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
    // Above the first line of the shop's own words.
    ...[8, 24, 40, 56, 72, 88].flatMap((x, light) => [
      rect(shade(colour, 0.4), x + 3.7, 0, 0.6, light % 2 ? 2 : 1),
      ellipse(light % 2 ? '#ffd54f' : '#ff8a65', x + 4, light % 2 ? 3 : 2, 1.3, 1.6),
    ]),
    ...[24, 50, 76].flatMap((x, lamp) => {
      const y = lamp === 1 ? 60 : 56;
      return [
        ellipse(shade('#ffb300', 0.1), x, y - 9, 3.4, 7),
        ellipse('#fff3c4', x, y - 7, 1.7, 4),
        polygon('#b5541c', [x - 11, y - 2], [x + 11, y - 2], [x + 6, y + 6], [x - 6, y + 6]),
        ellipse('#d9772f', x, y - 2, 11, 2.4),
      ];
    }),
    ...label(PAPER, text, 50, 24, 84, 9),
  ],
  basket: (colour, text) => [
    rect(shade(colour, 0.82), 0, 0, 100, 100),
    ellipse(shade(colour, 0.65), 50, 60, 40),
    ellipse('#3a8f3a', 34, 46, 5, 13, -0.06),
    ellipse('#56ad4a', 40, 44, 5, 13, 0.03),
    ellipse('#d9432f', 50, 52, 8),
    ellipse('#f2a33a', 64, 51, 9),
    ellipse('#7b4ba0', 74, 53, 6, 9, 0.1),
    ellipse('#e8c832', 28, 55, 7),
    polygon('#a8672c', [20, 57], [80, 57], [73, 78], [27, 78]),
    rect('#c98544', 17, 55, 66, 5, 2),
    ...[63, 70].map((y) => rect('#c98544', 25, y, 50, 1.6)),
    ...label(shade(colour, -0.5), text, 50, 17, 90, 7),
  ],
  banner: (colour, text) => [
    rect(colour, 0, 0, 300, 100),
    ellipse(shade(colour, 0.15), 280, 20, 60),
    ellipse(shade(colour, -0.15), 20, 100, 50),
    // A third line would run into the dots of the app's pager.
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

/** The pictures that aren't square; all are 100 high. */
const WIDTHS: Record<string, number> = { banner: 300, cartons: 164 };

export function draw(motif: string, colour: string, name: string): Drawing | undefined {
  const text = name.slice(0, 120);
  const shapes = Object.hasOwn(drawings, motif)
    ? drawings[motif]?.(colour, text)
    : drawPack(motif, colour, text);
  return shapes && { width: WIDTHS[motif] ?? 100, shapes };
}
