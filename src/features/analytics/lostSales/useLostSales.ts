import { getTopCancelledProducts } from '@/core/api/analyticsApi';
import type { StoreProduct, VariantPatch } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequest } from '@/core/hooks/useRequest';
import { newPatchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import { findProduct, showsPatches } from '@/features/catalogue';
import { useRange } from '../common/useRange';

const UNARCHIVED = { inStock: true, status: 'PENDING' } as const;

export type ProductChanges = Pick<ReturnType<typeof useLostSales>, 'patchProduct' | 'unArchiveProduct'>;

/** The products whose orders were cancelled most, and the corrections of them. */
export function useLostSales() {
  const dispatch = useDispatch();
  const isOpen = useIsOpen();
  const topCancelledProducts = useRequest({
    query: useRange(),
    load: (range, signal) => getTopCancelledProducts('GET', range, signal),
  });

  function patchProduct(
    productId: number,
    variants: VariantPatch[],
    onSuccess?: (updated: StoreProduct) => void,
    onFailure?: () => void,
    reload = true,
  ) {
    function succeed({ data }: { data: StoreProduct }) {
      onSuccess?.(data);
      if (reload && isOpen.current) topCancelledProducts.reload();
    }
    async function fail() {
      // Perhaps nothing but the answer got lost.
      const row = topCancelledProducts.data?.results?.find((each) => each.productId === productId);
      const found = await findProduct(productId, [row?.productName ?? '']);
      if (found.ok && showsPatches(found.data, variants)) {
        dispatch(patchVariantsSuccess({ data: found.data }));
        return succeed(found);
      }
      onFailure?.();
      errorToast();
    }
    dispatch(
      newPatchVariantsRequest(
        productId,
        variants,
        { type: 'async', callback: succeed },
        { type: 'async', callback: fail },
      ),
    );
  }

  /** The sheet stays open, so the row changes under it without a reload. */
  function unArchiveProduct(id: number) {
    const changeRow = () =>
      topCancelledProducts.change((list) => ({
        ...list,
        results: list.results?.map((row) => (row.productId === id ? { ...row, ...UNARCHIVED } : row)),
      }));
    patchProduct(id, [{ id, ...UNARCHIVED }], changeRow, undefined, false);
  }

  return { topCancelledProducts, patchProduct, unArchiveProduct };
}
