import { storeReviewSummary } from '@/core/api/homeApi';
import { useOnFocus } from '@/core/hooks/focus';
import { tries } from '@/core/hooks/tries';
import { useRequest } from '@/core/hooks/useRequest';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { reviewsLoadRequest } from '@/core/state/actions';

const TRIES = 3;

/** The status of the totals. The reviews themselves are in the store. */
type Status = 'loading' | 'refreshing' | 'ready' | 'failed';

export function useReviews() {
  const request = useRequestWithTries();
  const totals = useRequest({
    load: (_, signal) => tries(TRIES, () => storeReviewSummary('GET', undefined, signal)),
  });
  const loadReviews = () => void request(TRIES, reviewsLoadRequest);
  useOnFocus(loadReviews);

  const settled = totals.hasFailed ? 'failed' : totals.state.kind;
  const status: Status = totals.isRefreshing ? 'refreshing' : settled;
  return {
    summary: totals.data ?? null,
    status,
    loadReviews,
    refresh() {
      loadReviews();
      totals.refresh();
    },
    retry() {
      loadReviews();
      totals.retry();
    },
  };
}
