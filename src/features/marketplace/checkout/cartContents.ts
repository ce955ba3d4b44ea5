import type { BrandCart } from '@/core/api/types/marketplace';
import { getRetailerAddressString } from '@/core/helpers/addresses';

/** A key of what the cart would order: the products, their prices and the delivery address. Used to detect changes. */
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
