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

/** Updates a row after its product was saved. Each row stands for one variant of a product. */
function withSaved(row: AnalyticsCancelledProduct, saved: StoreProduct): AnalyticsCancelledProduct {
  const pack = variantsOrSelf<StoreProductVariant>(saved).find(({ id }) => id === row.productId);
  if (!pack) return row;
  const { sellingPrice, mrp, inStock } = pack;
  return { ...row, sellingPrice, mrp, inStock, status: saved.status };
}

/** Loads the products that were cancelled most often, and saves corrections to them. */
export function useLostSales() {
  const isOpen = useIsOpen();
  const changeProduct = useChangeProduct();
  const topCancelledProducts = useRequest({
    query: useRange(),
    load: (range, signal) => getTopCancelledProducts('GET', range, signal),
  });

  // Updates the rows at once, also for changes that were made on a page of the catalogue.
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
    /** No reload, since the product's sheet stays open. `productChanged` updates its row. */
    unArchiveProduct: (id: number) =>
      patchProduct(id, [{ id, inStock: true, status: 'PENDING' }], undefined, undefined, false),
  };
}
