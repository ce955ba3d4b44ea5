import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/ui/useIsInFront';

/**
 * Leads on from a page whose work is done. An answer may come when the retailer has opened another page over it: that
 * one stays, and this one moves on when the retailer comes back to it.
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
