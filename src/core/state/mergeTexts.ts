import type { Strings } from '@/core/api/types/app';

/**
 * Lays one table of texts over another, key by key and language by language. A value that is no text, or an
 * empty one, never blanks a label. Without a new text the table stays the same one, and no screen is redrawn.
 */
export function mergeTexts(under: Strings, sent: Strings | null | undefined): Strings {
  let merged = under;
  for (const [key, texts] of Object.entries(sent ?? {})) {
    if (typeof texts !== 'object' || texts === null) continue;
    const news = Object.entries(texts).filter(
      ([language, text]) => typeof text === 'string' && text !== '' && text !== under[key]?.[language],
    );
    if (news.length === 0) continue;
    if (merged === under) merged = { ...under };
    // The other languages are read from below: copying them would load them all.
    const over = Object.getOwnPropertyDescriptors(Object.fromEntries(news));
    merged[key] = Object.create(merged[key] ?? null, over);
  }
  // The store freezes what it takes, text by text, unless it comes frozen.
  return Object.freeze(merged);
}
