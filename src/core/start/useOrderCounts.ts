import { useEffect, useState } from 'react';
import { useRepeating } from '@/core/hooks/timers';
import { orderCountStatsRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';

const POLL_MS = 30_000;

/** Keeps the order counts fresh from the moment a shop is on home delivery until nobody works on a shop. */
export function useOrderCounts() {
  const dispatch = useDispatch();
  const shop = useMain((main) => main.profile?.code ?? null);
  const isLive = useMain((main) => main.profile?.onHomeDelivery === true);
  const [liveShop, setLiveShop] = useState<string | number | null>(null);
  // Turning home delivery off doesn't stop it: orders may still be open.
  if (isLive && liveShop !== shop) setLiveShop(shop);
  const isPolling = shop !== null && liveShop === shop;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another shop is counted at once
  useEffect(() => {
    if (isPolling) dispatch(orderCountStatsRequest());
  }, [isPolling, liveShop, dispatch]);
  useRepeating(() => dispatch(orderCountStatsRequest()), isPolling ? POLL_MS : null);
}
