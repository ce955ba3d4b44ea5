import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedRows } from '@/core/hooks/pager';
import { EmptyBlock } from './EmptyBlock';
import { ErrorRetry, TOAST_ROOM } from './ErrorRetry';
import { PullToRefresh } from './PullToRefresh';
import { Spinner } from './Spinner';
import { COLORS, type ColorName, SPACERS } from './theme';

/** What `usePagedList` answers. A screen with more to do on a pull passes `{ ...list, reload: itsOwn }`. */
export interface Pages<Row> extends Pick<PagedRows<Row>, 'rows' | 'status' | 'isComplete'> {
  reload: () => void;
  loadMore: () => void;
  retry: () => void;
}

type Framed = 'data' | 'onEndReached' | 'onRefresh' | 'refreshing' | 'refreshControl';
type Slots = 'ListHeaderComponent' | 'ListEmptyComponent' | 'ListFooterComponent';

/** The rest is the list's own: `renderItem`, `numColumns`, `onEndReachedThreshold`, `onScroll`. */
interface Props<Row> extends Omit<FlashListProps<Row>, Framed | Slots> {
  list: Pages<Row>;
  keyExtractor: (row: Row) => string;
  /** Scrolls with the rows, and stays while there are none. */
  header?: ReactElement | null;
  /** Stands where the answer holds no rows: a text, or a page of its own. */
  empty?: string | ReactElement | null;
  canPull?: boolean;
  pullColor?: ColorName;
  /** Kept free at the end, for a button that floats over the list. */
  bottomSpace?: number;
  ref?: Ref<FlashListRef<Row>>;
}

/** A list that arrives in pages, in all its states. Rows are used again: give one with state of its own a `key`. */
export function PagedList<Row>({
  list,
  header,
  empty,
  canPull = true,
  pullColor,
  bottomSpace = 0,
  contentContainerStyle,
  ...rest
}: Props<Row>) {
  const { rows, status, isComplete, reload, loadMore, retry } = list;
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && status !== 'loading' && status !== 'refreshing') setIsPulled(false);

  // With all its rows taken out, a list has no end that could be scrolled to.
  const hasRunDry = rows.length === 0 && status === 'ready' && !isComplete;
  useEffect(() => {
    if (hasRunDry) loadMore();
  }, [hasRunDry, loadMore]);

  const hasFailedMore = rows.length > 0 && status === 'failed';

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

  return (
    <FlashList
      // Far enough ahead that a quick finger on a slow phone finds no gap.
      drawDistance={600}
      onEndReachedThreshold={0.8}
      keyboardShouldPersistTaps="handled"
      {...rest}
      data={rows}
      contentContainerStyle={StyleSheet.flatten([styles.content, contentContainerStyle])}
      onEndReached={loadMore}
      refreshControl={
        canPull ? <PullToRefresh refreshing={isPulled} onRefresh={pull} color={pullColor} /> : undefined
      }
      ListHeaderComponent={header}
      ListEmptyComponent={withoutRows()}
      ListFooterComponent={
        <View
          style={[
            { paddingBottom: hasFailedMore ? Math.max(TOAST_ROOM, bottomSpace) : bottomSpace },
            rows.length === 0 && status === 'failed' && styles.belowFailure,
          ]}
        >
          {rows.length > 0 && status === 'loadingMore' && <Spinner style={styles.nextPage} />}
          {hasFailedMore && <ErrorRetry handleRetry={retry} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // The error block fits its picture into the room that is left, so that RETRY is in sight.
  failed: { flexGrow: 1, height: 200 },
  // One ground with the error block.
  belowFailure: { backgroundColor: COLORS.GREY_LIGHTER },
  note: { padding: SPACERS[6] },
  nextPage: { padding: SPACERS[4] },
});
