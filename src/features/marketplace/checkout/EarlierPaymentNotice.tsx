import { useEffect, useEffectEvent, useState } from 'react';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useMarketplace } from '@/core/state/hooks';
import { getUnconfirmedPayments, type PaymentPurpose } from '@/core/storage/appStorage';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useIsInFront } from '@/ui/useIsInFront';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { confirmOrderPayment, forgetPayment } from './confirmOrderPayment';

const cartsIn = (ids: object) =>
  new Set(Object.keys(ids).flatMap((key) => (key.match(/cart .+/) ?? []) as PaymentPurpose[]));

/**
 * Tells the retailer that an earlier cart was paid for and became an order. The answer to the confirmation may have
 * got lost, and the checkout asks only about the current cart; without this notice the retailer might order the same
 * again.
 */
export function EarlierPaymentNotice() {
  const navigator = useNavigator();
  const text = useText();
  const isInFront = useIsInFront();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  const { loadCart } = useCartRequests();
  const tellFailure = useFailureToast(text('KIROVO_MARKETPLACE'));
  const isOpen = useIsOpen();
  const { runAlone } = useOneAtATime<'ask'>();
  const [orderId, setOrderId] = useState<number | null>(null);

  async function askAboutGoneCarts() {
    if (!cart) return;
    const payable = cart.cartProductsCount ? `cart ${cart.cartId}` : null;
    const ids = await getUnconfirmedPayments();
    for (const purpose of cartsIn(ids)) {
      const id = ids[purpose] ?? ids[`opened ${purpose}`];
      if (!id || purpose === payable) continue;
      const end = await confirmOrderPayment(id, purpose);
      // No failure is shown for a checkout that was opened but never paid.
      if (end.kind === 'refused' && ids[purpose]) tellFailure(end.message, end.message === '');
      if (end.kind !== 'confirmed' || !isOpen.current) continue;
      await forgetPayment(purpose);
      setOrderId(end.order.orderId);
      void loadCart();
    }
  }

  const ask = useEffectEvent(() => runAlone('ask', askAboutGoneCarts));
  useEffect(() => {
    if (isInFront && cart) void ask();
  }, [isInFront, cart]);
  if (orderId === null || !isInFront) return null;

  const close = () => setOrderId(null);
  const track = () => {
    close();
    navigator.navigate('MarketPlaceOrderDetails', { orderId });
  };
  return (
    <NoticeDialog
      heading={text('ORDER_PLACED')}
      buttons={[
        { label: text('OK'), onPress: close },
        { label: text('TRACK_ORDER'), color: 'BLUE', onPress: track },
      ]}
      onClose={close}
    >
      {text('EARLIER_PAYMENT_CONFIRMED')}
    </NoticeDialog>
  );
}
