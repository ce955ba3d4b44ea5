import type { TextStyle } from 'react-native';
import { FONT, type FontName } from './theme';

/** What a text needs to be drawn in one of the theme's faces. */
export function faceStyle(face: FontName): TextStyle {
  return { fontFamily: FONT[face] };
}
