import { useRef } from 'react';
import { signal, useSignal } from '@/core/helpers/signal';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';

type Change = 'created' | 'switched' | 'edited' | 'deleted';

/** After these, an offer that is on show isn't true any more. */
const OUTDATING: Change[] = ['switched', 'edited', 'deleted'];

const offerChanged = signal<Change>();

/** Also for a change that may only have been made. */
export const noteOfferChange = offerChanged.tell;

/** For a page that shares offers: runs once they have changed, as soon as the page is in front. */
export function useOnOfferChange(action: () => void, changes = OUTDATING) {
  const navigator = useNavigator();
  const isBehind = useRef(false);

  // On a slow network the retailer is back before the answer is.
  useSignal(offerChanged, (change) => {
    if (!changes.includes(change)) return;
    if (navigator.isFocused()) action();
    else isBehind.current = true;
  });

  useOnReturn(() => {
    if (isBehind.current) action();
    isBehind.current = false;
  });
}
