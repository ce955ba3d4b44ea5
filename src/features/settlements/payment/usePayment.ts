import { useEffect, useEffectEvent, useState } from 'react';
import { NO_ANSWER } from '@/core/api/http';
import { paymentGatewayOrder, paymentGatewayOrderStatus } from '@/core/api/paymentApi';
import { errorToast } from '@/core/helpers/errorToast';
import { tries } from '@/core/hooks/tries';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { getUnconfirmedPayments, setUnconfirmedPayment } from '@/core/storage/appStorage';
import { saysNothing } from '@/ui/checkout/saysNothing';
import { useCheckout } from '@/ui/checkout/useCheckout';
import { useText } from '@/ui/useText';
import { validateRegex } from '@/ui/validation/validateRegex';

export const PURPOSE = 'Kirovo Plan';
const TRIES = 4;
const BETWEEN_CHECKS_MS = 5000;

type PaymentStatus =
  | { kind: 'FORM' | 'INITIATING' | 'PROCESSING' }
  | { kind: 'SUCCESS'; amountReceived?: number | null }
  /** `isUnconfirmed`: the retailer has paid, but the marketplace hasn't confirmed or refused the payment yet. */
  | { kind: 'FAILED'; isUnconfirmed: boolean };

type StatusAnswer = Awaited<ReturnType<typeof paymentGatewayOrderStatus>>;

const isPaid = (answer: StatusAnswer) => answer.ok && answer.data.status === 'SUCCESS';

/** The payment may still succeed, so paying again could charge the retailer twice. */
const isOpenEnded = (answer: StatusAnswer) =>
  answer.ok ? answer.data.status === 'PENDING' : saysNothing(answer.failure);

/** Pays for the shop's plan. No new order is opened until the outcome of the last payment is known. */
export function usePayment() {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const shopCode = profile?.code ?? '';
  const purpose = `plan ${shopCode}` as const;
  const { pay, page } = useCheckout('razorpay_payment_id');
  const latest = useLatestRequest();
  const isOpen = useIsOpen();
  const { runAlone } = useOneAtATime<'pay'>();
  const [amount, setAmount] = useState('');
  const [paymentStatus, setPaymentStatus] = useState<PaymentStatus>({ kind: 'FORM' });
  const hasAmount = Number(amount) > 0;

  function track(button: string) {
    const shop = { storeId: shopCode, storeName: profile?.displayName };
    trackTap({ button, screen: screenNames.PAYMENT, amount, ...shop, purposeOfPayment: PURPOSE });
  }

  /** Once the screen is closed, the promise never resolves, so nothing that awaits it runs any more. */
  function askStatus(paymentId: string, afterMs = 0) {
    return new Promise<StatusAnswer>((resolve) => {
      if (isOpen.current)
        latest.ask((signal) => paymentGatewayOrderStatus('GET', paymentId, signal), resolve, afterMs);
    });
  }

  function succeed(answer: StatusAnswer) {
    void setUnconfirmedPayment(purpose, null);
    track(buttonNames.PAYMENT_SUCCESS);
    setPaymentStatus({ kind: 'SUCCESS', amountReceived: answer.ok ? answer.data.amount : null });
  }

  function fail(isUnconfirmed: boolean) {
    track(buttonNames.PAYMENT_FAILURE);
    setPaymentStatus({ kind: 'FAILED', isUnconfirmed });
  }

  /** Asks for the status up to four times, until the payment has succeeded. */
  async function checkPayment(paymentId: string) {
    let answer = await askStatus(paymentId);
    for (let checks = 1; checks < TRIES && !isPaid(answer); checks += 1) {
      answer = await askStatus(paymentId, answer.ok ? BETWEEN_CHECKS_MS : 0);
    }
    return answer;
  }

  async function processPayment(paymentId: string) {
    const answer = await checkPayment(paymentId);
    if (isPaid(answer)) return succeed(answer);
    fail(isOpenEnded(answer));
    // No error toast for an unconfirmed payment: it would tempt the retailer to pay again.
    if (!answer.ok && !isOpenEnded(answer)) errorToast();
  }

  /** Checks an earlier unconfirmed payment. True if the screen now shows its state, so that no new order may follow. */
  async function showsEarlierPayment(): Promise<boolean> {
    const paymentId = (await getUnconfirmedPayments())[purpose];
    if (!paymentId) return false;
    setPaymentStatus({ kind: 'PROCESSING' });
    const answer = await checkPayment(paymentId);
    if (isPaid(answer)) succeed(answer);
    else if (isOpenEnded(answer)) setPaymentStatus({ kind: 'FAILED', isUnconfirmed: true });
    else {
      await setUnconfirmedPayment(purpose, null);
      return false;
    }
    return true;
  }

  async function makePayment() {
    if (await showsEarlierPayment()) return;
    // RETRY after an earlier visit's payment finds an empty form: let the retailer enter the amount first.
    setPaymentStatus({ kind: hasAmount ? 'INITIATING' : 'FORM' });
    if (!hasAmount) return;
    // Safe to repeat: creating an order doesn't charge anything.
    const order = await tries(TRIES, async () =>
      isOpen.current
        ? paymentGatewayOrder('POST', { amount: Number(amount), storeId: String(shopCode) })
        : NO_ANSWER,
    );
    if (!isOpen.current) return;
    if (!order.ok) {
      setPaymentStatus({ kind: 'FORM' });
      return errorToast();
    }
    setPaymentStatus({ kind: 'PROCESSING' });
    const { orderId, amountInPaise, currency } = order.data;
    const end = await pay({
      purpose,
      order_id: orderId,
      amount: amountInPaise,
      currency,
      name: 'Kirovo',
    });
    if (end?.kind === 'paid') return processPayment(end.id);
    if (end?.kind === 'no id') {
      fail(false);
      return errorToast();
    }
    setPaymentStatus({ kind: 'FORM' });
    if (end?.kind === 'dismissed') track(buttonNames.PAYMENT_DISMISSED);
    if (end?.kind === 'rejected') errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
  }

  const retry = () => runAlone('pay', makePayment);

  const lookBack = useEffectEvent(() =>
    runAlone('pay', async () => {
      if (!(await showsEarlierPayment())) setPaymentStatus({ kind: 'FORM' });
    }),
  );
  useEffect(() => {
    if (shopCode) void lookBack();
  }, [shopCode]);

  return {
    paymentStatus,
    amount,
    hasAmount,
    page,
    retry,
    changeAmount(typed: string) {
      if (typed !== '0' && validateRegex('amount', typed)) setAmount(typed);
    },
    start() {
      void retry();
      track(buttonNames.PAYMENT_INITIATED);
    },
  };
}
