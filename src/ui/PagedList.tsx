import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { type ReactElement, type Ref, useDeferredValue, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PagedRows } from '@/core/hooks/pager';
import { EmptyBlock } from './EmptyBlock';
import { ErrorRetry, TOAST_ROOM } from './ErrorRetry';
import { PullToRefresh } from './PullToRefresh';
import { Spinner } from './Spinner';
import { RowKey } from './secondTap';
import { COLORS, type ColorName, SPACERS } from './theme';

/** The result of `usePagedList`. If a pull should reload more than the list, pass `{ ...list, reload }`. */
export interface Pages<Row> extends Pick<PagedRows<Row>, 'rows' | 'status' | 'isComplete'> {
  reload: () => void;
  loadMore: () => void;
  retry: () => void;
}

type Framed = 'renderItem' | 'data' | 'onEndReached' | 'onRefresh' | 'refreshing' | 'refreshControl';
type Slots = 'ListHeaderComponent' | 'ListEmptyComponent' | 'ListFooterComponent';

/** Other props are passed to the `FlashList`, such as `renderItem`, `numColumns` and `onScroll`. */
interface Props<Row> extends Omit<FlashListProps<Row>, Framed | Slots> {
  list: Pages<Row>;
  keyExtractor: (row: Row) => string;
  renderItem: ListRenderItem<Row>;
  /** Scrolls with the rows, and is also shown without rows. */
  header?: ReactElement | null;
  /** Shown if there are no rows: a text, or an element of its own. */
  empty?: string | ReactElement | null;
  canPull?: boolean;
  pullColor?: ColorName;
  /** Empty space at the end, for a button that floats over the list. */
  bottomSpace?: number;
  ref?: Ref<FlashListRef<Row>>;
}

/**
 * A list that loads page by page, with its loading, empty and error states. Rows are reused for other records, so a
 * row with state needs a `key`.
 */
export function PagedList<Row>({
  list,
  header,
  empty,
  canPull = true,
  pullColor,
  bottomSpace = 0,
  contentContainerStyle,
  keyExtractor,
  renderItem,
  ...rest
}: Props<Row>) {
  const { rows, status, isComplete, reload, loadMore, retry } = list;
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && status !== 'loading' && status !== 'refreshing') setIsPulled(false);

  // If all loaded rows were removed, there is nothing to scroll, so load the next page here.
  const hasRunDry = rows.length === 0 && status === 'ready' && !isComplete;
  useEffect(() => {
    if (hasRunDry) loadMore();
  }, [hasRunDry, loadMore]);

  const hasFailedMore = rows.length > 0 && status === 'failed';
  // The next page waits for a reload, which may take a while: without a spinner the list would seem to end here.
  const isMoreComing = status === 'loadingMore' || (status === 'refreshing' && !isComplete);

  function pull() {
    setIsPulled(true);
    reload();
  }

  function withoutRows() {
    if (status === 'failed') {
      return (
        <View style={styles.failed}>
          <ErrorRetry showImage handleRetry={retry} />
        </View>
      );
    }
    const isEmpty = isComplete && (status !== 'loading' || isPulled);
    if (!isEmpty) return isPulled ? null : <Spinner style={styles.note} />;
    return typeof empty === 'string' ? <EmptyBlock words={empty} /> : empty;
  }

  const refreshControl = canPull ? (
    <PullToRefresh refreshing={isPulled} onRefresh={pull} color={pullColor} />
  ) : undefined;

  // Before the first page, only the spinner is drawn: the list costs a slow phone several times as much, again each
  // time that its page renders. It comes as a deferred value, which gives way to a press. A request that hangs can be
  // pulled anew.
  const isWaiting = rows.length === 0 && status === 'loading' && !isPulled && !header;
  const wasWaiting = useDeferredValue(isWaiting);
  if (isWaiting || wasWaiting) {
    return (
      <ScrollView refreshControl={refreshControl}>
        <Spinner style={styles.note} />
      </ScrollView>
    );
  }

  return (
    <FlashList
      // Renders rows far enough ahead for fast scrolling on a slow phone.
      drawDistance={600}
      onEndReachedThreshold={0.8}
      keyboardShouldPersistTaps="handled"
      {...rest}
      data={rows}
      keyExtractor={keyExtractor}
      renderItem={(row) => <RowKey value={keyExtractor(row.item)}>{renderItem(row)}</RowKey>}
      contentContainerStyle={StyleSheet.flatten([styles.content, contentContainerStyle])}
      onEndReached={loadMore}
      refreshControl={refreshControl}
      ListHeaderComponent={header}
      ListEmptyComponent={withoutRows()}
      ListFooterComponent={
        <View
          style={[
            { paddingBottom: hasFailedMore ? Math.max(TOAST_ROOM, bottomSpace) : bottomSpace },
            rows.length === 0 && status === 'failed' && styles.belowFailure,
          ]}
        >
          {rows.length > 0 && isMoreComing && <Spinner style={styles.nextPage} />}
          {hasFailedMore && <ErrorRetry handleRetry={retry} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // The error block adapts its picture to the available height, so that RETRY is visible.
  failed: { flexGrow: 1, height: 200 },
  // The same background as the error block.
  belowFailure: { backgroundColor: COLORS.GREY_LIGHTER },
  note: { padding: SPACERS[6] },
  nextPage: { padding: SPACERS[4] },
});
