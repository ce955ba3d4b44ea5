import { type Point, trace } from './outlines';

export type { Point };

/** An area filled with one colour. Coordinates are hundredths of the picture's height. */
export interface Shape {
  fill: string;
  outlines: Point[][];
  /** The text that the outlines show, if they are letters. */
  words?: string;
}

export interface Drawing {
  /** 100 for a square picture. */
  width: number;
  shapes: Shape[];
}

const ARC_STEPS = 10;

export const polygon = (fill: string, ...points: Point[]): Shape => ({ fill, outlines: [points] });

function arc(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  from: number,
  to: number,
  steps = ARC_STEPS,
): Point[] {
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = (from + ((to - from) * step) / steps) * Math.PI * 2;
    return [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)];
  });
}

/** An ellipse. `turn` rotates it by a fraction of a full turn. */
export function ellipse(fill: string, cx: number, cy: number, rx: number, ry = rx, turn = 0): Shape {
  const [cos, sin] = [Math.cos(turn * Math.PI * 2), Math.sin(turn * Math.PI * 2)];
  const points = arc(0, 0, rx, ry, 0, 1, 40).map(
    ([x, y]): Point => [cx + x * cos - y * sin, cy + x * sin + y * cos],
  );
  return polygon(fill, ...points);
}

export function rect(fill: string, x: number, y: number, width: number, height: number, radius = 0): Shape {
  const [right, bottom] = [x + width, y + height];
  if (!radius) return polygon(fill, [x, y], [right, y], [right, bottom], [x, bottom]);
  return polygon(
    fill,
    ...arc(right - radius, bottom - radius, radius, radius, 0, 0.25),
    ...arc(x + radius, bottom - radius, radius, radius, 0.25, 0.5),
    ...arc(x + radius, y + radius, radius, radius, 0.5, 0.75),
    ...arc(right - radius, y + radius, radius, radius, 0.75, 1),
  );
}

/** The area enclosed by an SVG path. */
export const area = (fill: string, path: string): Shape => ({ fill, outlines: trace(path) });

/** An SVG path drawn with the given line width, with round ends and corners. */
export function stroke(fill: string, width: number, path: string): Shape {
  const reach = width / 2;
  const tip = width > 6 ? 24 : 12;
  const outlines = trace(path).flatMap((line) =>
    line.flatMap(([x, y], index): Point[][] => {
      const dot = arc(x, y, reach, reach, 0, 1, tip);
      const [toX, toY] = line[index + 1] ?? [x, y];
      const length = Math.hypot(toX - x, toY - y);
      if (!length) return [dot];
      const [aside, up] = [((toY - y) * reach) / length, ((x - toX) * reach) / length];
      const piece: Point[] = [
        [x + aside, y + up],
        [toX + aside, toY + up],
        [toX - aside, toY - up],
        [x - aside, y - up],
      ];
      return [dot, piece];
    }),
  );
  return { fill, outlines };
}

/** Scales and moves shapes. */
export const placed = (shapes: Shape[], [left, top]: Point, scale: number): Shape[] =>
  shapes.map((shape) => ({
    ...shape,
    outlines: shape.outlines.map((line) => line.map(([x, y]): Point => [left + x * scale, top + y * scale])),
  }));

/** Makes a colour darker (`by` below 0) or lighter (above 0). */
export function shade(colour: string, by: number): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  const target = by < 0 ? 0 : 255;
  const mixed = channels.map((value) => Math.round(value + (target - value) * Math.abs(by)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Coordinates are written as whole numbers relative to the previous point, which takes a third of the space. */
const FINE = 50;

function pathOf(outlines: Point[][]): string {
  let [x, y] = [0, 0];
  const step = (point: Point) => {
    const [toX, toY] = point.map((value) => Math.round(value * FINE)) as Point;
    const text = `${toX - x}${toY < y ? '' : ' '}${toY - y}`;
    [x, y] = [toX, toY];
    return text;
  };
  return outlines
    .map((line) => {
      const [first = '', ...rest] = line.map(step);
      [x, y] = (line[0] ?? [0, 0]).map((value) => Math.round(value * FINE)) as Point;
      return `m${first}l${rest.join(' ')}z`;
    })
    .join('');
}

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

export function toSvg({ width, shapes }: Drawing): string {
  const parts = shapes.map(
    ({ fill, outlines, words }) =>
      `<path fill="${fill}" d="${pathOf(outlines)}">${words ? `<title>${escaped(words)}</title>` : ''}</path>`,
  );
  const view = `0 0 ${width * FINE} ${100 * FINE}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 4}" height="400" viewBox="${view}">${parts.join('')}</svg>`;
}
