import { FONTSIZE, type FontSizeName } from './theme';

const SIZES: FontSizeName[] = ['REG', 'MD', 'SM'];
/** Marks that stand above or below their letter, and take no room of their own. */
const STACKED =
  /[\u0901\u0902\u093c\u0941-\u0948\u094d\u0a81\u0a82\u0ac1-\u0ac8\u0acd\u0c3e-\u0c40\u0c46-\u0c4c\u0cbf\u0cc6\u200c]|[\u0c4d\u0ccd]./g;

/** In font sizes, and rather too much than too little. The letters of Telugu and Kannada are the widest. */
function widthOf(word: string): number {
  const letterWidth = /[\u0c00-\u0cff]/.test(word) ? 0.85 : 0.6;
  return word.replace(STACKED, '').length * letterWidth;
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

function needsThirdLine(title: string, lineWidth: number): boolean {
  if (/[\u0900-\u0dff]/.test(title)) return false;
  const words = title.split(' ');
  const fits = (line: string[]) => latinWidthOf(line.join(' ')) <= lineWidth;
  return !words.some((_, at) => fits(words.slice(0, at)) && fits(words.slice(at)));
}

/**
 * How a title stands in little room: in two lines, and so small that no word has to break or is left over. The
 * smallest size has room for a third line. A title with a word that is too long even then keeps to one line, and
 * ends in dots.
 */
export function titleFit(title: string, room: number): { size: FontSizeName; lines: number } {
  const longest = Math.max(...title.split(' ').map(widthOf));
  const sizes = SIZES.filter((each) => longest * FONTSIZE[each] <= room);
  if (sizes.length === 0) return { size: 'SM', lines: 1 };
  const size = sizes.find((each) => !needsThirdLine(title, room / FONTSIZE[each]));
  return size ? { size, lines: 2 } : { size: 'SM', lines: 3 };
}
