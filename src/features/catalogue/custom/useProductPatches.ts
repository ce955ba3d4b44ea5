import type { UnknownAction } from '@reduxjs/toolkit';
import { newProductVariant } from '@/core/api/apiClient';
import { lookIfUnsure } from '@/core/api/failures';
import { type Answer, type Failure, NO_ANSWER } from '@/core/api/http';
import type {
  FullVariantPatch,
  NewVariant,
  StoreProduct,
  StoreProductVariant,
} from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { patchProductRequest, patchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import type { CallbackDescriptor } from '@/core/state/requests';
import { archiveEntries } from '../packs/archiveEntries';
import { showsChanges } from './productBodies';

const SEARCH_LIMIT = 50;

type Patch = (
  onSuccess: CallbackDescriptor<{ data: StoreProduct }>,
  onFailure: CallbackDescriptor<Failure>,
) => UnknownAction;

/** No address gives a single product: it is searched for under each name that it may have by now. */
async function findProduct(id: number, names: string[]): Promise<Answer<StoreProduct>> {
  for (const searchText of new Set(names)) {
    const query = { page: 1, limit: SEARCH_LIMIT, searchText, status: 'ALL' };
    const answer = await newProductVariant('GET', undefined, query);
    if (!answer.ok) return answer;
    const found = answer.data.data.find((product) => product.id === id);
    if (found) return { ...answer, data: found };
  }
  return NO_ANSWER;
}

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

  return {
    look,
    keep,
    add: (products: NewVariant[]) =>
      send((...outcomes) => patchProductRequest(id, { action: 'ADD_VARIANT', products }, ...outcomes)),
    change: (changes: FullVariantPatch[]) =>
      write(
        (...outcomes) => patchVariantsRequest(id, changes, ...outcomes),
        // A product that was like this before proves nothing.
        (found) => showsChanges(found, changes) && !showsChanges(product, changes),
      ),
    setStock: (variantId: number, inStock: boolean) =>
      write(
        (...outcomes) => patchProductRequest(id, { products: [{ id: variantId, inStock }] }, ...outcomes),
        (found) =>
          variantsOrSelf<StoreProductVariant>(found).some(
            (each) => each.id === variantId && each.inStock === inStock,
          ),
      ),
    setArchived: (archive: boolean) =>
      write(
        (...outcomes) => patchProductRequest(id, { products: archiveEntries(product, archive) }, ...outcomes),
        (found) => (found.status === 'ARCHIVED') === archive,
      ),
  };
}
