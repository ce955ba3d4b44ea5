import { FONTSIZE, type FontSizeName } from '@/ui/theme';

/** About how wide a letter of the heaviest face is, as a part of the text's size. */
const LETTER_WIDTH = 0.58;
/** The same of capitals and digits. */
export const CAPITAL_WIDTH = 0.7;

/** The letters of a text, each with the marks above and below it: those take no room of their own. */
const lettersIn = (text?: string | null): string[] => text?.match(/\P{Mn}\p{Mn}*/gu) ?? [];

/** The largest of the sizes in which a text fits on one line; the last one when it fits in none. */
export function fittingSize(
  text: string | null | undefined,
  width: number,
  sizes: readonly [FontSizeName, ...FontSizeName[]],
  letterWidth = LETTER_WIDTH,
): FontSizeName {
  const { length } = lettersIn(text);
  return sizes.find((size) => length * letterWidth * FONTSIZE[size] <= width) ?? sizes.at(-1) ?? sizes[0];
}

/** What two lines hold of a name in the smallest size. A captured text has no dots of its own where it is cut. */
export function nameOnCard(name: string | null | undefined, width: number): string {
  const most = 2 * Math.floor(width / (LETTER_WIDTH * FONTSIZE.MD));
  const letters = lettersIn(name);
  if (letters.length <= most) return name ?? '';
  return `${letters
    .slice(0, most)
    .join('')
    .replace(/[\s&,-]+\S*$/, '')}…`;
}
