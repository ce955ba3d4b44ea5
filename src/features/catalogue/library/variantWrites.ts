import { bulkAddProducts, bulkRemoveProducts, libraryProduct } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { BulkAddBody, LibraryProduct, LibraryProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { watchSession } from '@/core/session/watchSession';
import { PAGE_SIZE } from '../pageSize';

/** The fields that are needed to find a product in the library. */
type Sought = Pick<LibraryProduct, 'id' | 'displayName'>;

/**
 * Sends a request and returns whether it took effect. If the answer is lost, the library shows which packs the shop
 * sells now. After a switch of shop that can't be checked, and the promise stays open.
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

/** Adds packs of a library product to the shop, or changes the prices of packs that it already sells. */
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
