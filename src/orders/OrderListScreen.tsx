/*
 * Lays out the order list page around `useOrderList`, which holds the tab, the search text, the
 * rows and the loading state. Its `kind` decides which one of spinner, error, empty notice or list
 * fills the space below the tabs. Taps on the tab bar and side swipes both end in `selectTab`,
 * while pulling, scrolling to the end and retrying call back into the same hook.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { useMain } from '@/core/state/hooks';
import { AppHeader } from '@/ui/AppHeader';
import { AppTextInput } from '@/ui/AppTextInput';
import { CoachMark } from '@/ui/coachMarks/CoachMark';
import { SearchIcon } from '@/ui/drawings/SearchIcon';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { NoOrders, NoResults } from './components/NoOrders';
import { OrderListItem } from './components/OrderListItem';
import { OrderListTabBar } from './components/OrderListTabBar';
import { orderListTabs } from './orderListTabs';
import type { OrderSummary } from './types';
import { useOrderList } from './useOrderList';
import { useOrderListStyles } from './useOrderListStyles';
import { useSideSwipe } from './useSideSwipe';

const screen = screenNames.ORDERS;
const MAX_SEARCH_LENGTH = 20;

/** The orders of the shop: what is new, what is under way, and what is done. */
export function OrderListScreen() {
  const styles = useOrderListStyles();
  const text = useText();
  // The search field stays away until the order counts are in the store. Counts of zero are enough
  // to show it, as only null is tested.
  const hasCounts = useMain((main) => main.orderCountStats !== null);
  const rows = useRef<FlashListRef<OrderSummary>>(null);
  // Passed as a function because the visible rows change with scrolling and the ref is empty until
  // the list is mounted. While there is no list, as during loading, it gives -1, which is no valid
  // index.
  const list = useOrderList(() => rows.current?.computeVisibleIndices().endIndex ?? -1);
  const swiping = useSideSwipe((step) => {
    // A swipe past either end finds no tab and does nothing. On the first tab a step of -1 looks
    // up index -1, which is undefined, while a step of 1 gives the second tab.
    const next = orderListTabs[orderListTabs.indexOf(list.tab) + step];
    if (next) list.selectTab(next);
  });

  // The swipe handlers sit on the box around all four states, so the tab can also be changed while
  // it loads, is empty or has failed. An empty list with search text means that nothing matched,
  // and without it that the tab has no orders. `loadMore` is asked for when the end is within 0.8
  // of the list's visible length, before the retailer reaches it.
  return (
    <View style={styles.page}>
      <AppHeader screen={screen} videoId={text('HELP_VIDEO_ID_ORDERS')} videoHeading={text('ORDERS')} />
      {hasCounts && (
        <View style={styles.searchBand}>
          <View style={styles.searchBar}>
            <SearchIcon width={16} height={16} color={COLORS.BLACK_LIGHTER} />
            <AppTextInput
              aria-label={text('SEARCH_ORDER_PLACEHOLDER')}
              placeholder={text('SEARCH_ORDER_PLACEHOLDER')}
              value={list.searchText}
              maxLength={MAX_SEARCH_LENGTH}
              style={styles.searchInput}
              onChangeText={list.search}
              onTouchStart={() => weLogEvent({ BUTTON: buttonNames.ORDER_SEARCH_CLICKED, page: screen })}
            />
          </View>
        </View>
      )}
      <OrderListTabBar selected={list.tab} onSelect={list.selectTab} />
      <View style={styles.flex1} {...swiping}>
        {list.kind === 'loading' && (
          <ActivityIndicator size={32} color={COLORS.BLUE} style={styles.loading} />
        )}
        {list.kind === 'failed' && <ErrorRetry showImage handleRetry={list.retry} />}
        {list.kind === 'empty' &&
          (list.searchText ? (
            <NoResults />
          ) : (
            <NoOrders tab={list.tab} isPulled={list.isPulled} onPull={list.pull} />
          ))}
        {list.kind === 'ready' && (
          <FlashList
            ref={rows}
            data={list.orders}
            keyExtractor={(order) => String(order.id ?? order.orderId)}
            renderItem={({ item }) => <OrderListItem order={item} />}
            refreshing={list.isPulled}
            onRefresh={list.pull}
            onEndReached={list.loadMore}
            onEndReachedThreshold={0.8}
            ListFooterComponent={<ListEnd state={list.end} onRetry={list.retryEnd} />}
          />
        )}
      </View>
      {list.tab.key === 'new' && list.orders.length > 0 && <CoachMark screen="NewOrders" />}
    </View>
  );
}

/**
 * Shows how loading the next page goes, below the rows already there, so a failure here doesn't
 * take them away. With a null state the box stays, without a spinner.
 */
function ListEnd({ state, onRetry }: { state: 'loadingMore' | 'failed' | null; onRetry: () => void }) {
  const styles = useOrderListStyles();
  if (state === 'failed') return <ErrorRetry handleRetry={onRetry} />;
  return (
    <View style={styles.listEnd}>
      {state === 'loadingMore' && <ActivityIndicator size={32} color={COLORS.BLUE} />}
    </View>
  );
}
