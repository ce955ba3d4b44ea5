import { processColor } from 'react-native';
import type { PremiumTickerItem } from '@/core/api/types/home';

export interface TickerItem {
  id: string;
  text: string;
  colors: [string, string, ...string[]];
}

/** The messages with their colours read, or null when one of them cannot be read. */
export function readTickerItems(items: unknown): TickerItem[] | null {
  try {
    return (items as PremiumTickerItem[]).map(({ id, text, background }) => ({
      id,
      text: text ?? '',
      colors: readColors(background),
    }));
  } catch {
    // An unreadable message: the caller hears it as null.
    return null;
  }
}

function readColors(background: string): TickerItem['colors'] {
  const colors: string[] = JSON.parse(background.replaceAll("'", '"'));
  const [first, second = first, ...others] = colors;
  // Android ends the app over a gradient of one colour, or of something that is none.
  if (!first || !second || colors.some((color) => processColor(color) == null)) throw new Error(background);
  return [first, second, ...others];
}

/** The pieces of a text between its marks for bold, without the space around them. */
export function textRuns(text: string): string[] {
  return text
    .split(/<\/?b>/)
    .map((run) => run.trim().replace(/\s+/g, ' '))
    .filter(Boolean);
}
