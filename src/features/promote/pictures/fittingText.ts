import { fitsInTwoLines, textWidth } from '@/ui/textWidth';
import { FONTSIZE, type FontSizeName } from '@/ui/theme';

/** The largest of the sizes in which a text of the heaviest face fits on one line; the last one when it fits in none. */
export function fittingSize(
  text: string | null | undefined,
  width: number,
  sizes: readonly [FontSizeName, ...FontSizeName[]],
): FontSizeName {
  const needed = textWidth(text ?? '', true);
  return sizes.find((size) => needed * FONTSIZE[size] <= width) ?? sizes.at(-1) ?? sizes[0];
}

/** What two lines hold of a name in the smallest size. A captured text has no dots of its own where it is cut. */
export function nameOnCard(name: string | null | undefined, width: number): string {
  const fits = (shown: string) => fitsInTwoLines(shown, width / FONTSIZE.MD, true);
  if (!name || fits(name)) return name ?? '';
  // Each letter with the marks above and below it.
  const letters = name.match(/\P{Mn}\p{Mn}*/gu) ?? [];
  while (letters.length > 1 && !fits(`${letters.join('')}…`)) letters.pop();
  return `${letters.join('').replace(/[\s&,-]+\S*$/, '')}…`;
}
