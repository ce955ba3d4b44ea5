import { useEffect, useEffectEvent, useState } from 'react';
import { categories } from '@/core/api/apiClient';
import { tries } from '@/core/hooks/tries';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { pickFrom } from '@/core/state/requests';
import type { ShopCategory } from './components/ShopCategoryPicker';

const LOAD_TRIES = 3;

/** The kinds of shop that the marketplace takes. */
export function useShopCategories() {
  const [categorySet, setCategorySet] = useState<ShopCategory[]>([]);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const latest = useLatestRequest();

  function getCategories() {
    setStatus('loading');
    latest.ask(
      async (signal) =>
        pickFrom(await tries(LOAD_TRIES, () => categories('GET', signal)), ({ results }) => [...results]),
      (answer) => {
        setStatus(answer.ok ? 'ready' : 'failed');
        if (answer.ok) setCategorySet(answer.data);
      },
    );
  }

  const begin = useEffectEvent(getCategories);
  useEffect(() => begin(), []);

  return { categorySet, status, getCategories };
}
