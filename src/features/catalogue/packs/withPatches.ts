import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

/** The product as these changes of stock and prices will leave it. Whether it gets archived is left to the server. */
export function withPatches<Product extends StoreProductVariant & Pick<StoreProduct, 'variants'>>(
  product: Product,
  patches: VariantPatch[],
): Product {
  const changes = patches.filter(({ status }) => !status);
  if (changes.length === 0) return product;
  const variants = variantsOrSelf<StoreProductVariant>(product).map((pack) =>
    Object.assign({}, pack, ...changes.filter(({ id }) => id === pack.id)),
  );
  return { ...product, variants, inStock: variants.some(({ inStock }) => inStock) };
}
