import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { page, pageRoutes } from '../../outside/page';
import { findPayment, type Payment } from './payments';

const GATEWAY = '/outside/payment-gateway';

/** The payment gateway's checkout, with a button for each way in which it can end. */
export const checkoutPage = pageRoutes();

const OUTCOMES = [
  { outcome: 'paid', button: 'Pay', title: 'Paid', end: 'result' },
  // The app never learns of it, as when the phone has ended it meanwhile.
  { outcome: 'unheard', button: 'Pay without telling the app', title: 'Paid', end: null },
  { outcome: 'no id', button: 'End without an id', title: 'Not paid', end: 'result' },
  { outcome: 'rejected', button: 'Let the payment fail', title: 'The payment failed', end: 'rejected' },
  { outcome: 'dismissed', button: 'Cancel', title: 'Cancelled', end: 'dismissed' },
];

function outcomeOf(name: unknown) {
  const found = OUTCOMES.find(({ outcome }) => outcome === name);
  if (!found) throw new Refusal(400, 'A checkout does not end this way');
  return found;
}

/** The order that the address names, in whichever world. Like the real gateway, this one checks the amount. */
function paymentFrom(c: Context<Demo>): Payment {
  const { order_id = '', amount } = c.req.query();
  const worlds = c.get('worlds').all();
  const payment = worlds.map((world) => findPayment(world, order_id)).find(Boolean);
  if (!payment) throw new Refusal(404, 'There is no such payment');
  if (amount && Number(amount) !== payment.amount) throw new Refusal(400, "This is not the order's amount");
  return payment;
}

const rupees = (paise: number) =>
  (paise / 100).toLocaleString('en-IN', { minimumFractionDigits: paise % 100 ? 2 : 0 });

checkoutPage.get(`${GATEWAY}/checkout`, (c) => {
  const buttons = OUTCOMES.map(
    ({ outcome, button }) =>
      html`<button name="outcome" value="${outcome}" class="${outcome === 'paid' ? '' : 'quiet'}">${button}</button>`,
  );
  return c.html(
    page(
      `Pay ₹${rupees(paymentFrom(c).amount)}`,
      html`<div class="card">
        <p>To <b>${c.req.query('name') || 'Kirovo'}</b></p>
        <p class="quiet">Here the payment gateway would ask for a card or a UPI id. No money moves.</p>
        <form method="post">${buttons}</form>
      </div>`,
    ),
  );
});

checkoutPage.post(`${GATEWAY}/checkout`, async (c) => {
  const payment = paymentFrom(c);
  const { outcome } = outcomeOf((await c.req.parseBody()).outcome);
  const result = new URLSearchParams({ outcome });
  if (outcome === 'paid' || outcome === 'unheard') {
    payment.paymentId ??= payment.id.replace(/^order_/, 'pay_');
    result.set('order_id', payment.id);
    result.set('payment_id', payment.paymentId);
  }
  // The gateway also names a payment that has failed.
  if (outcome === 'rejected') result.set('payment_id', payment.id.replace(/^order_/, 'pay_'));
  return c.redirect(`${GATEWAY}/done?${result}`, 303);
});

/** Tells the app how the checkout ended: a phone through the bridge it has given, a browser by a message. */
checkoutPage.get(`${GATEWAY}/done`, (c) => {
  const { outcome, order_id, payment_id } = c.req.query();
  const { title, end } = outcomeOf(outcome);
  if (!end) return c.html(page(title, html`<p>Nothing happens any more.</p>`));
  const report = JSON.stringify({ end, razorpay_order_id: order_id, razorpay_payment_id: payment_id });
  return c.html(
    page(
      title,
      html`<script>
        const report = ${raw(JSON.stringify(report).replaceAll('<', '\\u003c'))};
        if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(report);
        else window.parent.postMessage(report, '*');
      </script>`,
    ),
  );
});
