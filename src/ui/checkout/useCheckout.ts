import { useEffect, useState } from 'react';
import { getParams } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { Config, OUTSIDE_SERVICES } from '@/core/config';
import { Kirovo } from '@/core/constants/Kirovo';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { getRetailerId } from '@/core/storage/appStorage';
import { keepPayment, type OpenedPayment, type PaymentPurpose } from '@/core/storage/openedPayments';
import { type CheckoutAnswer, type CheckoutOptions, openNativeCheckout } from '@/platform/checkout';
import { COLORS } from '../theme';

/** An order that the marketplace has created at the payment gateway. */
export interface GatewayOrder extends Pick<CheckoutOptions, 'order_id' | 'amount' | 'currency' | 'name'> {
  purpose: PaymentPurpose;
}

/**
 * How the checkout ended, according to the gateway. Only the marketplace can confirm a payment, and unless it does, the
 * money may still have left: the retailer can approve a UPI request after the checkout was closed.
 */
export type CheckoutEnd =
  { kind: 'paid' | 'no id' | 'rejected' | 'dismissed'; payment: OpenedPayment } | { kind: 'no gateway' };

/** The gateway's page while it is open. */
export interface OpenPage {
  url: string;
  end: (answer: CheckoutAnswer) => void;
}

/**
 * Takes a payment through the gateway. The screen has to render `<CheckoutPage page={page} />`. `idField` names the id
 * without which the gateway's result doesn't count as paid. The payment is stored before the checkout opens: ask about
 * `getOpenedPayments` before creating another order, and call `forgetPayment` once a payment is settled.
 */
export function useCheckout(idField: 'razorpay_payment_id' | 'razorpay_order_id') {
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const [page, setPage] = useState<OpenPage | null>(null);
  const isOpen = useIsOpen();
  const { runAlone } = useOneAtATime<'pay'>();

  // Close the checkout with its screen, so that its promise resolves.
  useEffect(() => () => page?.end({ kind: 'dismissed' }), [page]);

  async function openPage(options: CheckoutOptions): Promise<CheckoutAnswer> {
    const answer = await new Promise<CheckoutAnswer>((end) => setPage({ url: pageAddress(options), end }));
    setPage(null);
    return answer;
  }

  async function take({ purpose, ...order }: GatewayOrder, shop: Profile): Promise<CheckoutEnd> {
    const options = checkoutOptions(order, shop);
    const openNative = options.key ? openNativeCheckout : null;
    if (!openNative && !OUTSIDE_SERVICES.paymentGateway) return { kind: 'no gateway' };
    // Read now, because the session may end while the gateway is open.
    const payer = await getRetailerId();
    const { order_id: orderId, amount } = order;
    const opened = { purpose, orderId, amount, openAt: Date.now(), state: 'unpaid' } as const;
    await keepPayment(opened, payer);
    const answer = await (openNative ?? openPage)(options);
    const isPaid = answer.kind === 'result' && Boolean(answer.result[idField]);
    const payment: OpenedPayment = {
      ...opened,
      paymentId: answer.kind === 'dismissed' ? undefined : paymentIdIn(answer.result),
      openAt: Date.now(),
      state: isPaid ? 'paid' : 'unpaid',
    };
    await keepPayment(payment, payer);
    if (answer.kind === 'result') return { kind: isPaid ? 'paid' : 'no id', payment };
    return { kind: answer.kind, payment };
  }

  /** Resolves to undefined if the screen is closed or covered, or if another checkout is open. */
  async function pay(order: GatewayOrder): Promise<CheckoutEnd | undefined> {
    // The order may be created late, and a checkout must not open over the page that the retailer is on by then.
    if (!isOpen.current || !navigator.isFocused() || !profile) return undefined;
    return runAlone('pay', () => take(order, profile));
  }

  return { pay, page };
}

/** The record of a payment that has failed has its id in various places, also within the texts. */
const paymentIdIn = (result: object) => /\bpay_\w+/.exec(JSON.stringify(result))?.[0];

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
