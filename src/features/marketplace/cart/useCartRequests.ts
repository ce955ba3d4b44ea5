import { useStore } from 'react-redux';
import type { BrandCart } from '@/core/api/types/marketplace';
import { type Outcome, type RequestCreator, useAsk } from '@/core/state/ask';
import { type CartFailure, cartLoadActions, retailerLocationLoadActions } from '@/core/state/marketplace';
import type { RootState } from '@/core/state/store';
import { getUnconfirmedPayments } from '@/core/storage/appStorage';
import { useText } from '@/ui/useText';

/** The requests of the marketplace slice, each returning once the slice has its outcome. */
export function useCartRequests() {
  const ask = useAsk();
  const store = useStore<RootState>();
  const text = useText();

  const loadCart = () => ask(cartLoadActions.loadRequest);

  async function isPaidFor() {
    return !!(await getUnconfirmedPayments())[`cart ${store.getState().marketplace.cartId}`];
  }

  /**
   * A cart that is paid for stays as it is, since its payment places the order as it was. After a failure the cart
   * is loaded: the change may have been made though its answer got lost, or another phone may have bought the cart.
   */
  async function changeCart(
    create: RequestCreator<BrandCart, CartFailure>,
    isAsWanted?: (cart: BrandCart) => boolean,
  ): Promise<Outcome<BrandCart, CartFailure>> {
    if (await isPaidFor()) return { ok: false, told: { errorMsg: text('CART_IS_PAID_FOR') } };
    const changed = await ask(create);
    if (changed.ok || changed.told.holdsAnotherBrand) return changed;
    const found = await loadCart();
    return found.ok && isAsWanted?.(found.data) ? found : changed;
  }

  return {
    loadCart,
    changeCart,
    loadLocations: () => ask(retailerLocationLoadActions.loadRequest),
    /** The cart as it is now, for whoever has waited since the last drawing. */
    currentCart: () => store.getState().marketplace.cartDetails,
  };
}
