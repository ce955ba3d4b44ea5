import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { NO_FIGURE } from './figures';
import { useAnalyticsStyles } from './useAnalyticsStyles';

/** Fills the place of a chart that would have nothing to show. */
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
