import { stateStore } from '@/core/state/store';
import type { TextKey } from '@/core/texts';

/** A text in the retailer's language, for code outside of components. Components use `useText`. */
export function currentText(key: TextKey): string {
  const { language, Strings } = stateStore.getState().main;
  return Strings?.[key]?.[language] ?? '';
}
