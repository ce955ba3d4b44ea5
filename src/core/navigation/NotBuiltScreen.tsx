import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useNavigator } from './routes';

/** Stands in for a page that the app has a name for but doesn't offer yet. */
export function NotBuiltScreen() {
  const navigator = useNavigator();
  const text = useText();
  return (
    <View style={styles.page}>
      <AppText align="center">{text('PAGE_NOT_AVAILABLE_YET')}</AppText>
      {navigator.canGoBack() && (
        <Touchable style={styles.button} onPress={navigator.goBack}>
          <AppText weight="BOLD" color="WHITE">
            {text('GO_BACK')}
          </AppText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[4],
    padding: SPACERS[6],
    backgroundColor: COLORS.WHITE,
  },
  button: { paddingVertical: SPACERS[3], paddingHorizontal: SPACERS[6], backgroundColor: COLORS.BLUE },
});
