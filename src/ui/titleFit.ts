import { FONTSIZE, type FontSizeName } from './theme';

const SIZES: FontSizeName[] = ['REG', 'MD', 'SM'];
/** Marks that stand above or below their letter, and take no room of their own. */
const STACKED =
  /[\u0901\u0902\u093c\u0941-\u0948\u094d\u0a81\u0a82\u0ac1-\u0ac8\u0acd\u0c3e-\u0c40\u0c46-\u0c4c\u0cbf\u0cc6\u200c]|[\u0c4d\u0ccd]./g;

/** In font sizes, and rather too much than too little. */
function widthOf(word: string): number {
  if (/[\u0c00-\u0cff]/.test(word)) return word.replace(STACKED, '').length * 0.85;
  return word.replace(STACKED, '').length * 0.6;
}

/**
 * How a title stands in little room: in two lines, and so small that no word has to break. One with a word that
 * is too long even then keeps to one line, and ends in dots.
 */
export function titleFit(title: string, room: number): { size: FontSizeName; lines: number } {
  const longest = Math.max(...title.split(' ').map(widthOf));
  const size = SIZES.find((each) => longest * FONTSIZE[each] <= room);
  return size ? { size, lines: 2 } : { size: 'SM', lines: 1 };
}
