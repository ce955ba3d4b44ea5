import { StyleSheet, View } from 'react-native';
import { useOnAppReturn } from '@/core/hooks/focus';
import { signOut } from '@/core/session/signOut';
import { useMain } from '@/core/state/hooks';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { WayOut } from './WaysOut';

interface Props {
  retry: () => void;
  /** Whether RETRY has failed already. Then the retailer can also sign out. */
  hasRetried: boolean;
  onSignedOut?: () => void;
}

/**
 * Shown instead of the app when the shop can't be opened. It tries again when the retailer comes back to the app, for
 * example through the notification of an order.
 */
export function StartError({ retry, hasRetried, onSignedOut }: Props) {
  const text = useText();
  const isSignedIn = useMain((main) => main.stores !== null);
  useOnAppReturn(retry);

  return (
    <View style={styles.page}>
      <ErrorRetry handleRetry={retry} mainHeader showImage />
      {hasRetried && isSignedIn && (
        // A link, less prominent than RETRY: without a connection the retailer couldn't sign in again.
        <WayOut label={text('LOGOUT')} onPress={() => void signOut().then(onSignedOut)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER } });
