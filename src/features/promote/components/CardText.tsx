import type { StyleProp, TextStyle } from 'react-native';
import type { CardTextField } from '@/core/api/types/offers';
import { AppText } from '@/ui/AppText';
import { FONTSIZE, type FontName, type FontSizeName } from '@/ui/theme';
import { colorNamed } from '../pictures/colorNamed';

const FACES: Partial<Record<string, FontName>> = { BOLD: 'BOLD', ITALIC: 'ITALIC' };
const FAMILIES: Partial<Record<string, string>> = { MONOSPACE: 'monospace', SERIF: 'serif' };

interface Props {
  schema: CardTextField['schema'];
  style?: StyleProp<TextStyle>;
  children: string;
}

/** One text over a card's picture, in the font, size and colour of the card's `schema`. */
export function CardText({ schema, style, children }: Props) {
  const { fontStyle, fontType, fontSize, color } = schema ?? {};
  const family = FAMILIES[fontType ?? ''];
  // `AppText` selects a font file for bold and italic. The phone's own fonts need the style as well.
  const phoneFont: TextStyle | undefined = family
    ? {
        fontFamily: family,
        fontWeight: fontStyle === 'BOLD' ? 'bold' : 'normal',
        fontStyle: fontStyle === 'ITALIC' ? 'italic' : 'normal',
      }
    : undefined;

  return (
    <AppText
      size={Object.hasOwn(FONTSIZE, fontSize ?? '') ? (fontSize as FontSizeName) : 'REG'}
      weight={FACES[fontStyle ?? ''] ?? 'NORMAL'}
      color={colorNamed(color, 'WHITE')}
      align="center"
      numberOfLines={1}
      style={[phoneFont, fontStyle === 'UNDERLINE' && { textDecorationLine: 'underline' }, style]}
    >
      {children}
    </AppText>
  );
}
