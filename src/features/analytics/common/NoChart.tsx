import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { NO_FIGURE } from './figures';
import { useAnalyticsStyles } from './useAnalyticsStyles';

/** Shown in place of a chart without data. */
export function NoChart() {
  const styles = useAnalyticsStyles();
  return (
    <View style={[styles.dottedBox, styles.mainContainer, styles.flexCenter]}>
      <AppText size="XXL" weight="BLACK">
        {NO_FIGURE}
      </AppText>
    </View>
  );
}
