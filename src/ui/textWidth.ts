const INDIAN = /[\u0900-\u0dff]/;
/** Marks that stand above or below their letter, and letters that Telugu and Kannada set below another. */
const STACKED =
  /[\u0901\u0902\u093c\u0941-\u0948\u0a81\u0a82\u0ac1-\u0ac8\u0c3e-\u0c40\u0c46-\u0c4c\u0cbf\u0cc6\u200c]|[\u0c4d\u0ccd].?/g;
/** Spaces, vowel signs beside their letter, and letters that are halved before the next. */
const NARROW =
  /[ \u093e-\u0940\u0949-\u094c\u0abe-\u0ac0\u0ac9-\u0acc\u0c41-\u0c44\u0cbe-\u0ccc]|.[\u094d\u0acd]/g;

/** About right: every phone has its own fonts for these scripts. */
function indianWidth(text: string): number {
  const [wide, narrow] = /[\u0c00-\u0cff]/.test(text) ? [0.85, 0.4] : [0.62, 0.25];
  const inLine = text.replace(STACKED, '');
  const narrowOnes = inLine.match(NARROW) ?? [];
  return inLine.replace(NARROW, '').length * wide + narrowOnes.length * narrow;
}

/** The letters of our own font in its heaviest face, which is the widest. */
const LATIN_WIDTHS: [letters: RegExp, width: number][] = [
  [/ /, 0.2],
  [/[Iijl.,:'()]/, 0.3],
  [/[frt!/-]/, 0.4],
  [/[mw%]/, 0.85],
  [/[MW]/, 1.05],
  [/[DGHNOQU]/, 0.8],
  [/[AKVXY&]/, 0.74],
  [/[A-Z]/, 0.67],
];
const OTHER_LATIN_WIDTH = 0.58;

const latinWidth = (text: string) =>
  [...text].reduce(
    (sum, each) => sum + (LATIN_WIDTHS.find(([letters]) => letters.test(each))?.[1] ?? OTHER_LATIN_WIDTH),
    0,
  );

/** How much wider the letters of phones' own fonts for Indian scripts are in their heaviest face. */
const HEAVY_INDIAN = 1.15;

/** How wide a text is on one line, in font sizes: rather too much than too little. */
export function textWidth(text: string, isHeavy = false): number {
  if (!INDIAN.test(text)) return latinWidth(text);
  return indianWidth(text) * (isHeavy ? HEAVY_INDIAN : 1);
}

/** Whether the words fill no more than two lines of this width, in font sizes. */
export function fitsInTwoLines(text: string, width: number, isHeavy = false): boolean {
  const words = text.split(' ');
  const fits = (line: string[]) => textWidth(line.join(' '), isHeavy) <= width;
  return words.some((_, at) => fits(words.slice(0, at)) && fits(words.slice(at)));
}
