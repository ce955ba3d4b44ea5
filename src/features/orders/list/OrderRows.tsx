import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { ActivityIndicator, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { OrderSummary } from '@/core/api/types/orders';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS } from '@/ui/theme';
import { OrderListItem } from './OrderListItem';
import type { OrderList } from './useOrderList';
import { useOrderListStyles } from './useOrderListStyles';

/** The rows of a tab. */
export function OrderRows({ list }: { list: OrderList }) {
  const rows = useRef<FlashListRef<OrderSummary>>(null);
  const [isAtTop, setIsAtTop] = useState(true);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsAtTop(nativeEvent.contentOffset.y <= 0);
    list.scrolledTo(rows.current?.computeVisibleIndices().endIndex ?? 0);
  }

  return (
    <FlashList
      ref={rows}
      data={list.orders}
      keyExtractor={(order) => String(order.id ?? order.orderId)}
      renderItem={({ item }) => <OrderListItem order={item} refreshList={list.refreshList} />}
      refreshing={list.isPulled}
      onRefresh={list.pull}
      onScroll={followScroll}
      // Further down, the rows in view stay where they are when orders come in above them.
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      onEndReached={list.loadMore}
      // Far enough ahead that a quick finger on a slow phone finds no gap.
      drawDistance={600}
      onEndReachedThreshold={0.8}
      ListFooterComponent={<ListEnd state={list.end} onRetry={list.retryEnd} />}
    />
  );
}

function ListEnd({ state, onRetry }: { state: OrderList['end']; onRetry: () => void }) {
  const styles = useOrderListStyles();
  if (state === 'failed') {
    return (
      <View style={styles.failedEnd}>
        <ErrorRetry handleRetry={onRetry} />
      </View>
    );
  }
  return (
    <View style={styles.listEnd}>
      {state === 'loadingMore' && <ActivityIndicator size={32} color={COLORS.BLUE} />}
    </View>
  );
}
