import { useState } from 'react';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { useDispatch, useMain } from '@/core/state/hooks';
import { coinsForThisShop, rewardEventCodes } from '@/core/state/rewards';
import { useOfferSubmission } from '../create/useOfferSubmission';
import { RecommendedDiscountBadge } from '../posters/discountBadges';
import { type OfferDraft, offerFields } from '../records/offerDraft';

/** The offers that are being added. If the list is opened again meanwhile, its new card waits for the same request. */
const underWay = new Map<string, Promise<boolean>>();

function once(key: string, add: () => Promise<boolean>): Promise<boolean> {
  const running = underWay.get(key) ?? add().finally(() => underWay.delete(key));
  underWay.set(key, running);
  return running;
}

/** Adds a recommended offer to the shop, and claims the coins for it. */
export function useRecommendedOffer(draft: OfferDraft, isAddedAlready: boolean) {
  const dispatch = useDispatch();
  const shop = useMain((main) => main.profile?.code);
  const { submit, studio } = useOfferSubmission({ Badge: RecommendedDiscountBadge, keepsPosters: true });
  const key = JSON.stringify([shop, draft]);
  const [status, setStatus] = useState<'open' | 'busy' | 'added'>(isAddedAlready ? 'added' : 'open');

  async function create() {
    const earnCoins = coinsForThisShop(dispatch);
    if (!(await submit(draft))) return false;
    earnCoins(rewardEventCodes.SHOP_OFFERS);
    logEvent(engagementEvents.OFFER_ADDED, offerFields(draft));
    return true;
  }

  async function add() {
    setStatus('busy');
    setStatus((await once(key, create)) ? 'added' : 'open');
  }

  return { add, isBusy: status === 'busy', isAdded: status === 'added', studio };
}
