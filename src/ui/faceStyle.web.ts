import type { TextStyle } from 'react-native';
import { FONT, type FontName } from './theme';

const SHAPES: Record<FontName, Pick<TextStyle, 'fontWeight' | 'fontStyle'>> = {
  NORMAL: { fontWeight: '400', fontStyle: 'normal' },
  BOLD: { fontWeight: '700', fontStyle: 'normal' },
  BLACK: { fontWeight: '900', fontStyle: 'normal' },
  BLACK_ITALIC: { fontWeight: '900', fontStyle: 'italic' },
  ITALIC: { fontWeight: '400', fontStyle: 'italic' },
};

/** Also sets weight and style, because browsers use system fonts for Indian scripts. */
export function faceStyle(face: FontName): TextStyle {
  return { fontFamily: `${FONT[face]}, sans-serif`, ...SHAPES[face] };
}
