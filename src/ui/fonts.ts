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
 * Ends when the faces are ready. Android keeps drawing a text in the face it first found, so the first screen
 * is worth a short wait; after that, or when a file is broken, the app starts in the phone's own face.
 */
export async function loadFonts(_start: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, FONT_WAIT_MS);
  });
  // A missing face changes only the looks of a text.
  await Promise.race([loadAsync(fontFiles).catch(() => undefined), patience]);
  clearTimeout(timer);
}
