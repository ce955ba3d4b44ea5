import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** Whether a product already has these changes of its stock, prices or archive status. */
export function showsPatches(product: StoreProduct, patches: VariantPatch[]): boolean {
  const variants = variantsOrSelf<StoreProductVariant>(product);
  return patches.every(({ id, inStock, status, mrp, sellingPrice }) => {
    if (status) return (product.status === 'ARCHIVED') === (status === 'ARCHIVED');
    const held = variants.find((variant) => variant.id === id);
    return (
      held?.inStock === inStock &&
      (mrp === undefined || held.mrp === mrp) &&
      (sellingPrice === undefined || held.sellingPrice === sellingPrice)
    );
  });
}
