import type { BrandCart } from '@/core/api/types/marketplace';
import { getRetailerAddressString } from '@/core/helpers/addresses';

/** Equal for two carts that would become the same order: the same goods, at the same price, to the same address. */
export function cartContents({ cartId, cartProducts, deliveryAddress, ...cart }: BrandCart): string {
  const lines = cartProducts.map(({ productId, quantity, totalPrice }) => [
    `${productId}`,
    quantity,
    totalPrice,
  ]);
  return JSON.stringify([
    `${cartId}`,
    lines.sort(([a], [b]) => (`${a}` < `${b}` ? -1 : 1)),
    cart.amountPayable,
    cart.minOrderAmount,
    deliveryAddress?.buildingName,
    getRetailerAddressString(deliveryAddress),
  ]);
}
