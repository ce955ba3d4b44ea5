import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { Demo } from '../http/context';
import { Refusal } from '../http/refusals';
import type { Texts } from '../samples/texts';
import { unitLabel } from '../services/catalogue/products';
import { tabOf } from '../services/orders/orderRules';
import { allShops, page, pageRoutes, textPage } from './page';

/** The pages of the marketplace and of outside services that the app opens. */
export const pages = pageRoutes();

const SHOP_WELCOME: Texts = {
  en: 'Order online. We deliver to your door.',
  hi: 'ऑनलाइन ऑर्डर करें। हम घर तक पहुंचाएंगे।',
  mr: 'ऑनलाइन ऑर्डर करा. आम्ही घरपोच देऊ.',
  gu: 'ઓનલાઇન ઓર્ડર કરો. અમે ઘરે પહોંચાડીશું.',
  kn: 'ಆನ್‌ಲೈನ್‌ನಲ್ಲಿ ಆರ್ಡರ್ ಮಾಡಿ. ನಾವು ಮನೆಗೆ ತಲುಪಿಸುತ್ತೇವೆ.',
  te: 'ఆన్‌లైన్‌లో ఆర్డర్ చేయండి. మేము ఇంటికి తెచ్చిస్తాము.',
};

/** What a customer sees of a shop. */
function shopPage(c: Context<Demo>, code: string) {
  const shop = allShops(c).find(({ profile }) => String(profile.code).toLowerCase() === code);
  if (!shop) throw new Refusal(404, 'There is no such shop');
  const { profile, products, orders } = shop;
  const served = orders.filter((order) => tabOf(order) === 'closed').length;
  const language = c.req.query('lang') as keyof Texts;
  return c.html(
    page(profile.displayName || 'A new shop', [
      html`<div class="card shop">
        ${profile.shopLogo && html`<img src="${profile.shopLogo}" alt="" />`}
        <div>
          <p><b>${SHOP_WELCOME[language] ?? SHOP_WELCOME.en}</b></p>
          <p>★ ${profile.rating ?? 'new'} · ✓ ${served}</p>
          <p class="quiet">${profile.address}</p>
        </div>
      </div>`,
      html`<div class="goods">
        ${products
          .filter(({ inStock }) => inStock)
          .slice(0, 40)
          .map(
            ({ imageUrl, displayName, unit, uom, sellingPrice, mrp }) => html`<div class="card">
              <img src="${imageUrl}" alt="" loading="lazy" />
              <b>${displayName}</b>
              <p class="quiet">${unit} ${unitLabel(uom)}</p>
              <b>₹${sellingPrice}</b> ${mrp > sellingPrice && html`<s>₹${mrp}</s>`}
            </div>`,
          )}
      </div>`,
    ]),
  );
}

pages.get('/web/shop/:code', (c) => shopPage(c, c.req.param('code').toLowerCase()));

pages.get('/web/app-store', (c) =>
  c.html(
    textPage('Kirovo Partner', 'This is where the phone’s store would offer the newest version of the app.'),
  ),
);
pages.get('/web/consumer-app', (c) => c.html(textPage('Kirovo', 'This is where customers get their app.')));

/** Links in messages to customers lead into their app. */
pages.get('/web/homedelivery/*', (c) => {
  const code = c.req.query('key_store_id');
  if (code) return c.redirect(`/web/shop/${encodeURIComponent(code)}`);
  return c.html(textPage('Kirovo', 'This opens in the customer’s app.'));
});

/** The short links in shared texts tell what brought a customer, and lead on. */
pages.get('/web/ALsT/shops', (c) =>
  c.redirect(`/web/shop/${encodeURIComponent(c.req.query('store_id') ?? '')}`),
);
pages.get('/web/Dg5ou/:campaign', (c) => c.redirect('/web/consumer-app'));

/** The address under which search engines know a shop ends in its name and code. */
pages.get('/web/:country/:city/:locality/:category/:shop', (c) =>
  shopPage(c, c.req.param('shop').replace(/^.*-/, '')),
);

pages.get('/web/*', () => {
  throw new Refusal(404, 'There is no such page');
});

const GATEWAY = '/outside/payment-gateway';

/** An order at the payment gateway, in whichever world. */
function paymentOf(c: Context<Demo>, id = '') {
  const payment = c
    .get('worlds')
    .all()
    .map(({ payments }) => payments.get(id))
    .find(Boolean);
  if (!payment) throw new Refusal(404, 'There is no such payment');
  return payment;
}

pages.get(`${GATEWAY}/checkout`, (c) => {
  const { amount } = paymentOf(c, c.req.query('order_id'));
  return c.html(
    page(`Pay ₹${(amount / 100).toLocaleString('en-IN')}`, [
      html`<div class="card">
        <p>Here the payment gateway would ask for a card or a UPI id. No money moves.</p>
        <form method="post">
          <button name="outcome" value="paid">Pay</button>
          <button name="outcome" value="cancelled" class="quiet">Cancel</button>
        </form>
      </div>`,
    ]),
  );
});

pages.post(`${GATEWAY}/checkout`, async (c) => {
  const orderId = c.req.query('order_id') ?? '';
  const payment = paymentOf(c, orderId);
  const { outcome } = await c.req.parseBody();
  if (outcome === 'paid') payment.paymentId ??= `pay_${orderId.replace(/^order_/, '')}`;
  const result = new URLSearchParams({ order_id: orderId, payment_id: payment.paymentId ?? '' });
  return c.redirect(`${GATEWAY}/done?${result}`, 303);
});

/** Tells whoever opened the checkout how it ended: a browser by a message, a phone by this page's address. */
pages.get(`${GATEWAY}/done`, (c) => {
  const { order_id, payment_id } = c.req.query();
  const result = { razorpay_order_id: order_id, razorpay_payment_id: payment_id };
  const text = payment_id ? 'Thank you, your payment has arrived.' : 'The payment was cancelled.';
  const message = JSON.stringify(result).replaceAll('<', '\\u003c');
  return c.html(
    page(payment_id ? 'Paid' : 'Not paid', [
      html`<div class="card" role="status">${text}</div>`,
      html`<script>
        ${raw(`(window.opener ?? window.parent).postMessage(${message}, '*')`)}
      </script>`,
    ]),
  );
});
