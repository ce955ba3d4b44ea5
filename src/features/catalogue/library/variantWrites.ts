import { bulkAddProducts, bulkRemoveProducts, libraryProduct } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { BulkAddBody, LibraryProduct, LibraryProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { watchSession } from '@/core/session/watchSession';
import { PAGE_SIZE } from '../pageSize';

/** What it takes to find a product in the library. */
type Sought = Pick<LibraryProduct, 'id' | 'displayName'>;

/**
 * Whether a write took effect. Where its answer got lost, the library tells what the shop sells by now. In another
 * shop there is nothing to look up and nobody to answer: the promise stays open.
 */
async function tookEffect(
  write: () => Promise<Answer<unknown>>,
  product: Sought,
  isAsWanted: (variants: LibraryProductVariant[]) => boolean,
) {
  const { isSameShop } = watchSession();
  const written = await write();
  if (!written.ok && !isSameShop()) return new Promise<never>(() => {});
  const answer = await lookIfUnsure(
    written,
    () => libraryProduct('GET', { offset: '0', limit: PAGE_SIZE, searchText: product.displayName }),
    ({ results }) =>
      results.some(
        (found) => found?.id === product.id && isAsWanted(variantsOrSelf<LibraryProductVariant>(found)),
      ),
  );
  return answer.ok;
}

/** Adds packs of a product to the shop, or gives those it has new prices. */
export async function addVariants(product: Sought, products: BulkAddBody['products']) {
  return tookEffect(
    () => bulkAddProducts('POST', { products }),
    product,
    (variants) =>
      products.every(({ id, mrp, sellingPrice }) => {
        const held = variants.find((variant) => variant.id === id);
        return held?.alreadyMapped && held.mrp === Number(mrp) && held.sellingPrice === Number(sellingPrice);
      }),
  );
}

export async function removeVariants(product: LibraryProduct, ids: number[]) {
  return tookEffect(
    () => bulkRemoveProducts('POST', { products: ids }),
    product,
    (variants) => variants.every(({ id, alreadyMapped }) => !(alreadyMapped && ids.includes(id))),
  );
}
