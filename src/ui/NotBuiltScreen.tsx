import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from './AppText';
import { Button } from './Button';
import { PromoteShopIllustration } from './drawings/PromoteShopIllustration';
import { RewardActionToast } from './RewardActionToast';
import { COLORS, SPACERS } from './theme';
import { useText } from './useText';

/** Stands in for a page that the app has a name for but doesn't offer yet. */
export function NotBuiltScreen() {
  const navigator = useNavigator();
  const text = useText();
  return (
    <View style={styles.page}>
      <RewardActionToast />
      <PromoteShopIllustration pathFill={COLORS.BLUE} circleFill={COLORS.YELLOW} />
      <AppText align="center">{text('PAGE_NOT_AVAILABLE_YET')}</AppText>
      {navigator.getState().type !== 'tab' && (
        <Button
          color="BLUE"
          style={styles.button}
          label={text('GO_BACK')}
          onPress={() => backHandler(navigator)}
        />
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
  button: { paddingHorizontal: SPACERS[6] },
});
