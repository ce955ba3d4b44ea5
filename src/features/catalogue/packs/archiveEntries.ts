import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** The changes that archive or unarchive a product. They also take its variants out of stock, or put them back. */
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
