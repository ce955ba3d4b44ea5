import { StyleSheet, View } from 'react-native';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { WayOut } from './WaysOut';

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
        // Quieter than RETRY: without a connection nobody could sign in again.
        <WayOut label={text('LOGOUT')} onPress={() => void signOut().then(onSignedOut)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
