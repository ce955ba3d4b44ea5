import { useEffect, useRef, useState } from 'react';
import { cartReset } from '@/core/api/marketplaceApi';
import type { Id } from '@/core/api/services';
import type { BrandProduct, CartLineBody } from '@/core/api/types/marketplace';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useDispatch, useMarketplace } from '@/core/state/hooks';
import { type CartFailure, cartProductActions, toggleMultiBrandCheckout } from '@/core/state/marketplace';
import { useText } from '@/ui/useText';
import { useCartRequests } from './useCartRequests';

/** The quantity of one product in the brand cart, and the dialogs that change it. */
export function useCartProduct({ id, brandId, name }: Pick<BrandProduct, 'id' | 'brandId' | 'name'>) {
  const dispatch = useDispatch();
  const text = useText();
  const { loadCart, changeCart } = useCartRequests();
  const tellFailure = useFailureToast(name);
  const cartId = useMarketplace((marketplace) => marketplace.cartId);
  const line = useMarketplace((marketplace) => marketplace.cartItems[id]);
  const isChanging = useMarketplace((marketplace) => marketplace.requestsProcessing.CART_PRODUCT_REQUEST);
  const isAsking = useMarketplace((marketplace) => marketplace.toggleMultiBrandCheckoutPopup);
  const { running, runAlone } = useOneAtATime<'cart'>();
  const [mode, setMode] = useState<'EDIT' | 'DELETE' | null>(null);
  const [typed, setTyped] = useState('');
  /** Counts how often the dialog was opened. A late answer must not close a dialog that was opened after its request. */
  const openings = useRef(0);
  /**
   * Asks whether to replace a cart that holds another brand's products. `refused` is kept while the dialog fades out.
   */
  const [question, setQuestion] = useState({ isOpen: false, refused: { errorMsg: '' } as CartFailure });
  const quantity = line && String(line.brandId) === String(brandId) ? line.quantity : 0;

  // Close the popup in the store when this control unmounts while its question is open.
  useEffect(() => {
    if (question.isOpen) return () => void dispatch(toggleMultiBrandCheckout.closePopup());
  }, [question.isOpen, dispatch]);

  function open(dialog: 'EDIT' | 'DELETE') {
    openings.current += 1;
    setMode(dialog);
  }

  const endQuestion = () => setQuestion((last) => ({ ...last, isOpen: false }));

  async function send(type: 'ADD' | 'UPDATE', body: CartLineBody) {
    const opening = openings.current;
    const outcome = await changeCart(
      (onSuccess, onFailure) => cartProductActions.patchRequest(onSuccess, onFailure, type, body),
      ({ cartProducts }) =>
        (cartProducts.find(({ productId }) => String(productId) === String(id))?.quantity ?? 0) ===
        body.quantity,
    );
    if (opening === openings.current) setMode(null);
    if (!outcome.ok && outcome.told.holdsAnotherBrand) setQuestion({ isOpen: true, refused: outcome.told });
    else endQuestion();
    if (!outcome.ok) tellFailure(outcome.told.errorMsg, false);
  }

  async function submitCartProduct(isDelete: boolean) {
    let isInCart = quantity > 0;
    if (cartId === null) {
      const cart = await loadCart();
      if (!cart.ok) {
        setMode(null);
        return tellFailure(text('OOPS_SOMETHING_WENT_WRONG'), false);
      }
      isInCart = cart.data.cartProducts.some(({ productId }) => String(productId) === String(id));
    }
    await send(isDelete || isInCart ? 'UPDATE' : 'ADD', {
      productId: id,
      quantity: isDelete ? 0 : Number(typed),
    });
  }

  async function emptyCart(heldId: Id) {
    if ((await cartReset(heldId)).ok) return true;
    // After a failure, load the cart: the server may have emptied it all the same.
    const cart = await loadCart();
    return cart.ok && cart.data.cartProducts.length === 0;
  }

  async function replace() {
    const { data } = question.refused;
    if (!question.isOpen || !data || cartId === null) return;
    if (await emptyCart(cartId)) await send('ADD', data);
    else tellFailure();
  }

  return {
    quantity,
    mode,
    typed,
    isBusy: isChanging === true || running !== null,
    isAsking: isAsking && question.isOpen,
    question: question.refused.errorMsg,
    type: (keys: string) => setTyped(keys.replace(/\D/g, '')),

    /** Opens the quantity field. For a product that isn't in the cart it keeps what was typed last. */
    edit() {
      if (quantity > 0) setTyped(String(quantity));
      open('EDIT');
    },
    askToDelete: () => open('DELETE'),
    close: () => setMode(null),
    submitCartProduct(isDelete = false) {
      // The dialog can still be tapped while it fades out, after its request was sent.
      if (mode !== null) void runAlone('cart', () => submitCartProduct(isDelete));
    },
    replace: () => void runAlone('cart', replace),
    keepCart: endQuestion,
  };
}
