import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import type { ColorName } from '@/ui/theme';
import { useAnalyticsStyles } from './useAnalyticsStyles';

interface Props {
  label: string;
  figure: string;
  /** Marks the line that counts most, label and figure alike. */
  color?: ColorName;
}

/** One line in the box of figures of a row. */
export function FigureLine({ label, figure, color }: Props) {
  const styles = useAnalyticsStyles();
  return (
    <View accessible style={styles.line}>
      <AppText size="SM" weight={color ? 'BOLD' : 'NORMAL'} color={color} style={styles.flex1}>
        {label}
      </AppText>
      <AppText size="SM" weight="BOLD" color={color}>
        {figure}
      </AppText>
    </View>
  );
}
