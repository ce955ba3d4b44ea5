import { FlashList } from '@shopify/flash-list';
import { useRef } from 'react';
import { type NativeScrollEvent, StyleSheet, View } from 'react-native';
import type { KnowledgeCenterPost } from '@/core/api/types/knowledge';
import { Spinner } from '@/ui/Spinner';
import { RequestTrainingButton } from '@/ui/support/RequestTrainingButton';
import { SPACERS } from '@/ui/theme';
import { KnowledgeCenterCard } from '../posts/KnowledgeCenterCard';

const END_THRESHOLD = 0.8;
const ROWS_BEFORE_TRAINING = 2;
/** Browsers don't report the start of a scroll, so a scroll event after this pause counts as a new scroll. */
const REST_MS = 300;

interface Props {
  posts: KnowledgeCenterPost[];
  isLoading: boolean;
  onEndReached: () => void;
  /** Called once for each scroll that begins near the end of the list. */
  onScrollAtEnd: () => void;
}

/** A grid of posts in two columns. */
export function PostGrid({ posts, isLoading, onEndReached, onScrollAtEnd }: Props) {
  const lastScroll = useRef(0);
  const rows = posts.flatMap((_, index) => (index % 2 === 0 ? [posts.slice(index, index + 2)] : []));

  function handleScroll({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const isNew = Date.now() - lastScroll.current > REST_MS;
    lastScroll.current = Date.now();
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (isNew && below <= END_THRESHOLD * layoutMeasurement.height) onScrollAtEnd();
  }

  return (
    <FlashList
      data={rows}
      keyExtractor={([first]) => String(first?.id)}
      getItemType={(_, index) => (index === ROWS_BEFORE_TRAINING ? 'with training' : 'posts')}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={END_THRESHOLD}
      onEndReached={onEndReached}
      onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
      onScrollBeginDrag={({ nativeEvent }) => handleScroll(nativeEvent)}
      renderItem={({ item, index }) => (
        <View style={styles.rowWithTraining}>
          {index === ROWS_BEFORE_TRAINING && (
            <View style={styles.training}>
              <RequestTrainingButton view="store_perf_indicator_detail" />
            </View>
          )}
          <View style={styles.row}>
            {item.map((post) => (
              <KnowledgeCenterCard key={post.id} item={post} />
            ))}
          </View>
        </View>
      )}
      // The footer keeps its height: if it shrank, the browser would scroll the list and trigger `onScrollAtEnd`.
      ListFooterComponent={<View style={styles.footer}>{isLoading && <Spinner />}</View>}
    />
  );
}

const styles = StyleSheet.create({
  rowWithTraining: { gap: SPACERS[4], paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[4] },
  training: { marginHorizontal: SPACERS[2], overflow: 'hidden', borderRadius: 10 },
  row: { flexDirection: 'row' },
  footer: { height: 48 },
});
