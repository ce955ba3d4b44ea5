import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, type ColorName } from './theme';

interface Props {
  size?: number;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** The loading indicator. Screen readers announce a progress bar. */
export function Spinner({ size = 32, color = 'BLUE', style }: Props) {
  return <ActivityIndicator accessible role="progressbar" size={size} color={COLORS[color]} style={style} />;
}
