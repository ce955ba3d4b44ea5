import { type Context, Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { Demo } from '../http/context';
import { Refusal } from '../http/refusals';
import { unitLabel } from '../samples/products';
import type { Texts } from '../samples/remoteSettings';
import { tabOf } from '../services/orders/orderRules';
import { type AadhaarOutcome, isRecord, logEvent, type Shop, type ShopOrder } from '../worlds/world';

/** The pages of the marketplace and of outside services that the app opens. */
export const pages = new Hono<Demo>();

/** Whoever opens a page reads its refusals as a page. */
pages.onError((error, c) => {
  if (!(error instanceof Refusal)) throw error;
  return c.html(page(error.message, []), error.status as 400);
});

type Html = ReturnType<typeof html>;

const STYLE = `
  :root { font: 16px/1.55 system-ui, sans-serif; color: #22313f; background: #f3f5f9 }
  body { margin: 0 } main { max-width: 640px; margin: 0 auto; padding: 16px }
  header { background: #2b2ba0; color: #fff; padding: 14px 16px; font-weight: 700 }
  h1 { font-size: 22px; margin: 8px 0 } p { margin: 8px 0 }
  .card { background: #fff; border-radius: 16px; padding: 16px; margin: 12px 0; box-shadow: 0 1px 3px #0002 }
  button, .button { display: block; box-sizing: border-box; width: 100%; min-height: 48px; margin: 10px 0; border: 0; border-radius: 10px; font: 700 16px system-ui; background: #00a650; color: #fff; cursor: pointer }
  button.quiet { font-size: 16px; background: #fff; color: #2b2ba0; border: 1px solid #2b2ba0 }
  button:focus-visible, a:focus-visible { outline: 3px solid #f9c12e }
  .quiet { color: #5b6a79; font-size: 14px }
  .shop { display: flex; gap: 16px; align-items: center } .shop img { width: 88px; border-radius: 12px } .shop p { margin: 4px 0 }
  .goods { display: grid; grid-template-columns: repeat(auto-fill, minmax(140px, 1fr)); gap: 12px } .goods .card { margin: 0 } .goods p { margin: 0 } .goods img { width: 100% }
  .steps { padding-left: 20px } .steps li { color: #7b8a99 } .steps .done { color: #00803e; font-weight: 700 }
  .said { background: #eeeefc; border-radius: 14px; padding: 10px 14px; width: fit-content } .mine { margin-left: auto; background: #dff5e6 }
  input, textarea { font: inherit; width: 100%; box-sizing: border-box; padding: 12px; border: 1px solid #b9c4cf; border-radius: 10px }
  s { color: #7b8a99 }
`;

const page = (title: string, content: Html | Html[]) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        ${raw(STYLE)}
      </style>
    </head>
    <body>
      <header>Kirovo</header>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>
    </body>
  </html>`;

/** Every shop of every world: these pages are open to customers, who know no worlds. */
const allShops = (c: Context<Demo>) =>
  c
    .get('worlds')
    .all()
    .flatMap(({ shops }) => shops);

function verificationOf(c: Context<Demo>): NonNullable<Shop['aadhaar']> {
  const asked = allShops(c).find(({ aadhaar }) => aadhaar?.requestId === c.req.param('requestId'))?.aadhaar;
  if (!asked) throw new Refusal(404, 'This verification is over');
  return asked;
}

const OUTCOMES: [AadhaarOutcome, string, string][] = [
  ['verified', 'Verify with my Aadhaar number', ''],
  ['differs', 'Verify, but under another name', 'quiet'],
  ['failed', 'Let the verification fail', 'quiet'],
];

pages.get('/web/kyc/:requestId', (c) => {
  const { outcome } = verificationOf(c);
  return c.html(
    page('Aadhaar verification', [
      html`<div class="card">
        ${
          outcome
            ? html`<p role="status"><b>Done.</b> Close this page to go on.</p>`
            : html`<p>Here the identity service would ask for your Aadhaar number and a code.</p>`
        }
        <form method="post">
          ${OUTCOMES.map(
            ([value, label, look]) =>
              html`<button name="outcome" value="${value}" class="${look}">${label}</button>`,
          )}
        </form>
      </div>`,
    ]),
  );
});

pages.post('/web/kyc/:requestId', async (c) => {
  const { outcome } = await c.req.parseBody();
  verificationOf(c).outcome = OUTCOMES.find(([value]) => value === outcome)?.[0] ?? 'failed';
  return c.redirect(c.req.path, 303);
});

function stepsOf(order: ShopOrder): [string, boolean][] {
  const { status, deliveryDetails } = order;
  const isUnderWay = ['OUT FOR DELIVERY', 'DELIVERED'].includes(status);
  return [
    ['A rider is found', deliveryDetails?.deliveryPartnerDetails?.status === 'SUCCESS'],
    ['Picked up at the shop', isUnderWay],
    ['Delivered', status === 'DELIVERED'],
  ];
}

pages.get('/web/track/:orderId', (c) => {
  const order = allShops(c)
    .flatMap(({ orders }) => orders)
    .find(({ orderId }) => String(orderId) === c.req.param('orderId'));
  if (!order) throw new Refusal(404, 'There is no such order');
  const rider = order.deliveryDetails?.deliveryPartnerDetails?.response;
  return c.html(
    page(`Order #${order.orderId}`, [
      html`<div class="card">
        <p><b>${rider?.riderName ?? 'No rider yet'}</b> ${rider?.riderPhoneNumber}</p>
        <ol class="steps">
          ${stepsOf(order).map(([label, isDone]) => html`<li class="${isDone ? 'done' : ''}">${label}</li>`)}
        </ol>
      </div>`,
    ]),
  );
});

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

const TEXTS: Record<string, [title: string, ...paragraphs: string[]]> = {
  '/web/privacy-policy': [
    'Privacy Policy',
    'We keep what we need to run your online shop: your name, your phone number, your papers and your orders.',
    'Your customers see the name, the address and the pictures of your shop. Nobody sees your papers but the people who check them.',
    'You can have your account deleted at any time in the app, under Account Privacy.',
  ],
  '/terms-and-conditions': [
    'Terms & Conditions',
    'You sell in your own name. Prices may never be above the MRP.',
    'Accept orders that you can deliver, and deliver what you have accepted.',
    'We pay what your customers paid online into your bank account, less our fees.',
  ],
  '/terms-and-conditions-3-p-l': [
    'Third Party Logistics',
    'A delivery partner picks the order up at your shop and brings it to the customer.',
    'Have the order packed when the rider comes. The charge is taken off your earning.',
  ],
  '/partner/en': [
    'About Kirovo',
    'Kirovo brings the shops of the neighbourhood online, so that customers order from the shop they know.',
  ],
  '/web/app-store': [
    'Kirovo Partner',
    'This is where the phone’s store would offer the newest version of the app.',
  ],
  '/web/consumer-app': ['Kirovo', 'This is where customers get their app.'],
};

for (const [path, [title, ...paragraphs]] of Object.entries(TEXTS)) {
  const content = paragraphs.map((text) => html`<p>${text}</p>`);
  pages.get(path, (c) => c.html(page(title, html`<div class="card">${content}</div>`)));
}

/** Stands for the player of the online-video service: the still picture, breathing. */
pages.get('/web/video/:video', (c) => {
  const video = c.req.param('video');
  return c.html(html`<!doctype html>
    <meta name="viewport" content="width=device-width" />
    <title>${video}</title>
    <style>
      body { margin: 0; background: #000; display: grid; place-items: center; height: 100vh; overflow: hidden }
      img { width: min(80vw, 80vh); animation: play 4s ease-in-out infinite alternate } @keyframes play { to { scale: 1.2 } }
    </style>
    <img src="/files/vi/${encodeURIComponent(video)}/hqdefault.jpg" alt="${video}" />`);
});

/** Links in messages to customers lead into their app. */
pages.get('/web/homedelivery/*', (c) => {
  const code = c.req.query('key_store_id');
  if (code) return c.redirect(`/web/shop/${encodeURIComponent(code)}`);
  return c.html(page('Kirovo', html`<div class="card"><p>This opens in the customer’s app.</p></div>`));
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

const QUESTIONS = [
  [
    'Your shop',
    'How do I get more orders?',
    'Share your shop link with your customers, and keep your prices up to date.',
  ],
  [
    'Payments',
    'When is my money paid?',
    'What customers paid online reaches your bank account within 24 hours after the delivery.',
  ],
  [
    'Orders',
    'A customer wants to return something',
    'Write to us with the order number. We talk to the customer.',
  ],
];

pages.get('/outside/support-chat/faqs', (c) => {
  const { title = 'you', categories, contactUs = '' } = c.req.query();
  const chat = `conversations?${new URLSearchParams(c.req.query())}`;
  const cards = QUESTIONS.map(
    ([category, question, answer]) => html`<div class="card">
      <b>${category}</b>
      <details>
        <summary>${question}</summary>
        <p>${answer}</p>
        ${contactUs.includes('notHelpful') && html`<a href="${chat}">Not helpful? Write to us</a>`}
      </details>
    </div>`,
  );
  return c.html(
    page(
      `Help for ${title}`,
      html`<div class="${categories === 'grid' ? 'goods' : ''}">${cards}</div>
        ${contactUs.includes('screens') && html`<a href="${chat}"><button tabindex="-1">Contact us</button></a>`}`,
    ),
  );
});

const CHAT = '/outside/support-chat/conversations';

/** What the shop has written to the support team so far. */
function writtenBy(c: Context<Demo>): string[] {
  const world = c.get('worlds').ofShop(c.req.query('user') ?? '') ?? c.get('world');
  return world.events.flatMap(({ service, body }) =>
    service === 'chat' && isRecord(body) ? [String(body.text)] : [],
  );
}

pages.get(CHAT, (c) =>
  c.html(
    page('Support', [
      html`<div class="card">
        <p class="said">Namaste! This is Sneha from Kirovo. How can I help?</p>
        ${writtenBy(c).map(
          (text) => html`<p class="said mine">${text}</p>
            <p class="said">Thank you. We answer within an hour.</p>`,
        )}
      </div>`,
      html`<form method="post">
        <textarea name="text" rows="3" required aria-label="Your message" placeholder="Your message"></textarea>
        <button>Send</button>
      </form>`,
    ]),
  ),
);

pages.post(CHAT, async (c) => {
  const { text } = await c.req.parseBody();
  const world = c.get('worlds').ofShop(c.req.query('user') ?? '') ?? c.get('world');
  logEvent(world, 'chat', { user: c.req.query('user'), text });
  return c.redirect(`${CHAT}?${new URLSearchParams(c.req.query())}`, 303);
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
