import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import type { ColorName } from '@/ui/theme';
import { useAnalyticsStyles } from './useAnalyticsStyles';

interface Props {
  label: string;
  figure: string;
  /** Highlights the label and figure of the most important line. */
  color?: ColorName;
}

/** A label with its figure, as one line of a row's box of figures. */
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
