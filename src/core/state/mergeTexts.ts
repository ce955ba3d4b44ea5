import type { Strings } from './types';

/**
 * Lays one table of texts over another, key by key and language by language. A value that is no text, or an
 * empty one, never blanks a label.
 */
export function mergeTexts(under: Strings, over: Strings | null | undefined): Strings {
  const merged: Strings = { ...under };
  for (const [key, texts] of Object.entries(over ?? {})) {
    if (typeof texts !== 'object' || texts === null) continue;
    const usable = Object.entries(texts).filter(([, text]) => typeof text === 'string' && text !== '');
    if (usable.length > 0) merged[key] = { ...merged[key], ...Object.fromEntries(usable) };
  }
  return merged;
}
