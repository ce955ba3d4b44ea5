import { lookIfUnsure, mayHaveBeenDone } from '@/core/api/failures';
import { retailerOffers, specialOffer } from '@/core/api/offerApi';
import type { OfferCreateBody, ShopOffer } from '@/core/api/types/offers';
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
async function lookFor(body: OfferCreateBody) {
  const query = { offset: '0', limit: NEWEST, offerType: storedKind(body.offerType) };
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

/**
 * Creates the offers of one form or card, and answers null for a failure. An attempt that was told as failed
 * may have gone through: the next one looks for its offer first, and takes it over or replaces it.
 */
export function offerCreator() {
  let unsure: OfferCreateBody | null = null;

  return async function create(
    wanted: OfferCreateBody,
    isSameShop: () => boolean,
  ): Promise<ShopOffer | null> {
    let body = wanted;
    if (unsure) {
      const earlier = await lookFor(unsure);
      if (!earlier.ok) return null;
      // An edit has taken its offer's place. That one is to stay when a new offer is wanted now.
      const isKept = unsure.previousOfferId && !wanted.previousOfferId;
      unsure = null;
      if (earlier.data && hasTermsOf(wanted, earlier.data)) return earlier.data;
      if (earlier.data && !isKept) body = { ...wanted, previousOfferId: earlier.data.id };
    }

    // The posters and the look take their time. Another shop has promised nothing.
    if (!isSameShop()) return null;
    const written = await specialOffer('POST', body);
    const answer = await lookIfUnsure(written, () => lookFor(body), Boolean);
    if (!answer.ok && mayHaveBeenDone(answer.failure)) unsure = body;
    if (answer.ok || unsure) noteOfferChange(body.previousOfferId ? 'edited' : 'created');
    return (answer.ok && answer.data) || null;
  };
}
