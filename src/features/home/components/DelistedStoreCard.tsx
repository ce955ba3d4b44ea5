import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { WarningCircleIcon } from '@/ui/drawings/WarningCircleIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Leads the owner of a delisted shop to its re-activation. `screen` names the page in events. */
export function DelistedStoreCard({ screen = screenNames.MY_SHOP }: { screen?: string }) {
  const navigator = useNavigator();
  const text = useText();
  const isDelisted = useMain((main) => main.profile?.isDelistedStore === true);

  function activate() {
    logEvent('Store Relist Activate Button Clicked', { Screen: screen });
    navigator.navigate('ActivateStore');
  }

  if (!isDelisted) return null;
  return (
    <View style={styles.band}>
      <View style={styles.box}>
        <WarningCircleIcon width={60} height={60} />
        <AppText weight="BLACK" align="center">
          {text('YOUR_SHOP_IS_NO_LONGER_ACTIVE')}
        </AppText>
        <Button
          isActivateStore
          label={text('ACTIVATE_NOW')}
          extra={<ChevronRightIcon width={16} height={16} color={COLORS.WHITE} strokeWidth={2.5} />}
          style={styles.button}
          onPress={activate}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  box: {
    alignItems: 'center',
    gap: SPACERS[3],
    padding: SPACERS[4],
    borderRadius: 20,
    backgroundColor: COLORS.PINK_LIGHTER,
  },
  button: { paddingHorizontal: SPACERS[6] },
});
