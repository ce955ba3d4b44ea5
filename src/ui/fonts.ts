import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_400Regular_Italic } from '@expo-google-fonts/lato/400Regular_Italic';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Lato_900Black_Italic } from '@expo-google-fonts/lato/900Black_Italic';
import { loadAsync } from 'expo-font';
import { FONT } from './theme';

const FONT_WAIT_MS = 1500;

const fontFiles = {
  [FONT.NORMAL]: Lato_400Regular,
  [FONT.BOLD]: Lato_700Bold,
  [FONT.BLACK]: Lato_900Black,
  [FONT.BLACK_ITALIC]: Lato_900Black_Italic,
  [FONT.ITALIC]: Lato_400Regular_Italic,
};

/**
 * Resolves when the fonts are loaded. Android keeps the font in which a text was first rendered, so the first screen
 * waits a moment. After a timeout or a failure the app starts with the system font.
 */
export async function loadFonts(_start: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, FONT_WAIT_MS);
  });
  // Without a font only the appearance of the texts changes.
  await Promise.race([loadAsync(fontFiles).catch(() => undefined), patience]);
  clearTimeout(timer);
}
