import { lookIfUnsure, mayHaveBeenDone } from '@/core/api/failures';
import { retailerOffers, specialOffer } from '@/core/api/offerApi';
import type { Id } from '@/core/api/services';
import type { OfferCreateBody, ShopOffer } from '@/core/api/types/offers';
import type { watchSession } from '@/core/session/watchSession';
import { pickFrom } from '@/core/state/requests';
import { noteOfferChange } from '../offerChanges';
import { isCombo, storedKind } from '../records/offerKinds';
import { comboStock, isOn } from '../records/offerStatus';

const NEWEST = 10;

/** The title holds every amount but a combo's price. */
function hasTermsOf(body: OfferCreateBody, offer: ShopOffer): boolean {
  if (offer.name !== body.name) return false;
  return (
    !('sellingPrice' in body && isCombo(offer)) ||
    comboStock(offer)?.sellingPrice === Number(body.sellingPrice)
  );
}

/** The offer that was made of this body, if any. No other has its poster. */
async function lookFor(body: OfferCreateBody, storeId?: Id) {
  const query = { offset: '0', limit: NEWEST, offerType: storedKind(body.offerType), storeId };
  return pickFrom(await retailerOffers('GET', undefined, query), ({ results }) =>
    results.find(
      (offer: ShopOffer) =>
        offer.id !== body.previousOfferId &&
        isOn(offer) &&
        hasTermsOf(body, offer) &&
        (offer.offerShareImageUrl ?? '') === body.offerShareImageUrl,
    ),
  );
}

/** The shop that the offer is for, and whether the retailer still works on it. */
export interface ShopAtWork extends ReturnType<typeof watchSession> {
  storeId?: Id;
}

/**
 * Creates the offers of one form or card, and answers null for a failure. An attempt that was told as failed
 * may have gone through: the next one looks for its offer first, and takes it over or replaces it.
 */
export function offerCreator() {
  let unsure: OfferCreateBody | null = null;

  return async function create(
    wanted: OfferCreateBody,
    { storeId, isSameShop, isSameRetailer }: ShopAtWork,
  ): Promise<ShopOffer | null> {
    let body = wanted;
    if (unsure) {
      const earlier = await lookFor(unsure, storeId);
      if (!earlier.ok) return null;
      // An edit has taken its offer's place. That one is to stay when a new offer is wanted now.
      const isKept = unsure.previousOfferId && !wanted.previousOfferId;
      unsure = null;
      if (earlier.data && hasTermsOf(wanted, earlier.data)) return earlier.data;
      if (earlier.data && !isKept) body = { ...wanted, previousOfferId: earlier.data.id };
    }

    // The posters and the look take their time. Another shop has promised nothing.
    if (!isSameShop()) return null;
    const written = await specialOffer('POST', body, { storeId });
    if (!isSameRetailer()) return null;
    const answer = await lookIfUnsure(written, () => lookFor(body, storeId), Boolean);
    if (!answer.ok && mayHaveBeenDone(answer.failure)) unsure = body;
    if (answer.ok || unsure) noteOfferChange(body.previousOfferId ? 'edited' : 'created');
    return (answer.ok && answer.data) || null;
  };
}
