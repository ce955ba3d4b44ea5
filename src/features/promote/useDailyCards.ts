import { useEffect, useEffectEvent, useState } from 'react';
import type { OfferCard } from '@/core/api/types/offers';
import { useCatchUp } from '@/core/hooks/focus';
import { offerBannersLoadRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';
import { setLastShareOfferSeen } from '@/core/storage/appStorage';

type Status = 'loading' | 'refreshing' | 'ready' | 'failed';

/** The daily cards in the retailer's language. For shops without home delivery nothing is loaded. */
export function useDailyCards() {
  const dispatch = useDispatch();
  const language = useMain((main) => main.language);
  const onHomeDelivery = useMain((main) => main.profile?.onHomeDelivery === true);
  const cards = useMain((main) => main.offerBanners) ?? [];
  const [status, setStatus] = useState<Status>(onHomeDelivery ? 'loading' : 'ready');

  function ask(begun: Status) {
    if (!onHomeDelivery) return;
    setStatus(begun);
    const loaded = ({ data }: { data: OfferCard[] }) => {
      rememberNewest(data);
      setStatus('ready');
    };
    const failed = () => setStatus('failed');
    dispatch(
      offerBannersLoadRequest(
        { type: 'async', callback: loaded },
        { type: 'async', callback: failed },
        // An empty value leaves it to the server whether the list has expired cards.
        '',
        language,
      ),
    );
  }

  const begin = useEffectEvent(() => ask('loading'));
  useEffect(() => begin(), []);
  useCatchUp(() => ask('loading'));

  return { cards, status, handleLoad: () => ask('loading'), handleRefresh: () => ask('refreshing') };
}

function rememberNewest(cards: OfferCard[]) {
  const times = cards.map(({ created_at }) => Date.parse(created_at ?? '')).filter(Number.isFinite);
  if (times.length > 0) void setLastShareOfferSeen(Math.max(...times));
}
