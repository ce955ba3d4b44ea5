import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/ui/useIsInFront';

/**
 * Leaves a page once its work is done. If another page lies over it at that moment, it waits until the
 * retailer comes back.
 */
export function useMoveOn<Target>(move: (target: Target) => void) {
  const [target, setTarget] = useState<Target | null>(null);
  const isInFront = useIsInFront();
  const go = useEffectEvent(move);

  useEffect(() => {
    if (isInFront && target !== null) go(target);
  }, [isInFront, target]);

  return (next: Target) => setTarget(() => next);
}
