import { getTopCancelledProducts } from '@/core/api/analyticsApi';
import type { AnalyticsCancelledProduct } from '@/core/api/types/analytics';
import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { productChanged, useChangeProduct } from '@/core/catalogue/useChangeProduct';
import { useSignal } from '@/core/helpers/signal';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequest } from '@/core/hooks/useRequest';
import { useRange } from '../common/useRange';

export type ProductChanges = Omit<ReturnType<typeof useLostSales>, 'topCancelledProducts'>;

/** The row with the prices, stock and status of the product as it was saved. Each row stands for one pack. */
function withSaved(row: AnalyticsCancelledProduct, saved: StoreProduct): AnalyticsCancelledProduct {
  const pack = variantsOrSelf<StoreProductVariant>(saved).find(({ id }) => id === row.productId);
  if (!pack) return row;
  const { sellingPrice, mrp, inStock } = pack;
  return { ...row, sellingPrice, mrp, inStock, status: saved.status };
}

/** The products whose orders were cancelled most, and the corrections of them. */
export function useLostSales() {
  const isOpen = useIsOpen();
  const changeProduct = useChangeProduct();
  const topCancelledProducts = useRequest({
    query: useRange(),
    load: (range, signal) => getTopCancelledProducts('GET', range, signal),
  });

  // The product may have been changed on a page of the catalogue, or its sheet be opened again before the reload ends.
  useSignal(productChanged, (saved) =>
    topCancelledProducts.change((list) => ({
      ...list,
      results: list.results?.map((row) => withSaved(row, saved)),
    })),
  );

  async function patchProduct(
    productId: number,
    variants: VariantPatch[],
    onSuccess?: (updated: StoreProduct) => void,
    onFailure?: () => void,
    reload = true,
  ) {
    const row = topCancelledProducts.data?.results?.find((each) => each.productId === productId);
    const updated = await changeProduct({ id: productId, displayName: row?.productName ?? '' }, variants);
    if (!updated) return onFailure?.();
    onSuccess?.(updated);
    if (reload && isOpen.current) topCancelledProducts.reload();
  }

  return {
    topCancelledProducts,
    patchProduct,
    /** The sheet stays open, and its row changes under it without a reload. */
    unArchiveProduct: (id: number) =>
      patchProduct(id, [{ id, inStock: true, status: 'PENDING' }], undefined, undefined, false),
  };
}
