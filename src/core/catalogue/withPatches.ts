import type {
  FullVariantPatch,
  StoreProduct,
  StoreProductVariant,
  VariantPatch,
} from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';

type Pack = StoreProductVariant;

/** The changed pack, or an empty list if the change deletes it. */
function patched(pack: Pack, change: VariantPatch | FullVariantPatch): Pack[] {
  if (!('deleted' in change)) return [{ ...pack, ...change }];
  const { inStock, mrp, sellingPrice, unit, unitOfMeasurement: uom } = change;
  return change.deleted ? [] : [{ ...pack, inStock, mrp, sellingPrice, unit, uom }];
}

/** Fields of the product itself, which the form of a custom product repeats in each pack. */
const aboutProduct = ({ name: displayName, imageUrl, ingredientType }: FullVariantPatch) => ({
  displayName,
  imageUrl,
  ingredientType,
});

/** The product as it will be after these changes. Archiving is left to the server. */
export function withPatches<Product extends Pack & Pick<StoreProduct, 'variants'>>(
  product: Product,
  patches: (VariantPatch | FullVariantPatch)[],
): Product {
  const packs = variantsOrSelf<Pack>(product);
  const changes = patches.filter(
    (change) => !('status' in change && change.status) && packs.some(({ id }) => id === change.id),
  );
  if (changes.length === 0) return product;
  const variants = packs.flatMap((pack) =>
    changes
      .filter(({ id }) => id === pack.id)
      .reduce<Pack[]>((held, change) => held.flatMap((each) => patched(each, change)), [pack]),
  );
  const about = changes.findLast((change) => 'deleted' in change);
  return {
    ...product,
    ...(about && aboutProduct(about)),
    variants,
    inStock: variants.some(({ inStock }) => inStock),
  };
}
