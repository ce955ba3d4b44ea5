import { useEffect, useState } from 'react';
import { storeReviewSummary } from '@/core/api/apiClient';
import type { ReviewSummary } from '@/core/api/types/home';
import { useOnFocus } from '@/core/hooks/focus';
import { tries } from '@/core/hooks/tries';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { reviewsLoadRequest } from '@/core/state/actions';

const TRIES = 3;

/** The page waits for the totals; the reviews themselves come through the state. */
type Status = 'loading' | 'refreshing' | 'ready' | 'failed';

export function useReviews() {
  const request = useRequestWithTries();
  const latest = useLatestRequest();
  const [summary, setSummary] = useState<ReviewSummary | null>(null);
  const [status, setStatus] = useState<Status>('loading');

  const loadReviews = () => void request(TRIES, reviewsLoadRequest);

  function loadSummary() {
    latest.ask(
      (signal) => tries(TRIES, () => storeReviewSummary('GET', undefined, signal)),
      (answer) => {
        if (answer.ok) setSummary(answer.data);
        setStatus(answer.ok ? 'ready' : 'failed');
      },
    );
  }

  function load(next: Status) {
    setStatus(next);
    loadReviews();
    loadSummary();
  }

  useOnFocus(loadReviews);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the totals load once, when the page opens
  useEffect(loadSummary, []);

  return { summary, status, loadReviews, refresh: () => load('refreshing'), retry: () => load('loading') };
}
