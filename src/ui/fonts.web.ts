import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_400Regular_Italic } from '@expo-google-fonts/lato/400Regular_Italic';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { Lato_900Black_Italic } from '@expo-google-fonts/lato/900Black_Italic';
import { Asset } from 'expo-asset';
import type { TextStyle } from 'react-native';
import { FONT, type FontName } from './theme';

interface Face {
  file: number;
  weight: '400' | '700' | '900';
  style: 'normal' | 'italic';
}

const faces: Record<FontName, Face> = {
  NORMAL: { file: Lato_400Regular, weight: '400', style: 'normal' },
  BOLD: { file: Lato_700Bold, weight: '700', style: 'normal' },
  BLACK: { file: Lato_900Black, weight: '900', style: 'normal' },
  BLACK_ITALIC: { file: Lato_900Black_Italic, weight: '900', style: 'italic' },
  ITALIC: { file: Lato_400Regular_Italic, weight: '400', style: 'italic' },
};

/** The browser fetches a face when a text first needs it and redraws the text then, so nothing waits. */
export async function loadFonts(): Promise<void> {
  for (const name of Object.keys(faces) as FontName[]) {
    const { file, weight, style } = faces[name];
    const source = `url("${Asset.fromModule(file).uri}")`;
    document.fonts.add(new FontFace(FONT[name], source, { weight, style, display: 'swap' }));
  }
}

/** Weight and slope are named as well: Indian scripts come from the browser's fonts, which need them. */
export function faceStyle(face: FontName): TextStyle {
  const { weight, style } = faces[face];
  return { fontFamily: `${FONT[face]}, sans-serif`, fontWeight: weight, fontStyle: style };
}
