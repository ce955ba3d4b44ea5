/*
 * Shows one coin transaction in two columns, the cause on the left and the signed amount on the
 * right.
 */
import { StyleSheet, View } from 'react-native';
import type { CoinTransaction } from '@/core/api/types/wallet';
import { AppText } from '@/ui/AppText';
import { CoinIcon } from '@/ui/drawings/CoinIcon';
import { SPACERS } from '@/ui/theme';

/** A transaction of coins: its date, its name and the amount. */
export function CoinHistoryRow({ point }: { point: CoinTransaction }) {
  // Anything other than exactly Credit is shown as a debit, in red with a minus.
  const isCredit = point.type === 'Credit';
  // A missing date becomes an invalid one, whose time is NaN. The row then leaves the date out
  // instead of printing an error text.
  const date = new Date(point.createdAt ?? '');
  // The non-breaking spaces keep the sign and the number on one line: a debit of 200 gives a
  // minus, a space and 200.
  return (
    <View style={styles.row}>
      <View style={styles.cause}>
        {!Number.isNaN(date.getTime()) && (
          <AppText size="SM" color="BLACK_LIGHTER">
            {date.toLocaleDateString()}
          </AppText>
        )}
        <AppText weight="BOLD" numberOfLines={1}>
          {point.name}
        </AppText>
      </View>
      <View style={styles.amount}>
        <AppText
          weight="BOLD"
          color={isCredit ? 'GREEN_DARK_1' : 'RED'}
        >{`${isCredit ? '+' : '-'}\u00a0${point.amount ?? ''}\u00a0`}</AppText>
        <CoinIcon width={16} height={16} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: SPACERS[2] },
  cause: { width: '70%' },
  amount: { width: '30%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
