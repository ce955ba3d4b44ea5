import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { brandOrderCreate } from '@/core/api/marketplaceApi';
import type { BrandCart, PlacedBrandOrder } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useDispatch, useMarketplace } from '@/core/state/hooks';
import { cartBought, cartPaymentActions } from '@/core/state/marketplace';
import { showToast } from '@/platform/toast';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { chargeOf, isPayable, type PaymentChoice, paymentBody } from './paymentChoice';
import { type PaymentEnd, useBrandPayment } from './useBrandPayment';

export function useBrandCheckout() {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const isOpen = useIsOpen();
  const { loadCart, loadLocations, changeCart } = useCartRequests();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  const { takePayment, page, isUnconfirmed } = useBrandPayment(`cart ${cart?.cartId}`);
  const isCartBusy = useMarketplace(({ requestsProcessing }) =>
    Object.entries(requestsProcessing).some(
      ([request, isRunning]) => isRunning && request.startsWith('CART_'),
    ),
  );
  const { running, runAlone } = useOneAtATime<'choice' | 'order'>();
  const [choice, setChoice] = useState<PaymentChoice>({
    preference: cart?.paymentPreference ?? 'NOT DEFINED',
    amountOption: 'MIN_AMT',
  });
  /** Why the last press created no order. */
  const [error, setError] = useState<string | null>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  /** What the server has said, during this visit, that it will charge. */
  const confirmedCharge = useRef<string | null>(null);

  const reload = () => Promise.all([loadCart(), loadLocations()]);
  const open = useEffectEvent(reload);
  useEffect(() => void open(), []);

  async function sendChoice(chosen: PaymentChoice, held: BrandCart) {
    // A request that fails may have been taken all the same.
    confirmedCharge.current = null;
    const body = paymentBody(chosen, held);
    const outcome = await changeCart((onSuccess, onFailure) =>
      cartPaymentActions.patchRequest(onSuccess, onFailure, body),
    );
    if (outcome.ok) confirmedCharge.current = chargeOf(chosen, held);
    return outcome;
  }

  async function updateCartPayment(chosen: PaymentChoice) {
    if (!cart) return;
    const outcome = await sendChoice(chosen, cart);
    if (outcome.ok || (await hasSwitchedTo(chosen, cart))) setChoice(chosen);
    else errorToast(outcome.told.errorMsg);
  }

  /** A cart tells its way of paying but not the amount, which is therefore sent again before the order. */
  async function hasSwitchedTo({ preference }: PaymentChoice, held: BrandCart) {
    if (held.paymentPreference === preference) return false;
    const found = await loadCart();
    return found.ok && found.data.paymentPreference === preference;
  }

  /** The amount that is marked is the amount that is charged, whatever the cart was stored with. */
  async function createOrder(held: BrandCart) {
    if (confirmedCharge.current !== chargeOf(choice, held)) {
      const outcome = await sendChoice(choice, held);
      if (!outcome.ok) return outcome.told.errorMsg;
      // The cart came back with other amounts, which the retailer has to see first.
      if (chargeOf(choice, outcome.data) !== chargeOf(choice, held)) return text('CART_AMOUNT_CHANGED');
    }
    // Nobody would pay for an order that is created after the checkout was left.
    return isOpen.current ? brandOrderCreate(held.cartId) : '';
  }

  function showOrderPlaced({ orderId, deliveryAddress }: PlacedBrandOrder) {
    const params = { orderDetails: { orderId, deliveryAddress } };
    if (isOpen.current) navigator.reset({ routes: [{ name: 'MarketPlaceOrderPlaced', params }] });
    else showToast(text('ORDER_PLACED'));
    dispatch(cartBought());
    void loadCart();
  }

  function tell(end: PaymentEnd) {
    switch (end.kind) {
      case 'confirmed':
        return showOrderPlaced(end.order);
      case 'not created':
        return setError(end.message || text('OOPS_SOMETHING_WENT_WRONG'));
      case 'refused':
        return errorToast(end.message, end.message === '');
      case 'rejected':
        return errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
      case 'unconfirmed':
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
    tell(await takePayment({ brandName, create: () => createOrder(cart) }));
  }

  async function refresh() {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  }

  const isReady = isUnconfirmed || (Boolean(cart?.cartProductsCount) && isPayable(choice));
  return {
    cart,
    choice,
    error,
    isUnconfirmed,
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
