import { readFileSync } from 'node:fs';
import type { Point } from './shapes';

/** The outlines of the app's font, for pictures that can't leave the drawing of letters to a browser. */

const file = readFileSync(require.resolve('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf'));

const tables = new Map<string, number>();
for (let table = 0; table < file.readUInt16BE(4); table++) {
  const entry = 12 + table * 16;
  tables.set(file.toString('latin1', entry, entry + 4), file.readUInt32BE(entry + 8));
}
const at = (table: string) => tables.get(table) ?? 0;
const unitsPerEm = file.readUInt16BE(at('head') + 18);
const hasLongOffsets = file.readInt16BE(at('head') + 50) === 1;
const measuredGlyphs = file.readUInt16BE(at('hhea') + 34);

/** Where the table that maps letters of the basic plane to glyphs begins. */
const letters = (() => {
  for (let table = 0; table < file.readUInt16BE(at('cmap') + 2); table++) {
    const start = at('cmap') + file.readUInt32BE(at('cmap') + 8 + table * 8);
    if (file.readUInt16BE(start) === 4) return start;
  }
  throw new Error('The font maps no letters');
})();

function glyphOf(letter: number): number {
  const size = file.readUInt16BE(letters + 6);
  for (let segment = 0; segment < size; segment += 2) {
    if (file.readUInt16BE(letters + 14 + segment) < letter) continue;
    const start = file.readUInt16BE(letters + 16 + size + segment);
    if (start > letter) return 0;
    const delta = file.readUInt16BE(letters + 16 + size * 2 + segment);
    const place = letters + 16 + size * 3 + segment;
    const offset = file.readUInt16BE(place);
    const glyph = offset ? file.readUInt16BE(place + offset + (letter - start) * 2) : letter;
    return glyph && (glyph + delta) % 65536;
  }
  return 0;
}

function widthOf(glyph: number): number {
  return file.readUInt16BE(at('hmtx') + Math.min(glyph, measuredGlyphs - 1) * 4);
}

/** The closed outlines of a glyph, in font units. */
function outlinesOf(glyph: number): Point[][] {
  const offset = (index: number) =>
    hasLongOffsets
      ? file.readUInt32BE(at('loca') + index * 4)
      : file.readUInt16BE(at('loca') + index * 2) * 2;
  if (offset(glyph) === offset(glyph + 1)) return [];
  let read = at('glyf') + offset(glyph);
  const count = file.readInt16BE(read);
  // Letters put together from others are accented ones, which no picture here needs.
  if (count < 0) return [];
  read += 10;
  const ends = Array.from({ length: count }, (_, index) => file.readUInt16BE(read + index * 2));
  read += count * 2;
  read += 2 + file.readUInt16BE(read);

  const total = (ends.at(-1) ?? -1) + 1;
  const flags: number[] = [];
  while (flags.length < total) {
    const flag = file.readUInt8(read++);
    const repeats = flag & 8 ? file.readUInt8(read++) : 0;
    flags.push(...Array(repeats + 1).fill(flag));
  }
  /** Coordinates stand as steps from one point to the next: short, absent or long. */
  function coordinates(isShort: number, isSameOrPositive: number): number[] {
    let value = 0;
    return flags.map((flag) => {
      if (flag & isShort) value += file.readUInt8(read++) * (flag & isSameOrPositive ? 1 : -1);
      else if (!(flag & isSameOrPositive)) {
        value += file.readInt16BE(read);
        read += 2;
      }
      return value;
    });
  }
  const xs = coordinates(2, 16);
  const ys = coordinates(4, 32);

  return ends.map((end, index) => {
    const first = index ? (ends[index - 1] ?? 0) + 1 : 0;
    const points = Array.from({ length: end - first + 1 }, (_, step) => ({
      x: xs[first + step] ?? 0,
      y: ys[first + step] ?? 0,
      isOnCurve: ((flags[first + step] ?? 0) & 1) === 1,
    }));
    return flattened(points);
  });
}

const CURVE_STEPS = 5;

/** Turns the curves between the points into short straight lines. */
function flattened(points: { x: number; y: number; isOnCurve: boolean }[]): Point[] {
  // Between two control points lies a point of the curve that the font leaves out.
  const all = points.flatMap((point, index) => {
    const next = points[(index + 1) % points.length] ?? point;
    if (point.isOnCurve || next.isOnCurve) return [point];
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, isOnCurve: true }];
  });
  return all.flatMap((point, index): Point[] => {
    if (point.isOnCurve) return [[point.x, point.y]];
    const from = all[(index + all.length - 1) % all.length] ?? point;
    const to = all[(index + 1) % all.length] ?? point;
    return Array.from({ length: CURVE_STEPS - 1 }, (_, step) => {
      const t = (step + 1) / CURVE_STEPS;
      const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
      return [a * from.x + b * point.x + c * to.x, a * from.y + b * point.y + c * to.y];
    });
  });
}

/** The outlines of a line of text around its middle. Letters that the font lacks are left out. */
export function textOutlines(text: string, size: number, x: number, y: number): Point[][] {
  const glyphs = [...text].map((letter) => glyphOf(letter.codePointAt(0) ?? 0)).filter(Boolean);
  const scale = size / unitsPerEm;
  let left = x - (glyphs.reduce((sum, glyph) => sum + widthOf(glyph), 0) * scale) / 2;
  return glyphs.flatMap((glyph) => {
    const placed = outlinesOf(glyph).map((outline) =>
      outline.map((point): Point => [left + point[0] * scale, y - point[1] * scale]),
    );
    left += widthOf(glyph) * scale;
    return placed;
  });
}
