import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { AppHeader } from '@/ui/AppHeader';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { type FullWallet, useWallet } from './useWallet';

interface Props {
  title: string;
  children: (wallet: FullWallet, pull: { refreshing: boolean; onRefresh: () => void }) => ReactNode;
}

/** The frame of a page that draws from the wallet, with what stands there until one is held. */
export function WalletPage({ title, children }: Props) {
  const navigator = useNavigator();
  const { wallet, isLoading, hasFailed, reload } = useWallet();
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isLoading) setIsPulled(false);

  function onRefresh() {
    reload();
    setIsPulled(true);
  }

  return (
    <View style={styles.page}>
      <AppHeader screen="REWARDS" pageTitle={title} onPageBack={() => backHandler(navigator)} />
      {wallet && children(wallet, { refreshing: isPulled, onRefresh })}
      {!wallet && hasFailed && <ErrorRetry handleRetry={reload} />}
      {!wallet && !hasFailed && <Spinner size={36} style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  spinner: { flex: 1 },
});
