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

/** Told with each product that was changed, as the server has it now, to every list that may show it. */
export const productChanged = signal<StoreProduct>();

/**
 * Changes the stock and the prices of a product, or archives it, from any screen. Answers it as it is now, or null
 * after telling that it has stayed as it was. After a switch of shop the change still goes on, but there is nobody
 * to answer any more: the promise stays open.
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
    // Any of the tries may have lost nothing but its answer.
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
    // By now the retailer may look at other products, or be in another shop.
    if (!updated && isSameRetailer()) errorToast(displayName);
    return isSameShop() ? updated : new Promise<never>(() => {});
  };
}
