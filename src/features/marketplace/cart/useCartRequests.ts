import type { UnknownAction } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import type { BrandCart } from '@/core/api/types/marketplace';
import { useDispatch } from '@/core/state/hooks';
import { type CartFailure, cartLoadActions, retailerLocationLoadActions } from '@/core/state/marketplace';
import type { CallbackDescriptor } from '@/core/state/requests';
import type { RootState } from '@/core/state/store';
import { getUnconfirmedPayments } from '@/core/storage/appStorage';
import { useText } from '@/ui/useText';

type Outcome<Data, Told> = { ok: true; data: Data } | { ok: false; told: Told };

type Creator<Data, Told> = (
  onSuccess: CallbackDescriptor<{ data: Data }>,
  onFailure: CallbackDescriptor<Told>,
) => UnknownAction;

/** The requests of the marketplace slice, each answering once the slice has its outcome. */
export function useCartRequests() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const text = useText();

  function ask<Data, Told>(create: Creator<Data, Told>) {
    return new Promise<Outcome<Data, Told>>((resolve) => {
      dispatch(
        create(
          { type: 'async', callback: ({ data }) => resolve({ ok: true, data }) },
          { type: 'async', callback: (told) => resolve({ ok: false, told }) },
        ),
      );
    });
  }

  const loadCart = () => ask(cartLoadActions.loadRequest);

  async function isPaidFor() {
    return !!(await getUnconfirmedPayments())[`cart ${store.getState().marketplace.cartId}`];
  }

  /**
   * A cart that is paid for stays as it is, since its payment places the order as it was. A change whose answer
   * got lost may have been made, so before a failure is told the cart is looked at.
   */
  async function changeCart(
    create: Creator<BrandCart, CartFailure>,
    isAsWanted?: (cart: BrandCart) => boolean,
  ): Promise<Outcome<BrandCart, CartFailure>> {
    if (await isPaidFor()) return { ok: false, told: { errorMsg: text('CART_IS_PAID_FOR') } };
    const changed = await ask(create);
    if (changed.ok || changed.told.holdsAnotherBrand || !isAsWanted) return changed;
    const found = await loadCart();
    return found.ok && isAsWanted(found.data) ? found : changed;
  }

  return { loadCart, changeCart, loadLocations: () => ask(retailerLocationLoadActions.loadRequest) };
}
