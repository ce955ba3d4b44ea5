import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { FullWallet } from '../useWallet';
import { WalletPage } from '../WalletPage';

interface Props<Entry> {
  title: string;
  entriesOf: (wallet: FullWallet) => Entry[];
  renderCard: (entry: Entry, balance: number) => ReactElement;
}

/**
 * A page with all tasks or all rewards of the wallet. It uses a `FlatList`, since `FlashList` would reuse a card for
 * another entry while the card's dialog is open.
 */
export function WalletList<Entry extends { code: string }>({ title, entriesOf, renderCard }: Props<Entry>) {
  const text = useText();
  return (
    <WalletPage title={title}>
      {(wallet, pull) => (
        <FlatList
          data={entriesOf(wallet)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => renderCard(item, wallet.balance)}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh {...pull} />}
          ListEmptyComponent={<EmptyBlock color="BLACK_LIGHTER" words={text('NO_DATA_FOUND')} />}
        />
      )}
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: SPACERS[4], padding: SPACERS[4], paddingBottom: 120 },
});
