import { type Letters, lettersOf } from './letters';
import type { Point } from './outlines';
import type { Shape } from './shapes';

const SPACE = 0.22;
const CAPITALS = 0.72;
const LINE_HEIGHT = 1.15;
const GAP = 0.14;
const SMALLEST = 2.2;

const widthOf = (line: Letters[]) =>
  line.reduce((sum, { width }) => sum + width, SPACE * Math.max(0, line.length - 1));

/** As many words a line as have room. */
function wrap(words: Letters[], room: number): Letters[][] {
  const lines: Letters[][] = [];
  for (const word of words) {
    const line = lines.at(-1);
    if (line && widthOf([...line, word]) <= room) line.push(word);
    else lines.push([word]);
  }
  return lines;
}

/** Lines of about the same length: no word is left over for the last one. */
function balanced(words: Letters[], room: number): Letters[][] {
  let lines = wrap(words, room);
  for (let narrower = room; narrower > room / 10; narrower *= 0.95) {
    const next = wrap(words, narrower);
    if (next.length > lines.length || next.some((line) => widthOf(line) > narrower)) break;
    lines = next;
  }
  return lines;
}

/** Where each line stands. Letters with signs above or below them get as much room as they need. */
function baselines(lines: Letters[][]): { stands: number[]; height: number } {
  const stands: number[] = [];
  let below = 0;
  for (const line of lines) {
    const ascent = Math.max(CAPITALS, ...line.map((word) => word.ascent));
    const before = stands.at(-1);
    stands.push(before === undefined ? ascent : before + Math.max(LINE_HEIGHT, below + GAP + ascent));
    below = Math.max(0, ...line.map(({ descent }) => descent));
  }
  // The tails of Latin letters don't count, or words with and without them would stand at different heights.
  return { stands, height: (stands.at(-1) ?? 0) + Math.max(0, below - 0.22) };
}

/** Words in lines around a middle point, as large as the width and the height allow. */
export function label(
  fill: string,
  text: string,
  x: number,
  y: number,
  width: number,
  largest: number,
  height = 100,
): Shape[] {
  const words = text.split(/\s+/).filter(Boolean).map(lettersOf);
  if (words.length === 0) return [];
  for (let size = largest; ; size *= 0.96) {
    const lines = balanced(words, width / size);
    const { stands, height: needed } = baselines(lines);
    const fits = needed * size <= height && lines.every((line) => widthOf(line) * size <= width);
    if (!fits && size > SMALLEST) continue;
    const outlines = lines.flatMap((line, index) => {
      let left = x - (widthOf(line) * size) / 2;
      const stand = y + ((stands[index] ?? 0) - needed / 2) * size;
      return line.flatMap((word) => {
        const at = left;
        left += (word.width + SPACE) * size;
        return word.outlines.map((outline) =>
          outline.map((point): Point => [at + point[0] * size, stand + point[1] * size]),
        );
      });
    });
    return [{ fill, outlines, words: text }];
  }
}
