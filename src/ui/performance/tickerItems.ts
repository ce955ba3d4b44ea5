import { processColor } from 'react-native';
import type { PremiumTickerItem } from '@/core/api/types/home';

export interface TickerItem {
  id: string;
  text: string;
  colors: [string, string, ...string[]];
}

/** Parses the messages and their colours. Null if one of them is invalid. */
export function readTickerItems(items: unknown): TickerItem[] | null {
  try {
    return (items as PremiumTickerItem[]).map(({ id, text, background }) => ({
      id,
      text: text ?? '',
      colors: readColors(background),
    }));
  } catch {
    // Callers treat null as an invalid list.
    return null;
  }
}

function readColors(background: string): TickerItem['colors'] {
  const colors: string[] = JSON.parse(background.replaceAll("'", '"'));
  const [first, second = first, ...others] = colors;
  // On Android a gradient with a single colour or an invalid one crashes the app.
  if (!first || !second || colors.some((color) => processColor(color) == null)) throw new Error(background);
  return [first, second, ...others];
}

/** The parts of a text between its <b> tags, trimmed. */
export function textRuns(text: string): string[] {
  return text
    .split(/<\/?b>/)
    .map((run) => run.trim().replace(/\s+/g, ' '))
    .filter(Boolean);
}
