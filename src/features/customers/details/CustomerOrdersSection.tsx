import { FlatList, StyleSheet, View } from 'react-native';
import type { CustomerDetailsRecord, CustomerOrderSummary } from '@/core/api/types/customers';
import { convertDateToDaysAgo } from '@/core/helpers/dateTexts';
import { rupees } from '@/core/helpers/rupees';
import { useToday } from '@/core/hooks/useToday';
import { useNavigator } from '@/core/navigation/routes';
import { AppText } from '@/ui/AppText';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { OrderNumberLine } from './OrderNumberLine';

const DOT = '   ·   ';
/** A group with more orders than this has a "See all" button. */
const FEW_ORDERS = 2;
const GROUPS = [
  { orderStatus: 'Open', field: 'openOrders', title: 'OPEN_ORDERS', none: 'NO_OPEN_ORDERS' },
  { orderStatus: 'Closed', field: 'closedOrders', title: 'CLOSED_ORDERS', none: 'NO_CLOSED_ORDER' },
] as const;

export function CustomerOrdersSection({ customer }: { customer: CustomerDetailsRecord }) {
  const navigator = useNavigator();
  const text = useText();
  const customerPhoneNumber = customer.phoneNumber;

  return GROUPS.map(({ orderStatus, field, title, none }) => {
    const orders = customer[field] ?? [];
    return (
      <View key={orderStatus} style={styles.group}>
        <View style={[styles.line, styles.inset]}>
          <AppText role="heading" aria-level={2} weight="BLACK" style={styles.title}>
            {text(title)}
          </AppText>
          {orders.length > FEW_ORDERS && (
            <Touchable
              style={styles.line}
              onPress={() => navigator.navigate('CustomerOrderList', { orderStatus, customerPhoneNumber })}
            >
              <AppText size="MD" weight="BOLD" color="BLUE">
                {text('SEE_ALL_LCASE')}
              </AppText>
              <ChevronRightIcon width={16} height={16} color={COLORS.BLUE} />
            </Touchable>
          )}
        </View>
        {orders.length === 0 ? (
          <AppText size="MD" color="BLACK_LIGHTER" style={styles.inset}>
            {text(none)}
          </AppText>
        ) : (
          <FlatList
            horizontal
            showsHorizontalScrollIndicator={false}
            data={orders}
            keyExtractor={({ orderId }) => String(orderId)}
            renderItem={({ item }) => <OrderCard order={item} />}
            contentContainerStyle={[styles.cards, styles.inset]}
          />
        )}
      </View>
    );
  });
}

function OrderCard({ order }: { order: CustomerOrderSummary }) {
  const navigator = useNavigator();
  const text = useText();
  const today = useToday();
  const { orderId, orderDate, itemCount, orderValue, paymentMethod } = order;
  return (
    <View style={styles.card}>
      <AppText size="SM" color="BLACK_LIGHTER">
        {convertDateToDaysAgo(orderDate ?? '', today)}
      </AppText>
      <AppText size="MD" weight="BOLD">
        {[`${itemCount ?? 0} Items`, rupees(orderValue), paymentMethod].filter(Boolean).join(DOT)}
      </AppText>
      <OrderNumberLine order={order} dot={DOT} />
      <OutlinedButton
        label={text('VIEW_DETAILS')}
        onPress={() => navigator.navigate('OrderDetails', { orderId })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: SPACERS[2] },
  inset: { paddingHorizontal: SPACERS[4] },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[1] },
  title: { flex: 1 },
  cards: { gap: SPACERS[3] },
  card: { gap: 6, padding: SPACERS[3], borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_LIGHT },
});
