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
import {
  forgetPayment,
  getOpenedPayments,
  isBeingConfirmed,
  isLongPast,
  isOnItsWay,
  mayBeApproved,
  type OpenedPayment,
} from '@/core/storage/openedPayments';
import { saysNothing } from '@/ui/checkout/saysNothing';
import { type CheckoutEnd, useCheckout } from '@/ui/checkout/useCheckout';
import { useText } from '@/ui/useText';
import { validateRegex } from '@/ui/validation/validateRegex';

export const PURPOSE = 'Kirovo Plan';
const TRIES = 4;
const BETWEEN_CHECKS_MS = 5000;

type PaymentStatus =
  /** `doubtful`: a payment that nobody can ask about. Only the retailer can see whether the money has left. */
  | { kind: 'FORM'; doubtful?: OpenedPayment }
  | { kind: 'INITIATING' | 'PROCESSING' }
  | { kind: 'SUCCESS'; amountReceived?: number | null }
  /** `isUnconfirmed`: the payment may have arrived, but the marketplace hasn't confirmed or refused it yet. */
  | { kind: 'FAILED'; isUnconfirmed: boolean };

type StatusAnswer = Awaited<ReturnType<typeof paymentGatewayOrderStatus>>;

const isPaid = (answer: StatusAnswer) => answer.ok && answer.data.status === 'SUCCESS';

/**
 * The payment may still succeed, so paying again could charge the retailer twice. Once the gateway has called it paid,
 * only "FAILED" says that it won't: the marketplace may have another word than "PENDING" for what it doesn't know yet.
 */
function isOpenEnded(answer: StatusAnswer, payment: OpenedPayment) {
  if (!answer.ok) return saysNothing(answer.failure) || isOnItsWay(payment);
  const { status } = answer.data;
  return status === 'PENDING' || (payment.state === 'paid' && status !== 'FAILED');
}

/** What to show about a payment. `answer` is null if there is no payment's id to ask with. */
function outcomeOf(payment: OpenedPayment, answer: StatusAnswer | null): PaymentStatus {
  if (answer && isPaid(answer))
    return { kind: 'SUCCESS', amountReceived: answer.ok ? answer.data.amount : null };
  if (answer && !isOpenEnded(answer, payment)) return { kind: 'FAILED', isUnconfirmed: false };
  const state = payment.state === 'paid' ? 'paid' : 'unsure';
  return answer && isBeingConfirmed({ ...payment, state })
    ? { kind: 'FAILED', isUnconfirmed: true }
    : { kind: 'FORM', doubtful: payment };
}

const isUnconfirmed = (status: PaymentStatus) => status.kind === 'FAILED' && status.isUnconfirmed;
const isRefused = (status: PaymentStatus) => status.kind === 'FAILED' && !status.isUnconfirmed;
const isDoubtful = (status: PaymentStatus) => status.kind === 'FORM' && status.doubtful !== undefined;

/** Pays for the shop's plan. No new order is opened until all is known about the last payment that can be known. */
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

  /**
   * Asks for the status up to four times, until the payment has succeeded. A refusal also counts, unless the gateway
   * has called the payment paid: then the marketplace may only not know it yet, and needs some seconds to learn of it.
   */
  async function checkPayment(paymentId: string, payment: OpenedPayment) {
    const isKnown = (answer: StatusAnswer) =>
      isPaid(answer) || (payment.state !== 'paid' && !isOpenEnded(answer, payment));
    let answer = await askStatus(paymentId);
    for (let checks = 1; checks < TRIES && !isKnown(answer); checks += 1) {
      const isAnswered = answer.ok || !saysNothing(answer.failure);
      answer = await askStatus(paymentId, isAnswered ? BETWEEN_CHECKS_MS : 0);
    }
    return answer;
  }

  /** Shows what can be found out about a payment. */
  async function processPayment(payment: OpenedPayment) {
    const { paymentId } = payment;
    if (paymentId) setPaymentStatus({ kind: 'PROCESSING' });
    const answer = paymentId ? await checkPayment(paymentId, payment) : null;
    const outcome = outcomeOf(payment, answer);
    if (outcome.kind === 'SUCCESS') {
      void forgetPayment(payment);
      track(buttonNames.PAYMENT_SUCCESS);
    }
    setPaymentStatus(outcome);
    return { outcome, hasAnswer: answer?.ok };
  }

  const lastPayment = async () =>
    (await getOpenedPayments()).filter((payment) => payment.purpose === purpose).at(-1);

  /**
   * Shows the last payment's outcome. Resolves to null if the retailer may pay at once: there was none, or it is refused.
   */
  async function showEarlierPayment(): Promise<PaymentStatus | null> {
    const payment = await lastPayment();
    if (!payment) return null;
    const { outcome } = await processPayment(payment);
    const isOver = isRefused(outcome) ? !mayBeApproved(payment) : isDoubtful(outcome) && isLongPast(payment);
    if (isOver) await forgetPayment(payment);
    // A retailer who was asked to wait for it, and not to pay again, has to read first that it has failed.
    const isAwaited = isUnconfirmed(paymentStatus) || (isOver && payment.state === 'paid');
    if (isRefused(outcome) && isAwaited) return outcome;
    return isOver || isRefused(outcome) ? null : outcome;
  }

  /** Shows how the checkout has ended. */
  async function showEnd({ kind, payment }: Exclude<CheckoutEnd, { kind: 'no gateway' }>) {
    if (kind === 'no id') {
      track(buttonNames.PAYMENT_FAILURE);
      setPaymentStatus({ kind: 'FAILED', isUnconfirmed: false });
      return errorToast();
    }
    if (kind === 'dismissed') track(buttonNames.PAYMENT_DISMISSED);
    const { outcome, hasAnswer } = await processPayment(payment);
    if (outcome.kind === 'FAILED') track(buttonNames.PAYMENT_FAILURE);
    // The retailer shouldn't pay the same again with a single press.
    if (isDoubtful(outcome)) setAmount('');
    if (!isRefused(outcome)) return;
    if (kind === 'paid') return hasAnswer ? undefined : errorToast();
    setPaymentStatus({ kind: 'FORM' });
    errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
  }

  async function makePayment() {
    const wasDoubtful = isDoubtful(paymentStatus);
    const earlier = await showEarlierPayment();
    // Who has read that the money may have left can decide to pay again.
    if (earlier && !(wasDoubtful && isDoubtful(earlier))) return;
    const form = earlier ?? ({ kind: 'FORM' } as const);
    // RETRY after an earlier visit's payment finds an empty form: let the retailer enter the amount first.
    setPaymentStatus(hasAmount ? { kind: 'INITIATING' } : form);
    if (!hasAmount) return;
    // Safe to repeat: creating an order doesn't charge anything.
    const order = await tries(TRIES, async () =>
      isOpen.current
        ? paymentGatewayOrder('POST', { amount: Number(amount), storeId: String(shopCode) })
        : NO_ANSWER,
    );
    if (!isOpen.current) return;
    if (!order.ok) {
      setPaymentStatus(form);
      return errorToast();
    }
    setPaymentStatus({ kind: 'PROCESSING' });
    const replaced = await lastPayment();
    const { orderId, amountInPaise, currency } = order.data;
    const end = await pay({
      purpose,
      order_id: orderId,
      amount: amountInPaise,
      currency,
      name: 'Kirovo',
    });
    if (end && replaced) await forgetPayment(replaced);
    if (!isOpen.current) return;
    if (end && end.kind !== 'no gateway') return showEnd(end);
    setPaymentStatus(form);
    if (end) errorToast(text('PAYMENT_CANCELLED_NOTE'), false);
  }

  const retry = () => runAlone('pay', makePayment);

  const lookBack = useEffectEvent(() =>
    runAlone('pay', async () => {
      if (!(await showEarlierPayment())) setPaymentStatus({ kind: 'FORM' });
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
