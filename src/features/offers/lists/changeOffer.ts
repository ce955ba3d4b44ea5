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

/** Changes an offer of the selected shop, or of the shop `storeId`. */
export const handlePatchOffer = ({ id, offerType }: ShopOffer, change: OfferChange, storeId?: Id) =>
  specialOffer('PATCH', { id, offerType, ...change }, { storeId });

/**
 * Returns how to load an offer as it is now, for example when the answer to its change was lost. Nothing is sent if the
 * retailer has signed out meanwhile.
 */
export function lookUp({ id, offerType }: ShopOffer, storeId?: Id) {
  const { isSameRetailer } = watchSession();
  return async () =>
    isSameRetailer() ? retailerOffers('GET', undefined, { offerType, storeId }, id) : NO_ANSWER;
}

const toggleOfferActiveStatus = (offer: ValueOffer, activeStatus: boolean, storeId?: Id) =>
  handlePatchOffer(offer, { activeStatus }, storeId);

/** A combo is sold as a product of the shop: it is on while that product is in stock. */
function toggleProductStockStatus({ retailerProduct }: ComboOffer, inStock: boolean) {
  const id = retailerProduct?.id;
  if (!id) return null;
  return newProductVariant('PATCH', { action: 'UPDATE_VARIANT', products: [{ id, inStock }] }, {}, id);
}

/** Returns whether the offer is now on or off as asked. */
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

/** Whether the offer doesn't exist any more: it was deleted, or an edit has put a new one in its place. */
export const isGone = (answer: Answer<unknown>) => !answer.ok && isRefusal(answer.failure, NOT_FOUND);

/** Returns whether the offer is deleted, also if the answer was lost or an earlier attempt had deleted it. */
export async function removeOffer(offer: ShopOffer): Promise<boolean> {
  const look = lookUp(offer);
  const written = await handlePatchOffer(offer, { delete: true });
  if (!written.ok && !mayHaveBeenDone(written.failure) && !isGone(written)) return false;
  noteOfferChange('deleted');
  return written.ok || isGone(await look());
}
