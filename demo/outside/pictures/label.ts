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

/** Puts as many words into each line as fit. */
function wrap(words: Letters[], room: number): Letters[][] {
  const lines: Letters[][] = [];
  for (const word of words) {
    const line = lines.at(-1);
    if (line && widthOf([...line, word]) <= room) line.push(word);
    else lines.push([word]);
  }
  return lines;
}

/** Breaks the text into lines of similar length, so that no single word is left in the last line. */
function balanced(words: Letters[], room: number): Letters[][] {
  let lines = wrap(words, room);
  for (let narrower = room; narrower > room / 10; narrower *= 0.95) {
    const next = wrap(words, narrower);
    if (next.length > lines.length || next.some((line) => widthOf(line) > narrower)) break;
    lines = next;
  }
  return lines;
}

/** The baseline of each line. A line with marks above or below its letters gets more space. */
function baselines(lines: Letters[][]): { lineYs: number[]; height: number } {
  const lineYs: number[] = [];
  let below = 0;
  for (const line of lines) {
    const ascent = Math.max(CAPITALS, ...line.map((word) => word.ascent));
    const before = lineYs.at(-1);
    lineYs.push(before === undefined ? ascent : before + Math.max(LINE_HEIGHT, below + GAP + ascent));
    below = Math.max(0, ...line.map(({ descent }) => descent));
  }
  // Ignore the descenders of Latin letters, so that words with and without them have the same height.
  return { lineYs, height: (lineYs.at(-1) ?? 0) + Math.max(0, below - 0.22) };
}

/** Draws a text centred at a point, as large as the width and height allow. */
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
    const { lineYs, height: needed } = baselines(lines);
    const fits = needed * size <= height && lines.every((line) => widthOf(line) * size <= width);
    if (!fits && size > SMALLEST) continue;
    const outlines = lines.flatMap((line, index) => {
      let left = x - (widthOf(line) * size) / 2;
      const baseline = y + ((lineYs[index] ?? 0) - needed / 2) * size;
      return line.flatMap((word) => {
        const at = left;
        left += (word.width + SPACE) * size;
        return word.outlines.map((outline) =>
          outline.map((point): Point => [at + point[0] * size, baseline + point[1] * size]),
        );
      });
    });
    return [{ fill, outlines, words: text }];
  }
}
