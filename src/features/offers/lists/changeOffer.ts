import { newProductVariant } from '@/core/api/catalogueApi';
import { isRefusal, lookIfUnsure, mayHaveBeenDone } from '@/core/api/failures';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import { retailerOffers, specialOffer } from '@/core/api/offerApi';
import type { Id } from '@/core/api/services';
import type { ComboOffer, OfferChange, ShopOffer, ValueOffer } from '@/core/api/types/offers';
import { watchSession } from '@/core/session/watchSession';
import { noteOfferChange } from '../offerChanges';
import { isCombo } from '../records/offerKinds';
import { isOn } from '../records/offerStatus';

/** A change of an offer in the chosen shop, or in `storeId`. */
export const handlePatchOffer = ({ id, offerType }: ShopOffer, change: OfferChange, storeId?: Id) =>
  specialOffer('PATCH', { id, offerType, ...change }, { storeId });

/**
 * Returns how to look an offer up when the answer to its change gets lost. Nothing is asked for a retailer who has
 * signed out meanwhile.
 */
function lookUp({ id, offerType }: ShopOffer, storeId?: Id) {
  const { isSameRetailer } = watchSession();
  return async () =>
    isSameRetailer() ? retailerOffers('GET', undefined, { offerType, storeId }, id) : NO_ANSWER;
}

const toggleOfferActiveStatus = (offer: ValueOffer, activeStatus: boolean, storeId?: Id) =>
  handlePatchOffer(offer, { activeStatus }, storeId);

/** A combo is sold as a product of the shop, and is switched through that product's stock. */
function toggleProductStockStatus({ retailerProduct }: ComboOffer, inStock: boolean) {
  const id = retailerProduct?.id;
  if (!id) return null;
  return newProductVariant('PATCH', { action: 'UPDATE_VARIANT', products: [{ id, inStock }] }, {}, id);
}

/** Answers whether the offer is now switched so. */
export async function switchOffer(offer: ShopOffer, value: boolean, storeId?: Id): Promise<boolean> {
  const look = lookUp(offer, storeId);
  const written: Answer<unknown> | null = await (isCombo(offer)
    ? toggleProductStockStatus(offer, value)
    : toggleOfferActiveStatus(offer, value, storeId));
  if (!written) return false;
  if (written.ok || mayHaveBeenDone(written.failure)) noteOfferChange('switched');
  const answer = await lookIfUnsure(written, look, (found) => isOn(found) === value);
  return answer.ok;
}

const NOT_FOUND = 404;

/** Answers whether the offer is gone: also when the answer was lost, or an earlier attempt had deleted it. */
export async function removeOffer(offer: ShopOffer): Promise<boolean> {
  const look = lookUp(offer);
  const written = await handlePatchOffer(offer, { delete: true });
  if (!written.ok && !mayHaveBeenDone(written.failure) && !isRefusal(written.failure, NOT_FOUND))
    return false;
  noteOfferChange('deleted');
  if (written.ok) return true;
  const found = await look();
  return !found.ok && isRefusal(found.failure, NOT_FOUND);
}
