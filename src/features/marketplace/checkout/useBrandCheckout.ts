import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { chargeOf, isPayable, type PaymentChoice, paymentBody } from './paymentChoice';
import { type PaymentEnd, useBrandPayment } from './useBrandPayment';

/** What stands under the pay bar. */
type Note = { kind: 'error'; message: string } | { kind: 'unconfirmed' } | null;

export function useBrandCheckout() {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const isOpen = useIsOpen();
  const { loadCart, loadLocations, changeCart } = useCartRequests();
  const { takePayment, page } = useBrandPayment();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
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
  const [note, setNote] = useState<Note>(null);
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
    if (outcome.ok) setChoice(chosen);
    else errorToast(outcome.told.errorMsg);
  }

  /** The amount that is marked is the amount that is charged, whatever the cart was stored with. */
  async function createOrder(held: BrandCart) {
    if (confirmedCharge.current !== chargeOf(choice, held)) {
      const outcome = await sendChoice(choice, held);
      if (!outcome.ok) return outcome.told.errorMsg;
      // The cart came back with other amounts, which the retailer has to see first.
      if (chargeOf(choice, outcome.data) !== chargeOf(choice, held)) return '';
    }
    return brandOrderCreate(held.cartId);
  }

  function showOrderPlaced({ orderId, deliveryAddress }: PlacedBrandOrder) {
    const params = { orderDetails: { orderId, deliveryAddress } };
    if (isOpen.current) navigator.reset({ routes: [{ name: 'MarketPlaceOrderPlaced', params }] });
    dispatch(cartBought());
    void loadCart();
  }

  function tell(end: PaymentEnd) {
    switch (end.kind) {
      case 'confirmed':
        return showOrderPlaced(end.order);
      case 'unconfirmed':
        return setNote(end);
      case 'not created':
        return setNote({ kind: 'error', message: end.message });
      case 'refused':
        return errorToast(end.message, end.message === '');
      case 'rejected':
        return errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
      case 'left':
        return;
      default:
        return errorToast();
    }
  }

  async function placeBrandOrder() {
    if (!cart) return;
    setNote(null);
    const brandName = cart.brand?.name ?? '';
    tell(await takePayment({ purpose: `cart ${cart.cartId}`, brandName, create: () => createOrder(cart) }));
  }

  async function refresh() {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  }

  return {
    cart,
    choice,
    note,
    page,
    isRefreshing,
    isPlacing: running === 'order',
    canPay: Boolean(cart?.cartProductsCount) && isPayable(choice) && !isCartBusy && running === null,
    refresh,
    updateCartPayment: (chosen: PaymentChoice) => void runAlone('choice', () => updateCartPayment(chosen)),
    placeBrandOrder: () => void runAlone('order', placeBrandOrder),
  };
}
