import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { faceStyle } from './faceStyle';
import { COLORS, type ColorName, FONTSIZE, type FontName, type FontSizeName } from './theme';

const LEAST_LINE_HEIGHT = 14;
const LINE_HEIGHT: Partial<Record<FontSizeName, number>> = {
  XS: 16,
  SM: 16,
  MD: 22,
  REG: 24,
  XREG: 24,
  LG: 28,
  XL: 34,
  XXL: 36,
  XXXL: 42,
  XXXXL: 48,
  BIG: 63,
  XBIG: 76,
};

export interface AppTextProps extends TextProps {
  size?: FontSizeName;
  weight?: FontName;
  color?: ColorName;
  align?: TextStyle['textAlign'];
  style?: StyleProp<TextStyle>;
}

export function AppText({
  size = 'REG',
  weight = 'NORMAL',
  color = 'BLACK',
  align = 'auto',
  style,
  ...text
}: AppTextProps) {
  const look: TextStyle = {
    fontSize: FONTSIZE[size],
    lineHeight: LINE_HEIGHT[size] ?? LEAST_LINE_HEIGHT,
    color: COLORS[color],
    textAlign: align,
  };
  // Texts keep the theme's sizes whatever the phone's font setting: the screens are laid out for them.
  return <Text {...text} allowFontScaling={false} style={[faceStyle(weight), look, style]} />;
}
