import type { TextStyle } from 'react-native';
import { FONT, type FontName } from './theme';

/** The text style for one of the theme's fonts. */
export function faceStyle(face: FontName): TextStyle {
  return { fontFamily: FONT[face] };
}
