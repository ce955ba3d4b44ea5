import { useEffect, useEffectEvent, useState } from 'react';
import { errorToast } from '@/core/helpers/errorToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useMarketplace } from '@/core/state/hooks';
import { getUnconfirmedPayments, type PaymentPurpose } from '@/core/storage/appStorage';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useIsInFront } from '@/ui/useIsInFront';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { confirmOrderPayment } from './confirmOrderPayment';

/**
 * A paid cart can be gone before the phone has heard why, as when the confirmation's answer got lost. No pay bar
 * asks about that payment any more, so this does, and tells the retailer before they order the same again.
 */
export function EarlierPaymentNotice() {
  const navigator = useNavigator();
  const text = useText();
  const isInFront = useIsInFront();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  const { loadCart } = useCartRequests();
  const { runAlone } = useOneAtATime<'ask'>();
  const [orderId, setOrderId] = useState<number | null>(null);

  async function askAboutGoneCarts() {
    if (!cart) return;
    const payable = cart.cartProductsCount ? `cart ${cart.cartId}` : null;
    for (const [purpose, paidId] of Object.entries(await getUnconfirmedPayments())) {
      if (!paidId || !purpose.startsWith('cart ') || purpose === payable) continue;
      const end = await confirmOrderPayment(paidId, purpose as PaymentPurpose);
      if (end.kind === 'refused') errorToast(end.message, end.message === '');
      if (end.kind !== 'confirmed') continue;
      setOrderId(end.order.orderId);
      void loadCart();
    }
  }

  const ask = useEffectEvent(() => runAlone('ask', askAboutGoneCarts));
  useEffect(() => {
    if (isInFront && cart) void ask();
  }, [isInFront, cart]);
  if (orderId === null) return null;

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
