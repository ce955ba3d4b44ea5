import type { AnalyticsList } from '@/core/api/types/analytics';
import type { StickerCount } from '@/core/api/types/home';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import type { CardProps } from '../common/cardProps';
import { wordFor } from '../common/figures';
import { TileStrip } from '../common/TileStrip';
import { NO_PAGE, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { ReviewStickerTile } from './ReviewStickerTile';

/** `count` is the number of stickers that customers gave, not the number of rows. */
type ReviewStickerSummary = AnalyticsList<StickerCount>;

/** "3 Compliments", "1 Negative Review". */
export function reviewsTitle(
  text: ReturnType<typeof useText>,
  { count }: ReviewStickerSummary,
  isNegative: boolean,
) {
  const word = isNegative
    ? wordFor(count, 'NEGATIVE_REVIEW', 'NEGATIVE_REVIEWS')
    : wordFor(count, 'COMPLIMENT', 'COMPLIMENTS');
  return `${count ?? 0} ${text(word)}`;
}

interface Props extends CardProps {
  reviews: ReviewStickerSummary;
  negativeReviews?: boolean;
}

export function ReviewStickersCard({ reviews, negativeReviews = false, speaker }: Props) {
  const text = useText();
  const track = useAnalyticsEvents(NO_PAGE);
  const navigator = useNavigator();

  function openReviews() {
    navigator.navigate('ReviewsRating');
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: negativeReviews ? 'Negative Reviews' : 'Positive Reviews',
      CTA_Clicked: 'See_All',
    });
  }

  return (
    <AnalyticsCard
      title={reviewsTitle(text, reviews, negativeReviews)}
      speaker={speaker}
      subheading={text(negativeReviews ? 'NEGATIVE_REVIEW_SUBHEADING' : 'COMPLIMENTS_SUBHEADING')}
    >
      <TileStrip>
        {reviews.results?.map((item) => (
          <ReviewStickerTile key={item.key} item={item} negativeReviews={negativeReviews} />
        ))}
      </TileStrip>
      <CardButton label={text('OPEN_REVIEWS')} onPress={openReviews} />
    </AnalyticsCard>
  );
}
