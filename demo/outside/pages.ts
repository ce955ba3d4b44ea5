import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Demo } from '../http/context';
import { Refusal } from '../http/refusals';
import type { Texts } from '../samples/texts';
import { unitLabel } from '../services/catalogue/products';
import { tabOf } from '../services/orders/orderRules';
import { allShops, page, pageRoutes, textPage } from './page';

/** Pages of the marketplace and of outside services that the app opens. */
export const pages = pageRoutes();

const SHOP_WELCOME: Texts = {
  en: 'Order online. We deliver to your door.',
  hi: 'ऑनलाइन ऑर्डर करें। हम घर तक पहुंचाएंगे।',
  mr: 'ऑनलाइन ऑर्डर करा. आम्ही घरपोच देऊ.',
  gu: 'ઓનલાઇન ઓર્ડર કરો. અમે ઘરે પહોંચાડીશું.',
  kn: 'ಆನ್‌ಲೈನ್‌ನಲ್ಲಿ ಆರ್ಡರ್ ಮಾಡಿ. ನಾವು ಮನೆಗೆ ತಲುಪಿಸುತ್ತೇವೆ.',
  te: 'ఆన్‌లైన్‌లో ఆర్డర్ చేయండి. మేము ఇంటికి తెచ్చిస్తాము.',
};

/** The shop's page as a customer sees it. */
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

/** Links to the customers' app, as shared in messages. */
pages.get('/web/homedelivery/*', (c) => {
  const code = c.req.query('key_store_id');
  if (code) return c.redirect(`/web/shop/${encodeURIComponent(code)}`);
  return c.html(textPage('Kirovo', 'This opens in the customer’s app.'));
});

/** Short links in shared texts. The real service counts the visit and redirects. */
pages.get('/web/ALsT/shops', (c) =>
  c.redirect(`/web/shop/${encodeURIComponent(c.req.query('store_id') ?? '')}`),
);
pages.get('/web/Dg5ou/:campaign', (c) => c.redirect('/web/consumer-app'));

/** The public address of a shop, which ends in its name and code. */
pages.get('/web/:country/:city/:locality/:category/:shop', (c) =>
  shopPage(c, c.req.param('shop').replace(/^.*-/, '')),
);

pages.get('/web/*', () => {
  throw new Refusal(404, 'There is no such page');
});
