import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_400Regular_Italic } from '@expo-google-fonts/lato/400Regular_Italic';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Lato_900Black_Italic } from '@expo-google-fonts/lato/900Black_Italic';
import { whenIdle } from '@/platform/whenIdle';
import { faceStyle } from './faceStyle';
import { FONT, type FontName } from './theme';

/** Here a file is known by its address, not by a number as on the phone. */
const fontFiles: Record<FontName, string | number> = {
  NORMAL: Lato_400Regular,
  BOLD: Lato_700Bold,
  BLACK: Lato_900Black,
  BLACK_ITALIC: Lato_900Black_Italic,
  ITALIC: Lato_400Regular_Italic,
};

/**
 * The browser fetches a face when a text first needs it and redraws the text then, so nothing waits. Until the
 * first screen is known they'd take its line, and until it is drawn they'd cost a slow phone a second layout.
 */
export async function loadFonts(start: Promise<unknown>): Promise<void> {
  void start.then(() => whenIdle(addFaces));
}

/** Rules of the page itself: a card that is captured gets laid out in a copy of the page, which needs them too. */
function addFaces() {
  const faces = document.createElement('style');
  for (const name of Object.keys(fontFiles) as FontName[]) {
    const { fontWeight, fontStyle } = faceStyle(name);
    faces.append(
      `@font-face { font-family: ${FONT[name]}; font-weight: ${fontWeight}; font-style: ${fontStyle};` +
        ` font-display: swap; src: url("${fontFiles[name]}") }`,
    );
  }
  document.head.append(faces);
}
