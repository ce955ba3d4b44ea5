import { useState } from 'react';
import { getTopCancelledProducts } from '@/core/api/analyticsApi';
import type { StoreProduct, VariantPatch } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequest } from '@/core/hooks/useRequest';
import { newPatchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import { changesInTurn, findProduct, showsPatches } from '@/features/catalogue';
import { useRange } from '../common/useRange';

export type ProductChanges = Omit<ReturnType<typeof useLostSales>, 'topCancelledProducts'>;

/** The products whose orders were cancelled most, and the corrections of them. */
export function useLostSales() {
  const dispatch = useDispatch();
  const isOpen = useIsOpen();
  const [inTurn] = useState(changesInTurn);
  const [unanswered, setUnanswered] = useState<{ productId: number; variants: VariantPatch[] }[]>([]);
  const topCancelledProducts = useRequest({
    query: useRange(),
    load: (range, signal) => getTopCancelledProducts('GET', range, signal),
  });

  /** Answers the product as it is now, or null when it has stayed as it was. */
  async function save(productId: number, variants: VariantPatch[]): Promise<StoreProduct | null> {
    const saved = await new Promise<StoreProduct | null>((resolve) =>
      dispatch(
        newPatchVariantsRequest(
          productId,
          variants,
          { type: 'async', callback: ({ data }: { data: StoreProduct }) => resolve(data) },
          { type: 'async', callback: () => resolve(null) },
        ),
      ),
    );
    if (saved) return saved;
    // Perhaps nothing but the answer got lost.
    const row = topCancelledProducts.data?.results?.find((each) => each.productId === productId);
    const found = await findProduct(productId, [row?.productName ?? '']);
    if (!found.ok || !showsPatches(found.data, variants)) return null;
    dispatch(patchVariantsSuccess({ data: found.data }));
    return found.data;
  }

  function patchProduct(
    productId: number,
    variants: VariantPatch[],
    onSuccess?: (updated: StoreProduct) => void,
    onFailure?: () => void,
    reload = true,
  ) {
    const change = { productId, variants };
    setUnanswered((all) => [...all, change]);
    inTurn(productId, async () => {
      const updated = await save(productId, variants);
      setUnanswered((all) => all.filter((each) => each !== change));
      if (!updated) {
        onFailure?.();
        return errorToast();
      }
      // The sheet may be opened again before the list has come anew.
      topCancelledProducts.change((list) => ({
        ...list,
        results: list.results?.map((row) =>
          row.productId === productId ? Object.assign({}, row, ...variants) : row,
        ),
      }));
      onSuccess?.(updated);
      if (reload && isOpen.current) topCancelledProducts.reload();
    });
  }

  return {
    topCancelledProducts,
    unansweredOf: (productId: number) =>
      unanswered.filter((change) => change.productId === productId).flatMap(({ variants }) => variants),
    patchProduct,
    /** The sheet stays open, and its row changes under it without a reload. */
    unArchiveProduct: (id: number) =>
      patchProduct(id, [{ id, inStock: true, status: 'PENDING' }], undefined, undefined, false),
  };
}
