import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { type FullWallet, useWallet } from './useWallet';

interface Props {
  title: string;
  children: (wallet: FullWallet, pull: { refreshing: boolean; onRefresh: () => void }) => ReactNode;
}

/** The frame of a page that shows data of the wallet. Until there is a wallet, it shows a spinner or an error. */
export function WalletPage({ title, children }: Props) {
  const { wallet, isLoading, hasFailed, reload } = useWallet();
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isLoading) setIsPulled(false);

  function onRefresh() {
    reload();
    setIsPulled(true);
  }

  return (
    <Page ground="GREY_LIGHTER" screen="REWARDS" pageTitle={title}>
      {wallet && children(wallet, { refreshing: isPulled, onRefresh })}
      {!wallet && hasFailed && <ErrorRetry handleRetry={reload} />}
      {!wallet && !hasFailed && <Spinner size={36} style={styles.spinner} />}
    </Page>
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
