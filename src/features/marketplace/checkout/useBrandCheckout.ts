import { useEffect, useEffectEvent, useState } from 'react';
import { brandOrderCreate } from '@/core/api/marketplaceApi';
import type { BrandCart, PlacedBrandOrder } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useDispatch, useMarketplace } from '@/core/state/hooks';
import { cartBought, cartPaymentActions } from '@/core/state/marketplace';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { cartContents } from './cartContents';
import { isPayable, type PaymentChoice, paymentBody } from './paymentChoice';
import { type PaymentEnd, useBrandPayment } from './useBrandPayment';

export function useBrandCheckout() {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const isOpen = useIsOpen();
  const { loadCart, loadLocations, changeCart, currentCart } = useCartRequests();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  const { running, runAlone } = useOneAtATime<'choice' | 'order'>();
  const { takePayment, page, isUnconfirmed } = useBrandPayment(`cart ${cart?.cartId}`, showPaymentEnd);
  const isCartBusy = useMarketplace(({ requestsProcessing }) =>
    Object.entries(requestsProcessing).some(
      ([request, isRunning]) => isRunning && request.startsWith('CART_'),
    ),
  );
  const [choice, setChoice] = useState<PaymentChoice>({
    preference: cart?.paymentPreference ?? 'NOT DEFINED',
    amountOption: 'MIN_AMT',
  });
  /** Why the last attempt created no order. Hidden as soon as the cart's contents differ from `contents`. */
  const [error, setError] = useState<{ message: string; contents: string } | null>(null);
  const [earlierOrderId, setEarlierOrderId] = useState<number | null>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const reload = () => Promise.all([loadCart(), loadLocations()]);
  const open = useEffectEvent(reload);
  useEffect(() => void open(), []);

  const sendChoice = (chosen: PaymentChoice, held: BrandCart, isAsWanted?: (cart: BrandCart) => boolean) =>
    changeCart(
      (onSuccess, onFailure) =>
        cartPaymentActions.patchRequest(onSuccess, onFailure, paymentBody(chosen, held)),
      isAsWanted,
    );

  async function updateCartPayment(chosen: PaymentChoice) {
    if (!cart) return;
    setError(null);
    // A cart returns its payment preference but not the chosen amount, so `createOrder` sends the choice again.
    const outcome = await sendChoice(
      chosen,
      cart,
      ({ paymentPreference }) =>
        cart.paymentPreference !== chosen.preference && paymentPreference === chosen.preference,
    );
    if (outcome.ok) setChoice(chosen);
    else if (isOpen.current) errorToast(outcome.told.errorMsg);
  }

  /**
   * Sends the payment choice again before ordering, so that the amount charged is the one selected on the screen. The
   * returned cart shows whether another phone has changed its contents, which the retailer must see before paying.
   */
  async function createOrder(held: BrandCart) {
    const outcome = await sendChoice(choice, held);
    if (!outcome.ok) return outcome.told.errorMsg;
    if (cartContents(outcome.data) !== cartContents(held)) return text('CART_CHANGED');
    // The retailer has left the checkout and would not pay for the order.
    if (!isOpen.current) return '';
    const created = await brandOrderCreate(held.cartId);
    // Another phone may have bought the cart or deleted its address, so load both again.
    if (!created.ok) await reload();
    return created;
  }

  function renewCart() {
    dispatch(cartBought());
    void loadCart();
  }

  function showOrderPlaced({ orderId, deliveryAddress }: PlacedBrandOrder) {
    const params = { orderDetails: { orderId, deliveryAddress } };
    navigator.reset({ routes: [{ name: 'MarketPlaceOrderPlaced', params }] });
    renewCart();
  }

  function showPaymentEnd(end: PaymentEnd) {
    if (end.kind === 'confirmed') return showOrderPlaced(end.order);
    if (end.kind === 'confirmed earlier') setEarlierOrderId(end.order.orderId);
    // `EarlierPaymentNotice` tells later.
    if (end.kind === 'confirmed earlier' || end.kind === 'told later') return renewCart();
    if (!isOpen.current) return;
    switch (end.kind) {
      case 'not created': {
        const left = currentCart();
        return setError({
          message: end.message || text('OOPS_SOMETHING_WENT_WRONG'),
          contents: left ? cartContents(left) : '',
        });
      }
      case 'refused':
        return errorToast(end.message, end.message === '');
      case 'rejected':
        return errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
      case 'unconfirmed':
      case 'unpaid':
      case 'left':
        return;
      default:
        return errorToast();
    }
  }

  async function placeBrandOrder() {
    if (!cart) return;
    setError(null);
    const brandName = cart.brand?.name ?? '';
    showPaymentEnd(await takePayment({ brandName, create: () => createOrder(cart) }));
  }

  async function refresh() {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  }

  const isReady = isUnconfirmed || (Boolean(cart?.cartProductsCount) && isPayable(choice));
  const isSameCart = error?.contents === (cart ? cartContents(cart) : '');
  return {
    cart,
    choice,
    error: error && isSameCart ? error.message : null,
    isUnconfirmed,
    earlierOrderId,
    closeEarlierOrder: () => setEarlierOrderId(null),
    page,
    isRefreshing,
    isChoosing: running === 'choice',
    isPlacing: running === 'order',
    canPay: isReady && !isCartBusy && running === null,
    refresh,
    updateCartPayment: (chosen: PaymentChoice) => void runAlone('choice', () => updateCartPayment(chosen)),
    placeBrandOrder: () => void runAlone('order', placeBrandOrder),
  };
}
