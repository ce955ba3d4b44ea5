import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';

const listeners = new Set<() => void>();

/** An offer was switched, edited or deleted, or may have been. */
export function noteOfferChange() {
  for (const hear of listeners) hear();
}

/** For a page that shares offers: runs once they have changed, as soon as the page is in front. */
export function useOnOfferChange(action: () => void) {
  const navigator = useNavigator();
  const isBehind = useRef(false);

  // On a slow network the retailer is back before the answer is.
  const hear = useEffectEvent(() => {
    if (navigator.isFocused()) action();
    else isBehind.current = true;
  });
  useEffect(() => {
    const listener = () => hear();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);

  useOnReturn(() => {
    if (isBehind.current) action();
    isBehind.current = false;
  });
}
