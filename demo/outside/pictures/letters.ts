import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Font, Glyph } from 'fontkit';
import { type Point, trace } from './outlines';

/**
 * Text as outlines, including the joined letters of the Indian scripts. A picture then needs no fonts where it is
 * shown, and phones, which get pixels, show the same text as browsers.
 */
export interface Letters {
  width: number;
  /** How far the letters reach above and below the baseline. */
  ascent: number;
  descent: number;
  outlines: Point[][];
}

const NOTO = (script: string) => join(__dirname, 'fonts', `${script}.woff2`);

/** The font of each script. The last entry is for all other letters. */
const FONTS: [letters: RegExp, file: string][] = [
  [/[\u0900-\u097f₹]/, NOTO('devanagari')],
  [/[\u0a80-\u0aff]/, NOTO('gujarati')],
  [/[\u0c80-\u0cff]/, NOTO('kannada')],
  [/[\u0c00-\u0c7f]/, NOTO('telugu')],
  [/./, require.resolve('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf')],
];
/** Zero-width characters that join or separate the neighbouring letters. */
const JOINERS = /[\u200c\u200d]/;

const opened = new Map<string, Font>();

function open(file: string): Font {
  // Loading the library takes a while, so wait for the first picture with text.
  const { create } = require('fontkit') as typeof import('fontkit');
  const font = opened.get(file) ?? (create(readFileSync(file)) as Font);
  opened.set(file, font);
  return font;
}

/** Splits a word into parts that can each be written with one font. */
function pieces(word: string): [file: string, text: string][] {
  const found: [string, string][] = [];
  for (const letter of word) {
    const last = found.at(-1);
    const file = FONTS.find(([letters]) => letters.test(letter))?.[1] ?? '';
    if (last && (last[0] === file || JOINERS.test(letter))) last[1] += letter;
    else found.push([file, letter]);
  }
  return found;
}

const traced = new Map<string, Point[][]>();

function outlinesOf(file: string, glyph: Glyph): Point[][] {
  const key = `${glyph.id} ${file}`;
  const outlines = traced.get(key) ?? trace(glyph.path.toSVG(), 3);
  traced.set(key, outlines);
  return outlines;
}

const written = new Map<string, Letters>();
const MOST_WRITTEN = 5000;

/** The outlines of a word in size 1, starting at the origin. */
export function lettersOf(word: string): Letters {
  const known = written.get(word);
  if (known) return known;
  const outlines: Point[][] = [];
  let width = 0;
  for (const [file, text] of pieces(word)) {
    const font = open(file);
    // Kerning would take most of the time and is hardly visible in a few words.
    const { glyphs, positions } = font.layout(text, { kern: false });
    for (const [index, glyph] of glyphs.entries()) {
      // Skip characters that the font doesn't have, such as emoji.
      if (glyph.id === 0) continue;
      const { xAdvance, xOffset, yOffset } = positions[index] ?? { xAdvance: 0, xOffset: 0, yOffset: 0 };
      for (const line of outlinesOf(file, glyph)) {
        outlines.push(
          line.map(([x, y]) => [width + (x + xOffset) / font.unitsPerEm, -(y + yOffset) / font.unitsPerEm]),
        );
      }
      width += xAdvance / font.unitsPerEm;
    }
  }
  const heights = outlines.flatMap((line) => line.map(([, y]) => y));
  const letters = { width, ascent: -Math.min(0, ...heights), descent: Math.max(0, ...heights), outlines };
  if (written.size >= MOST_WRITTEN) written.clear();
  written.set(word, letters);
  return letters;
}
