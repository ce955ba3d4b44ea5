import { newProductVariant } from '@/core/api/catalogueApi';
import { isRefusal, lookIfUnsure, mayHaveBeenDone } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import { retailerOffers, specialOffer } from '@/core/api/offerApi';
import type { OfferChange, ShopOffer } from '@/core/api/types/offers';
import { noteOfferChange } from '../offerChanges';
import { isCombo } from '../records/offerKinds';
import { isOn } from '../records/offerStatus';

export const handlePatchOffer = ({ id, offerType }: ShopOffer, change: OfferChange) =>
  specialOffer('PATCH', { id, offerType, ...change });

const load = ({ id, offerType }: ShopOffer) => retailerOffers('GET', undefined, { offerType }, id);

/** Answers whether the offer is now switched so. A combo is switched through its stock. */
export async function switchOffer(offer: ShopOffer, value: boolean): Promise<boolean> {
  let written: Answer<unknown>;
  if (isCombo(offer)) {
    const id = offer.retailerProduct?.id;
    if (!id) return false;
    written = await newProductVariant(
      'PATCH',
      { action: 'UPDATE_VARIANT', products: [{ id, inStock: value }] },
      {},
      id,
    );
  } else {
    written = await handlePatchOffer(offer, { activeStatus: value });
  }
  if (written.ok || mayHaveBeenDone(written.failure)) noteOfferChange('switched');
  const answer = await lookIfUnsure(
    written,
    () => load(offer),
    (found) => isOn(found) === value,
  );
  return answer.ok;
}

const NOT_FOUND = 404;

/** Answers whether the offer is gone: also when the answer was lost, or an earlier attempt had deleted it. */
export async function removeOffer(offer: ShopOffer): Promise<boolean> {
  const written = await handlePatchOffer(offer, { delete: true });
  if (!written.ok && !mayHaveBeenDone(written.failure) && !isRefusal(written.failure, NOT_FOUND))
    return false;
  noteOfferChange('deleted');
  if (written.ok) return true;
  const found = await load(offer);
  return !found.ok && isRefusal(found.failure, NOT_FOUND);
}
