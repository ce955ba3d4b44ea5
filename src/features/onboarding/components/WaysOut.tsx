import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Links to the other shops and to the logout, for pages that have no way back. */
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

/** `isActivateStore` makes the link work for a delisted shop too. */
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
