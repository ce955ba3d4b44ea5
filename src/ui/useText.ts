import { useMain } from '@/core/state/hooks';
import type { placeholders, TextKey } from '@/core/texts';

type Placeholders = typeof placeholders;
type Value = string | number;
type Values<K extends TextKey> = K extends keyof Placeholders
  ? [values: Record<Placeholders[K][number], Value>]
  : [];

/** Replaces the placeholders in braces with the given values. */
export function fillText(template: string, values: Record<string, Value>): string {
  return template.replace(/\{(\w+)\}/g, (name, key) => (key in values ? String(values[key]) : name));
}

/** Returns the function that gives a text in the retailer's language. */
export function useText() {
  const strings = useMain((main) => main.Strings);
  const language = useMain((main) => main.language);

  return function text<K extends TextKey>(key: K, ...[values]: Values<K>): string {
    const template = strings?.[key]?.[language] ?? '';
    return values ? fillText(template, values) : template;
  };
}
