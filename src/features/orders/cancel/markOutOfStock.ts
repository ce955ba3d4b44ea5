import { libraryStoreProduct, storeProductsOos } from '@/core/api/catalogueApi';
import { mayHaveBeenDone } from '@/core/api/failures';
import { changeInTurn, packsChanged } from '@/core/catalogue/changesInTurn';
import { watchSession } from '@/core/session/watchSession';
import { stateStore } from '@/core/state/store';
import { otherShopOf } from '../otherShopOf';

/** With `inStock`, the server returns an empty record for a product that is out of stock. */
async function isOutOfStock(productId: number) {
  const answer = await libraryStoreProduct('GET', undefined, { inStock: true }, productId);
  return answer.ok && Object.keys(answer.data ?? {}).length === 0;
}

/**
 * Marks the missing products of a rejected order as out of stock. Returns whether that worked for all. The products are
 * those of the order's shop: usually the one that is open now, though another one may be open once it is this change's
 * turn.
 */
export function markOutOfStock(orderId: number, productIds: number[]): Promise<boolean> {
  const patches = productIds.map((id) => ({ id, inStock: false }));
  const shop = stateStore.getState().main.profile?.code;
  const { isSameShop } = watchSession();
  return changeInTurn(patches, async () => {
    const otherShop = await otherShopOf(orderId, 'closed');
    const body = { productIds, orderId };
    const answer = await storeProductsOos('PATCH', body, undefined, undefined, otherShop ?? shop);
    const isMarked =
      answer.ok ||
      (mayHaveBeenDone(answer.failure) &&
        isSameShop() &&
        !otherShop &&
        (await Promise.all(productIds.map(isOutOfStock))).every(Boolean));
    if (isMarked) packsChanged.tell(patches);
    return isMarked;
  });
}
