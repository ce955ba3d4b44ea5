import type { Strings } from '@/core/api/types/app';

/**
 * Merges the server's texts into a table of texts, by key and language. Empty or invalid values are ignored.
 * If nothing has changed it returns the same object, so that nothing renders again.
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
    // Other languages are inherited through the prototype: copying them would load all language files.
    const over = Object.getOwnPropertyDescriptors(Object.fromEntries(news));
    merged[key] = Object.create(merged[key] ?? null, over);
  }
  // Frozen here, or the store would freeze each text on its own.
  return Object.freeze(merged);
}
