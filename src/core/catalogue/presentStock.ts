import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { within } from '@/core/helpers/within';

type Load = Promise<StoreProduct | undefined>;

/** How long a change waits for its product to load. After that it is sent with the stock that the list has. */
const PATIENCE_MS = 10_000;

/** The products that are being loaded again, since another phone may have changed them. */
const loads = new Map<number, Load>();

export function noteLoad(id: number, load: Load): Load {
  const mine = load.finally(() => loads.get(id) === mine && loads.delete(id));
  loads.set(id, mine);
  return mine;
}

/**
 * A price is sent together with the stock. Returns a function that waits for the product if it is being loaded, and gives
 * the prices the stock that it then has, unless the retailer has changed the stock as well.
 */
export function withPresentStock(product: Pick<StoreProduct, 'id' | 'variants'>, patches: VariantPatch[]) {
  const load = loads.get(product.id);
  return async (): Promise<VariantPatch[]> => {
    const fresh = load && (await within(PATIENCE_MS, load));
    if (!fresh) return patches;
    const stockOf = (of: object, id: number) =>
      variantsOrSelf<StoreProductVariant>(of as StoreProduct).find((pack) => pack.id === id)?.inStock;
    return patches.map((patch) => {
      const isKept = patch.sellingPrice !== undefined && patch.inStock === stockOf(product, patch.id);
      return isKept ? { ...patch, inStock: stockOf(fresh, patch.id) ?? patch.inStock } : patch;
    });
  };
}
