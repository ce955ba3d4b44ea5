import { useEffect, useState } from 'react';
import { type CancellationReason, getCancellationReasons } from '@/core/services/remoteConfig';

export type Reasons =
  { kind: 'loading' } | { kind: 'failed' } | { kind: 'ready'; list: CancellationReason[] };

/** The reasons that the marketplace accepts for rejecting an order. Without any, no order can be rejected. */
export function useCancellationReasons() {
  const [reasons, setReasons] = useState<Reasons>({ kind: 'loading' });

  async function load() {
    const known = await getCancellationReasons();
    const list = Array.isArray(known) ? [...known].sort((one, other) => one.id - other.id) : [];
    setReasons(list.length > 0 ? { kind: 'ready', list } : { kind: 'failed' });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: at hand when the retailer asks for them
  useEffect(() => void load(), []);

  function retry() {
    setReasons({ kind: 'loading' });
    load();
  }
  return { reasons, retry };
}
