import { StyleSheet, View } from 'react-native';
import type { CustomerDetailsRecord, CustomerOrderSummary } from '@/core/api/types/customers';
import { convertDateToDaysAgo } from '@/core/helpers/dateTexts';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { useNavigator } from '@/core/navigation/routes';
import { OrderTagChip } from '@/features/orders';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { PaidStampIcon } from '@/ui/drawings/PaidStampIcon';
import { InitialsBadge, lettersOf } from '@/ui/InitialsBadge';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderNumberLine } from './OrderNumberLine';

const DOT = '  ·  ';

interface Props {
  order: CustomerOrderSummary;
  customerDetails: CustomerDetailsRecord;
}

export function CustomerOrderRow({ order, customerDetails }: Props) {
  const navigator = useNavigator();
  const text = useText();
  const today = useToday();
  const { orderId, orderStatus, itemCount, orderValue, paymentMethod } = order;
  const name = customerDetails.name?.trim() || 'User';

  return (
    <Touchable style={styles.row} onPress={() => navigator.navigate('OrderDetails', { orderId })}>
      <View style={styles.overview}>
        <InitialsBadge
          letters={lettersOf(name)}
          picture={customerDetails.profileImage}
          width={64}
          textStyles={{ size: 'XXXL', color: 'BLUE_LIGHT' }}
        />
        <View style={styles.middle}>
          <AppText size="MD" weight="BOLD" numberOfLines={1}>
            {name}
          </AppText>
          <AppText size="SM">
            {[`${itemCount ?? 0} ${text('ITEMS')}`, rupees(orderValue), paymentMethod]
              .filter(Boolean)
              .join(DOT)}
          </AppText>
          <OrderNumberLine order={order} dot={DOT} />
          <OrderTagChip tag={order.orderTag} />
        </View>
        <View style={styles.end}>
          <View style={styles.line}>
            <AppText size="SM" color="BLACK_LIGHTER">
              {convertDateToDaysAgo(order.orderDate ?? '', today)}
            </AppText>
            <ChevronRightIcon width={14} height={14} color={COLORS.BLACK_LIGHTER} />
          </View>
          {(orderStatus === 'DELIVERED' || orderStatus === 'CANCELLED') && (
            <AppText size="SM" weight="BOLD" color={orderStatus === 'DELIVERED' ? 'GREEN_DARK_1' : 'RED'}>
              {orderStatus}
            </AppText>
          )}
          {order.paymentStatus === 'PAID' && <PaidStampIcon aria-label="PAID" style={styles.paid} />}
        </View>
      </View>
      <View style={[styles.line, styles.bar]}>
        <AppText size="SM" weight="BOLD" color="BLUE">
          {text('VIEW_DETAILS')}
        </AppText>
        <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    marginBottom: SPACERS[2],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  overview: { flexDirection: 'row', gap: SPACERS[2], padding: SPACERS[3] },
  middle: { flex: 1, gap: SPACERS[1] },
  end: { alignItems: 'flex-end', gap: SPACERS[1] },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  paid: { marginTop: 'auto' },
  bar: { padding: SPACERS[3], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHTER },
});
