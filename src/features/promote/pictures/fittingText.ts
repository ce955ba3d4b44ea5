import { fitsInTwoLines, textWidth } from '@/ui/textWidth';
import { FONTSIZE, type FontSizeName } from '@/ui/theme';

/** The first of `sizes` in which a text in the heaviest weight fits on one line, or else the last. */
export function fittingSize(
  text: string | null | undefined,
  width: number,
  sizes: readonly [FontSizeName, ...FontSizeName[]],
): FontSizeName {
  const needed = textWidth(text ?? '', true);
  return sizes.find((size) => needed * FONTSIZE[size] <= width) ?? sizes.at(-1) ?? sizes[0];
}

/** A name, shortened to two lines in the smallest size. Captured pictures lose the dots of `numberOfLines`. */
export function nameOnCard(name: string | null | undefined, width: number): string {
  const fits = (shown: string) => fitsInTwoLines(shown, width / FONTSIZE.MD, true);
  if (!name || fits(name)) return name ?? '';
  // Splits the name into letters, each with its vowel signs and other marks.
  const letters = name.match(/\P{Mn}\p{Mn}*/gu) ?? [];
  while (letters.length > 1 && !fits(`${letters.join('')}…`)) letters.pop();
  return `${letters.join('').replace(/[\s&,-]+\S*$/, '')}…`;
}
