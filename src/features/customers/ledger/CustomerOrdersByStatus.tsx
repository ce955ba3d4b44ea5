import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { OrderListItem, type OrderSummary } from '@/features/orders';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { linesByStatus } from './customerOrderStatusGroups';

interface Props extends Pick<FlashListProps<unknown>, 'refreshControl' | 'ListEmptyComponent'> {
  orders: OrderSummary[];
  refreshList: () => void;
}

export function CustomerOrdersByStatus({ orders, refreshList, ...list }: Props) {
  const text = useText();
  return (
    <FlashList
      {...list}
      data={linesByStatus(orders)}
      contentContainerStyle={styles.content}
      maintainVisibleContentPosition={{ disabled: true }}
      getItemType={(line) => typeof line}
      keyExtractor={(line) => (typeof line === 'string' ? line : String(line.orderId ?? line.id))}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <AppText role="heading" aria-level={2} weight="BOLD" style={styles.heading}>
            {text(item)}
          </AppText>
        ) : (
          <OrderListItem order={item} refreshList={refreshList} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  heading: {
    marginTop: SPACERS[2],
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
    backgroundColor: COLORS.WHITE,
  },
});
