import { setStringAsync } from 'expo-clipboard';

/** Resolves to false if the text could not be copied; browsers may refuse it. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}
