import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderOverview } from '../components/OrderOverview';
import { OrderTagChip } from '../components/OrderTagChip';

/** The customer and the order's total, with the reason if it was cancelled. */
export function OrderCustomerCard({ order }: { order: Order }) {
  const text = useText();
  const { productTransferMode, cancellationReason } = order;
  return (
    <View style={styles.card}>
      <OrderOverview order={{ ...order, deliveryMode: productTransferMode, isBonusOrder: false }}>
        <OrderTagChip tag={order.orderTag} />
      </OrderOverview>
      {!!cancellationReason && (
        <View style={styles.cancellation}>
          <AppText size="SM" weight="BOLD" color="RED">
            {text('ORDER_CANCELLED_STR')}
          </AppText>
          <AppText size="SM">{cancellationReason}</AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.WHITE, borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  cancellation: {
    marginHorizontal: SPACERS[4],
    paddingVertical: SPACERS[4],
    borderTopWidth: 1,
    borderStyle: 'dotted',
    borderColor: COLORS.GREY_LIGHT,
  },
});
