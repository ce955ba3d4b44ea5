import { useEffect, useState } from 'react';
import { getParams } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { Config, OUTSIDE_SERVICES } from '@/core/config';
import { Kirovo } from '@/core/constants/Kirovo';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { getRetailerId, type PaymentPurpose, setUnconfirmedPayment } from '@/core/storage/appStorage';
import { type CheckoutAnswer, type CheckoutOptions, openNativeCheckout } from '@/platform/checkout';
import { COLORS } from '../theme';

/** An order that the marketplace has created at the payment gateway. */
export interface GatewayOrder extends Pick<CheckoutOptions, 'order_id' | 'amount' | 'currency' | 'name'> {
  purpose: PaymentPurpose;
}

export type CheckoutEnd =
  /** According to the gateway. Only the marketplace can confirm the payment with this id. */
  { kind: 'paid'; id: string } | { kind: 'no id' } | { kind: 'rejected' } | { kind: 'dismissed' };

/** The gateway's page while it is open. */
export interface OpenPage {
  url: string;
  end: (answer: CheckoutAnswer) => void;
}

/**
 * Takes a payment through the gateway. The screen has to render `<CheckoutPage page={page} />`. `idField` names the
 * id in the gateway's result with which the marketplace confirms the payment. The id is stored before `pay` resolves,
 * even if the screen was closed: check `getUnconfirmedPayments` before creating an order, and remove the id once the
 * payment is settled. If `idField` is the order's id, it is also stored as "opened" before the checkout opens,
 * because Android may end the app while the retailer pays in another app, and the result is lost then.
 */
export function useCheckout(idField: 'razorpay_payment_id' | 'razorpay_order_id') {
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const [page, setPage] = useState<OpenPage | null>(null);
  const isOpen = useIsOpen();
  const { runAlone } = useOneAtATime<'pay'>();

  // Close the checkout with its screen, so that its promise resolves.
  useEffect(() => () => page?.end({ kind: 'dismissed' }), [page]);

  async function open(options: CheckoutOptions): Promise<CheckoutAnswer> {
    if (openNativeCheckout && options.key) return openNativeCheckout(options);
    if (!OUTSIDE_SERVICES.paymentGateway) return { kind: 'rejected' };
    const answer = await new Promise<CheckoutAnswer>((end) => setPage({ url: pageAddress(options), end }));
    setPage(null);
    return answer;
  }

  async function take({ purpose, ...order }: GatewayOrder, shop: Profile): Promise<CheckoutEnd> {
    // Read now, because the session may end while the gateway is open.
    const payer = await getRetailerId();
    if (idField === 'razorpay_order_id')
      await setUnconfirmedPayment(`opened ${purpose}`, order.order_id, payer);
    const answer = await open(checkoutOptions(order, shop));
    if (answer.kind !== 'result') return answer;
    const id = answer.result[idField];
    if (!id || typeof id !== 'string') return { kind: 'no id' };
    await setUnconfirmedPayment(purpose, id, payer);
    return { kind: 'paid', id };
  }

  /** Resolves to undefined if the screen was closed or covered, or if another checkout is already open. */
  async function pay(order: GatewayOrder): Promise<CheckoutEnd | undefined> {
    // The order may be created late, and a checkout must not open over the page that the retailer is on by then.
    if (!isOpen.current || !navigator.isFocused() || !profile) return undefined;
    const end = await runAlone('pay', () => take(order, profile));
    return isOpen.current ? end : undefined;
  }

  return { pay, page };
}

function checkoutOptions(order: Omit<GatewayOrder, 'purpose'>, shop: Profile): CheckoutOptions {
  return {
    ...order,
    key: Config.RZP_KEY,
    image: Kirovo.appIcon,
    prefill: {
      email: shop.email || Config.OPERATIONS_EMAIL,
      contact: shop.phoneNumber ? `91${shop.phoneNumber}` : '',
      name: shop.displayName ?? '',
    },
    theme: { color: COLORS.BLUE },
    modal: { escape: false, confirm_close: true },
  };
}

/** The retailer's name, phone number and e-mail address are left out, because addresses end up in logs. */
function pageAddress({ key, order_id, amount, currency, name }: CheckoutOptions): string {
  return `${OUTSIDE_SERVICES.paymentGateway}/checkout?${getParams({ key, order_id, amount, currency, name })}`;
}
