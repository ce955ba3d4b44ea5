import { libraryStoreProduct, storeProductsOos } from '@/core/api/catalogueApi';
import { mayHaveBeenDone } from '@/core/api/failures';
import { changeInTurn } from '@/core/catalogue/changesInTurn';

/** The marketplace answers nothing for a product that the shop doesn't have in stock. */
async function isOutOfStock(productId: number) {
  const answer = await libraryStoreProduct('GET', undefined, { inStock: true }, productId);
  return answer.ok && Object.keys(answer.data ?? {}).length === 0;
}

/** Takes the products that an order lacked off sale. Returns whether they all are. */
export function markOutOfStock(orderId: number, productIds: number[]): Promise<boolean> {
  const patches = productIds.map((id) => ({ id, inStock: false }));
  return changeInTurn(patches, async () => {
    const answer = await storeProductsOos('PATCH', { productIds, orderId });
    if (answer.ok || !mayHaveBeenDone(answer.failure)) return answer.ok;
    return (await Promise.all(productIds.map(isOutOfStock))).every(Boolean);
  });
}
