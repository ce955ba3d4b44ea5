import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteName } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppHeader } from '@/ui/AppHeader';
import { AppWebPage } from '@/ui/AppWebPage';
import { COLORS } from '@/ui/theme';
import { legalPage } from './legalPage';

export function LegalWebPageScreen() {
  const navigator = useNavigator();
  const { title, url } = legalPage(useRouteName());

  return (
    <View style={styles.page}>
      <AppHeader screen={screenNames.LEGALS} pageTitle={title} onPageBack={() => backHandler(navigator)} />
      <AppWebPage url={url} title={title} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.WHITE } });
