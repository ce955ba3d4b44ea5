import { useEffect, useEffectEvent, useState } from 'react';
import { categories } from '@/core/api/apiClient';
import type { ShopCategory } from '@/core/api/types/account';
import { tries } from '@/core/hooks/tries';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';

const LOAD_TRIES = 3;

/** The kinds of shop that the marketplace takes. */
export function useShopCategories() {
  const [categorySet, setCategorySet] = useState<ShopCategory[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const latest = useLatestRequest();

  function getCategories() {
    setStatus('loading');
    latest.ask(
      (signal) => tries(LOAD_TRIES, () => categories('GET', signal)),
      (answer) => {
        setStatus(answer.ok ? 'ready' : 'failed');
        if (answer.ok) setCategorySet(answer.data.results);
      },
    );
  }

  const begin = useEffectEvent(getCategories);
  useEffect(() => begin(), []);

  return { categorySet, status, getCategories };
}
