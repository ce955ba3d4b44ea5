import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text is on the clipboard; browsers may refuse. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}
