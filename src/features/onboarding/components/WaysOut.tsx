import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** For a page that the retailer can't leave by finishing it: to the other shops, where there are any, and out. */
export function WaysOut() {
  const navigator = useNavigator();
  const text = useText();
  const hasOtherShops = useMain((main) => (main.stores?.length ?? 0) > 1);
  return (
    <View style={styles.row}>
      {hasOtherShops && (
        <WayOut label={text('SWITCH_SHOP')} onPress={() => navigator.navigate('StoreList')} />
      )}
      <WayOut label={text('LOGOUT')} onPress={() => void signOut()} />
    </View>
  );
}

/** It works on a delisted shop too. */
export function WayOut({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable isActivateStore style={styles.link} onPress={onPress}>
      <AppText size="MD" weight="BOLD" color="BLUE" align="center">
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: SPACERS[4] },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: SPACERS[4] },
});
