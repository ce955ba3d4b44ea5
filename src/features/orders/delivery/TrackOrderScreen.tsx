import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { AppHeader } from '@/ui/AppHeader';
import { AppWebPage } from '@/ui/AppWebPage';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Where the delivery partner is with an order, as the partner's own page shows it. */
export function TrackOrderScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { trackUrl } = useRouteParams<'TrackOrder'>();
  const title = text('TRACK_ORDER');

  return (
    <View style={styles.screen}>
      <AppHeader
        screen="3PL Track Order"
        pageTitle={title}
        videoHeading={title}
        onPageBack={() => backHandler(navigator)}
      />
      <AppWebPage url={typeof trackUrl === 'string' ? trackUrl : ''} title={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
});
