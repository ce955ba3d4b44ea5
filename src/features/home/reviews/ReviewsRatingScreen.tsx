import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useOnReturn } from '@/core/hooks/focus';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AppModal, AppModalType, STATUS_BAR_SPACER } from '@/ui/AppModal';
import { CoachMark } from '@/ui/coachMarks/CoachMark';
import { NoReviewsIllustration } from '@/ui/drawings/NoReviewsIllustration';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { commonStyles } from '@/ui/styles/commonStyles';
import { COLORS, SPACERS } from '@/ui/theme';
import { useInsets } from '@/ui/useInsets';
import { useText } from '@/ui/useText';
import { ComplimentStickerShare } from './ComplimentStickerShare';
import { ComplimentsReceived } from './components/ComplimentsReceived';
import { ReviewRow } from './components/ReviewRow';
import type { ShowShareSticker } from './types';
import { useReviews } from './useReviews';

const screen = screenNames.REVIEW_AND_RATING;

/** The shop's reviews and its compliments, which can be shared. */
export function ReviewsRatingScreen() {
  const text = useText();
  const { top } = useInsets();
  const language = useMain((main) => main.language);
  const { summary, status, loadReviews, refresh, retry } = useReviews();
  const [showShareSticker, setShowShareSticker] = useState<ShowShareSticker | null>(null);
  useOnReturn(() => trackScreenLoad(screen));

  const hasCompliments = !!summary && summary.totalSelectedPositiveStickerCount > 0;
  const closeSticker = () => setShowShareSticker(null);

  function openSticker(sticker: ShowShareSticker) {
    setShowShareSticker(sticker);
    const ofReview = sticker.stickerInfo.isNegativeFeedback
      ? buttonNames.NEGATIVE_STICKER
      : buttonNames.VIEW_APPRECIATION_STICKERS;
    const isTotal = sticker.stickerType === 'AGGREGATED';
    trackTap({ button: isTotal ? buttonNames.VIEW_COMPLEMENT_STICKERS : ofReview, screen });
  }

  return (
    <Page
      screen={screen}
      pageTitle={text('REVIEWS_RATING')}
      fallback="Account"
      videoId={demoVideos.reviews.topMenu[language]}
    >
      {status === 'loading' && <Spinner style={styles.loading} />}
      {status === 'failed' && <ErrorRetry showImage handleRetry={retry} />}
      {(status === 'ready' || status === 'refreshing') && (
        <Reviews
          isRefreshing={status === 'refreshing'}
          onRefresh={refresh}
          onRetry={loadReviews}
          onPressSticker={openSticker}
          header={hasCompliments ? <ComplimentsReceived summary={summary} onPress={openSticker} /> : null}
        />
      )}
      {status === 'ready' && hasCompliments && (
        <CoachMark
          screen="Reviews"
          top={commonStyles.header.height}
          Component={<ComplimentsReceived summary={summary} />}
        />
      )}
      <NoticeDialog
        show={showShareSticker?.feedbackType === 'NEGATIVE_FEEDBACK'}
        heading={`${text('IMPORTANT')}!`}
        buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: closeSticker }]}
        onClose={closeSticker}
      >
        {text('NEGATIVE_REVIEW_ALERT_DESC')}
      </NoticeDialog>
      <AppModal
        show={showShareSticker?.feedbackType === 'POSITIVE_FEEDBACK'}
        type={AppModalType.FULL_SCREEN}
        label={text('SHARE_WITH_CUSTOMERS')}
        // The sheet brings its own header, which has to cover that of the page.
        style={{ modalContainer: { marginTop: Math.min(0, top - STATUS_BAR_SPACER) } }}
        onClose={closeSticker}
        body={
          showShareSticker && (
            <ComplimentStickerShare showShareSticker={showShareSticker} goBack={closeSticker} />
          )
        }
      />
    </Page>
  );
}

interface ReviewsProps {
  /** Shown above the reviews; it scrolls with them. */
  header: ReactElement | null;
  isRefreshing: boolean;
  onRefresh: () => void;
  onRetry: () => void;
  onPressSticker: (sticker: ShowShareSticker) => void;
}

function Reviews({ header, isRefreshing, onRefresh, onRetry, onPressSticker }: ReviewsProps) {
  const text = useText();
  const reviews = useMain((main) => main.storeReviews);
  const isLoading = useMain((main) => main.requestsProcessing.REVIEWS_LOAD_REQUEST);

  if (reviews?.length) {
    return (
      <FlashList
        data={reviews}
        keyExtractor={(review) => String(review.id)}
        renderItem={({ item }) => <ReviewRow review={item} onPressSticker={onPressSticker} />}
        ItemSeparatorComponent={Band}
        ListHeaderComponent={
          header && (
            <>
              {header}
              <Band />
            </>
          )
        }
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} color="BLUE" />}
      />
    );
  }
  return (
    <ScrollView
      contentContainerStyle={styles.fullPage}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} color="BLUE" />}
    >
      {header}
      {reviews && (
        <EmptyBlock words={`${text('NO_REVIEWS_YET')}\u00a0 :(`} picture={<NoReviewsIllustration />} />
      )}
      {!reviews && isLoading && <Spinner style={styles.loading} />}
      {!reviews && !isLoading && <ErrorRetry handleRetry={onRetry} />}
    </ScrollView>
  );
}

const Band = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  loading: { flex: 1 },
  fullPage: { flexGrow: 1 },
  band: { height: SPACERS[1], backgroundColor: COLORS.GREY_LIGHTER },
});
