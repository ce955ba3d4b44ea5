import type { UnknownAction } from '@reduxjs/toolkit';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer, Failure } from '@/core/api/http';
import type { FullVariantPatch, NewVariant, StoreProduct, VariantPatch } from '@/core/api/types/catalogue';
import { patchProductRequest, patchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import type { CallbackDescriptor } from '@/core/state/requests';
import { findProduct } from '../findProduct';
import { archiveEntries } from '../packs/archiveEntries';
import { showsPatches } from '../packs/showsPatches';
import { showsChanges } from './productBodies';

type Patch = (
  onSuccess: CallbackDescriptor<{ data: StoreProduct }>,
  onFailure: CallbackDescriptor<Failure>,
) => UnknownAction;

/** The writes to a custom product. Each answers the product as it is now, which the store's lists then show too. */
export function useProductPatches(product: StoreProduct, typedName: string) {
  const dispatch = useDispatch();
  const { id } = product;
  const look = () => findProduct(id, [product.displayName, typedName]);
  const keep = (data: StoreProduct) => dispatch(patchVariantsSuccess({ data }));

  const send = (patch: Patch) =>
    new Promise<Answer<StoreProduct>>((done) => {
      dispatch(
        patch(
          { type: 'async', callback: ({ data }) => done({ ok: true, status: 200, data }) },
          { type: 'async', callback: (failure) => done({ ok: false, failure }) },
        ),
      );
    });

  async function write(patch: Patch, isAsWanted: (found: StoreProduct) => boolean) {
    const sent = await send(patch);
    const answer = await lookIfUnsure(sent, look, isAsWanted);
    if (answer.ok && !sent.ok) keep(answer.data);
    return answer;
  }

  const setVariants = (products: VariantPatch[]) =>
    write(
      (...outcomes) => patchProductRequest(id, { products }, ...outcomes),
      (found) => showsPatches(found, products),
    );

  return {
    look,
    keep,
    add: (products: NewVariant[]) =>
      send((...outcomes) => patchProductRequest(id, { action: 'ADD_VARIANT', products }, ...outcomes)),
    change: (changes: FullVariantPatch[]) =>
      write(
        (...outcomes) => patchVariantsRequest(id, changes, ...outcomes),
        (found) => showsChanges(found, changes),
      ),
    setStock: (variantId: number, inStock: boolean) => setVariants([{ id: variantId, inStock }]),
    setArchived: (archive: boolean) => setVariants(archiveEntries(product, archive)),
  };
}
