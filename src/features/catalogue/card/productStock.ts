import type { StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

export const isSingle = ({ variants }: StoreProduct) => (variants?.length ?? 0) <= 1;

/** A product with several variants is in stock if at least one of them is. */
export const isInStock = (product: StoreProduct) =>
  isSingle(product) ? !!product.inStock : !!product.variants?.some(({ inStock }) => inStock);

export const variantIdsOf = (product: StoreProduct) =>
  variantsOrSelf<StoreProductVariant>(product).map(({ id }) => id);
