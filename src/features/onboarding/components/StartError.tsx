import { StyleSheet, View } from 'react-native';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { Button } from '@/ui/Button';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

interface Props {
  retry: () => void;
  /** RETRY was of no use, so the retailer may also begin again at the sign-in. */
  hasRetried: boolean;
  onSignedOut?: () => void;
}

/** Stands in place of the whole app when it can't open the shop. */
export function StartError({ retry, hasRetried, onSignedOut }: Props) {
  const text = useText();
  const isSignedIn = useMain((main) => main.stores !== null);
  return (
    <View style={styles.page}>
      <ErrorRetry handleRetry={retry} mainHeader showImage />
      {hasRetried && isSignedIn && (
        <View style={styles.logout}>
          <Button
            isActivateStore
            color="BLUE"
            label={text('LOGOUT')}
            onPress={() => void signOut().then(onSignedOut)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  logout: { padding: SPACERS[4] },
});
