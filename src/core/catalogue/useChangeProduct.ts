import type { Answer } from '@/core/api/http';
import type { StoreProduct, VariantPatch } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { signal } from '@/core/helpers/signal';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { watchSession } from '@/core/session/watchSession';
import { newPatchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import { stateStore } from '@/core/state/store';
import { changeInTurn } from './changesInTurn';
import { findProduct } from './findProduct';
import { showsPatches } from './showsPatches';

/** Tells every list about a product that was changed, as the server has it now. */
export const productChanged = signal<StoreProduct>();

/**
 * Changes the stock and the prices of a product, or archives it. Returns the changed product, or null after a
 * toast if nothing changed. After a switch of shop the change still completes, but the promise stays open.
 */
export function useChangeProduct() {
  const dispatch = useDispatch();
  const request = useRequestWithTries();

  async function save(
    id: number,
    patches: VariantPatch[],
    times: number,
    look: () => Promise<Answer<StoreProduct>>,
  ) {
    const saved = await new Promise<StoreProduct | null>((resolve) => {
      const end = (isSaved: boolean) => isSaved || resolve(null);
      void request<{ data: StoreProduct }>(
        times,
        (...outcomes) => newPatchVariantsRequest(id, patches, ...outcomes),
        ({ data }) => resolve(data),
      ).then(end);
    });
    if (saved) return saved;
    // Any of the tries may have succeeded and only lost its answer.
    const found = await look();
    if (!found.ok || !showsPatches(found.data, patches)) return null;
    dispatch(patchVariantsSuccess({ data: found.data }));
    return found.data;
  }

  return async function change(
    { id, displayName }: Pick<StoreProduct, 'id' | 'displayName'>,
    patches: VariantPatch[],
    times = 1,
  ): Promise<StoreProduct | null> {
    const { isSameRetailer, isSameShop } = watchSession();
    const shop = stateStore.getState().main.profile?.code;
    const look = () => findProduct(id, [displayName], shop);
    const updated = await changeInTurn(patches, async () => {
      const saved = await save(id, patches, times, look);
      if (saved) productChanged.tell(saved);
      return saved;
    });
    // The toast names the product, since the retailer may be on another page or in another shop by now.
    if (!updated && isSameRetailer()) errorToast(displayName);
    return isSameShop() ? updated : new Promise<never>(() => {});
  };
}
