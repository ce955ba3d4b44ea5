import { FONTSIZE, type FontSizeName } from './theme';

const SIZES: FontSizeName[] = ['REG', 'MD', 'SM'];
/** Marks that stand above or below their letter, and letters that Telugu and Kannada set below another. */
const STACKED =
  /[\u0901\u0902\u093c\u0941-\u0948\u0a81\u0a82\u0ac1-\u0ac8\u0c3e-\u0c40\u0c46-\u0c4c\u0cbf\u0cc6\u200c]|[\u0c4d\u0ccd].?/g;
/** Spaces, vowel signs beside their letter, and letters that are halved before the next. */
const NARROW =
  /[ \u093e-\u0940\u0949-\u094c\u0abe-\u0ac0\u0ac9-\u0acc\u0c41-\u0c44\u0cbe-\u0ccc]|.[\u094d\u0acd]/g;
const INDIAN = /[\u0900-\u0dff]/;

/** In font sizes, and about right: every phone has its own fonts for these scripts. */
function indianWidthOf(line: string): number {
  const [wide, narrow] = /[\u0c00-\u0cff]/.test(line) ? [0.85, 0.4] : [0.62, 0.25];
  const inLine = line.replace(STACKED, '');
  const narrowOnes = inLine.match(NARROW) ?? [];
  return inLine.replace(NARROW, '').length * wide + narrowOnes.length * narrow;
}

/** The letters of our own font are known well enough to tell where a line ends. Widths are in font sizes. */
const LATIN_WIDTHS: [letters: RegExp, width: number][] = [
  [/[ Iijl.,:'!]/, 0.26],
  [/[frt]/, 0.39],
  [/[MWmw]/, 0.86],
  [/[A-Z&]/, 0.68],
];
const latinWidthOf = (line: string) =>
  [...line].reduce(
    (sum, each) => sum + (LATIN_WIDTHS.find(([letters]) => letters.test(each))?.[1] ?? 0.55),
    0,
  );

function fitsInTwoLines(title: string, lineWidth: number): boolean {
  const widthOf = INDIAN.test(title) ? indianWidthOf : latinWidthOf;
  const words = title.split(' ');
  const fits = (line: string[]) => widthOf(line.join(' ')) <= lineWidth;
  return words.some((_, at) => fits(words.slice(0, at)) && fits(words.slice(at)));
}

/** Rather too much than too little for our own letters: no word may break. */
const wordWidthOf = (word: string) => (INDIAN.test(word) ? indianWidthOf(word) : word.length * 0.6);

/**
 * How a title stands in little room: in two lines, and so small that no word has to break or is left over. The
 * smallest size has room for a third line, but not in the taller Indian scripts. A title with a word that is too
 * long even then keeps to one line, and ends in dots.
 */
export function titleFit(title: string, room: number): { size: FontSizeName; lines: number } {
  const longest = Math.max(...title.split(' ').map(wordWidthOf));
  const sizes = SIZES.filter((each) => longest * FONTSIZE[each] <= room);
  if (sizes.length === 0) return { size: 'SM', lines: 1 };
  const size = sizes.find((each) => fitsInTwoLines(title, room / FONTSIZE[each]));
  return size ? { size, lines: 2 } : { size: 'SM', lines: INDIAN.test(title) ? 2 : 3 };
}
