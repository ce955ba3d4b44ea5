import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** What archives a product, or brings it back: all its variants, which go out of stock and back in with it. */
export function archiveEntries(
  product: StoreProductVariant & Pick<StoreProduct, 'variants'>,
  archive: boolean,
): VariantPatch[] {
  return variantsOrSelf<StoreProductVariant>(product).map(({ id }) => ({
    id,
    status: archive ? 'ARCHIVED' : 'PENDING',
    inStock: !archive,
  }));
}
