import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_400Regular_Italic } from '@expo-google-fonts/lato/400Regular_Italic';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Lato_900Black_Italic } from '@expo-google-fonts/lato/900Black_Italic';
import { whenIdle } from '@/platform/whenIdle';
import { faceStyle } from './faceStyle';
import { FONT, type FontName } from './theme';

/** In browsers a font file is imported as an address, not as a number as on phones. */
const fontFiles: Record<FontName, string | number> = {
  NORMAL: Lato_400Regular,
  BOLD: Lato_700Bold,
  BLACK: Lato_900Black,
  BLACK_ITALIC: Lato_900Black_Italic,
  ITALIC: Lato_400Regular_Italic,
};

/**
 * Browsers load a font when a text first uses it, so there is nothing to wait for. The fonts are added only after the
 * first screen is rendered: earlier they would compete with its requests and cause a second layout.
 */
export async function loadFonts(start: Promise<unknown>): Promise<void> {
  void start.then(() => whenIdle(addFaces));
}

/** Adds the fonts as CSS rules, because the package that captures cards copies the page's rules. */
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
