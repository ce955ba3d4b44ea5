import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { rupees } from '@/core/helpers/rupees';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BillRow } from '../components/BillRow';
import { Section } from '../components/Section';

/** When the shop is paid for the order. */
export function OrderSettlement({ order }: { order: Order }) {
  const navigator = useNavigator();
  const text = useText();
  const { orderId, settlementStatus, settlementPayableAmount, settlementId } = order;
  return (
    <Section>
      <View style={styles.heading}>
        <AppText weight="BLACK" role="heading" aria-level={2} style={styles.title}>
          Settlement Details
        </AppText>
        <AppText weight="BLACK" color={settlementStatus === 'PENDING' ? 'PINK' : 'GREEN'}>
          {settlementStatus}
        </AppText>
      </View>
      <View style={styles.amount}>
        <BillRow label={text('PAYABLE_AMOUNT')} amount={rupees(settlementPayableAmount)} />
      </View>
      <OutlinedButton
        label={text('VIEW_SETTLEMENT_DETAILS').toUpperCase()}
        color={settlementId ? 'BLUE' : 'GRAY'}
        disabled={!settlementId}
        onPress={() =>
          navigator.navigate('SettlementDetails', { settlementId: settlementId ?? undefined, orderId })
        }
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', gap: SPACERS[2], marginBottom: SPACERS[2] },
  title: { flex: 1 },
  amount: { marginBottom: SPACERS[2] },
});
