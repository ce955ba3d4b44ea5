/** What a picture is made of. Coordinates are hundredths of the picture's height. */
export type Shape =
  | { kind: 'polygon'; fill: string; points: Point[] }
  | { kind: 'text'; fill: string; text: string; size: number; x: number; y: number };

export type Point = [x: number, y: number];

export interface Drawing {
  /** 100 for a square. */
  width: number;
  shapes: Shape[];
}

const ARC_STEPS = 10;

export const polygon = (fill: string, ...points: Point[]): Shape => ({ kind: 'polygon', fill, points });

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

/** An ellipse, leaning by so many parts of a full turn. */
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

/** About how wide a letter is, as a part of its size. */
const LETTER_WIDTH = 0.56;

/** As many words a line as have room in so many letters. */
function wrap(words: string[], letters: number): string[] {
  const lines: string[] = [];
  for (const word of words) {
    const extended = lines.length ? `${lines.at(-1)} ${word}` : word;
    if (lines.length && extended.length <= letters) lines[lines.length - 1] = extended;
    else lines.push(word);
  }
  return lines;
}

/** Text in lines around a middle point, made smaller until the longest word fits. */
export function label(
  fill: string,
  text: string,
  x: number,
  y: number,
  width: number,
  largest: number,
): Shape[] {
  const words = text.split(' ');
  const longest = Math.max(...words.map((word) => word.length));
  const size = Math.min(largest, width / (longest * LETTER_WIDTH));
  let letters = width / (size * LETTER_WIDTH);
  let lines = wrap(words, letters);
  // As narrow as the same number of lines allows: no word is left over for the last one.
  for (const most = lines.length; letters >= longest; letters -= 1) {
    const narrower = wrap(words, letters);
    if (narrower.length > most) break;
    lines = narrower;
  }
  const top = y - ((lines.length - 1) * size * 1.15) / 2 + size * 0.35;
  return lines.map((line, index) => ({
    kind: 'text',
    fill,
    text: line,
    size,
    x,
    y: top + index * size * 1.15,
  }));
}

/** The colour nearer to black (below 0) or to white (above 0). */
export function shade(colour: string, by: number): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  const target = by < 0 ? 0 : 255;
  const mixed = channels.map((value) => Math.round(value + (target - value) * Math.abs(by)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

const escaped = (text: string) =>
  text.replace(
    /[&<>"]/g,
    (letter) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[letter] ?? '',
  );

const round = (value: number) => Math.round(value * 100) / 100;

export function toSvg({ width, shapes }: Drawing): string {
  const parts = shapes.map((shape) =>
    shape.kind === 'polygon'
      ? `<polygon fill="${shape.fill}" points="${shape.points.map((point) => point.map(round).join()).join(' ')}"/>`
      : `<text fill="${shape.fill}" font-size="${round(shape.size)}" x="${round(shape.x)}" y="${round(shape.y)}">${escaped(shape.text)}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 4}" height="400" viewBox="0 0 ${width} 100" font-family="Lato, Noto Sans, sans-serif" font-weight="700" text-anchor="middle">${parts.join('')}</svg>`;
}
