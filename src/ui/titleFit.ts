import { fitsInTwoLines, textWidth } from './textWidth';
import { FONTSIZE, type FontSizeName } from './theme';

const SIZES: FontSizeName[] = ['REG', 'MD', 'SM'];
const INDIAN = /[\u0900-\u0dff]/;

/**
 * The font size and the number of lines with which a title fits into a width. It may take two lines, in the largest size
 * in which no word is cut. In the smallest size Latin titles may take a third line; Indian scripts are too tall for it.
 * A title with a word that is too long even then keeps to one line and ends in dots.
 */
export function titleFit(title: string, room: number): { size: FontSizeName; lines: number } {
  const longest = Math.max(...title.split(' ').map((word) => textWidth(word)));
  const sizes = SIZES.filter((each) => longest * FONTSIZE[each] <= room);
  if (sizes.length === 0) return { size: 'SM', lines: 1 };
  const size = sizes.find((each) => fitsInTwoLines(title, room / FONTSIZE[each]));
  return size ? { size, lines: 2 } : { size: 'SM', lines: INDIAN.test(title) ? 2 : 3 };
}
