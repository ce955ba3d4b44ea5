import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';

type Change = 'created' | 'switched' | 'edited' | 'deleted';

/** After these, an offer that is on show isn't true any more. */
const OUTDATING: Change[] = ['switched', 'edited', 'deleted'];

const listeners = new Set<(change: Change) => void>();

/** Also for a change that may only have been made. */
export function noteOfferChange(change: Change) {
  for (const hear of listeners) hear(change);
}

/** For a page that shares offers: runs once they have changed, as soon as the page is in front. */
export function useOnOfferChange(action: () => void, changes = OUTDATING) {
  const navigator = useNavigator();
  const isBehind = useRef(false);

  // On a slow network the retailer is back before the answer is.
  const hear = useEffectEvent((change: Change) => {
    if (!changes.includes(change)) return;
    if (navigator.isFocused()) action();
    else isBehind.current = true;
  });
  useEffect(() => {
    const listener = (change: Change) => hear(change);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);

  useOnReturn(() => {
    if (isBehind.current) action();
    isBehind.current = false;
  });
}
