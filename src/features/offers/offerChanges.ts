import { useRef } from 'react';
import type { ShopOffer } from '@/core/api/types/offers';
import { signal, useSignal } from '@/core/helpers/signal';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';

type Change = 'created' | 'switched' | 'edited' | 'deleted';

const offerChanged = signal<Change>();

/** Also for a change that may only have been made. */
export const noteOfferChange = offerChanged.tell;

/** An edit makes a new offer, which takes the place of the offer with this id. */
export const offerReplaced = signal<{ id: number; by: ShopOffer }>();

/** The key of an offer's edit or deletion for `oneWrite`. The offer's card in the list waits for it. */
export const saveOf = (offer: ShopOffer | null) => `offer ${offer?.id}`;

/** For a page that shows offers: runs once they have changed, as soon as the page is in front. */
export function useOnOfferChange(action: () => void, changes?: Change[]) {
  const navigator = useNavigator();
  const isBehind = useRef(false);

  // On a slow network the retailer is back before the answer is.
  useSignal(offerChanged, (change) => {
    if (changes?.includes(change) === false) return;
    if (navigator.isFocused()) action();
    else isBehind.current = true;
  });

  useOnReturn(() => {
    if (isBehind.current) action();
    isBehind.current = false;
  });
}
