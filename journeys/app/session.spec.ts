import { button } from '../controls';
import { openLink } from '../links';
import { expect, type Page, type Request, test } from '../play';
import { signIn } from '../retailer';

const TOKEN_REFRESH_MS = 600_000;
const COUNT_MS = 30_000;
const HOUR_MS = 3_600_000;
/** After it a refused connection for push messages is tried again. */
const CONNECT_AGAIN_MS = 15_000;

const orders = (page: Page) => page.getByRole('tab', { name: /Orders/ });
const phoneNumber = (page: Page) => page.getByLabel('Enter mobile number');

test('after a restart the shop is there at once, and only the new tokens are used', async ({ page }) => {
  const { requests } = await signIn(page, {});
  await page.goto('/');
  await expect(orders(page)).toBeVisible();
  const stored = await page.evaluate(() => JSON.parse(localStorage.access_token));
  // Leave the app, so that the home's requests end before counting.
  await page.goto('about:blank');
  const before = (await requests()).length;

  await page.goto('/');
  await expect(orders(page)).toContainText(/\d/);
  const renewed = await page.evaluate(() => JSON.parse(localStorage.access_token));
  const sent = (await requests()).slice(before);
  const refreshes = sent.filter(({ path }) => path.includes('refresh-token'));
  expect(refreshes.map(({ body }) => body?.access_token)).toEqual([stored]);
  const used = sent.map(({ headers }) => headers['x-access-token']).filter(Boolean);
  expect(new Set(used)).toEqual(new Set([renewed]));
});

test('whoever starts without a connection finds the same shop once it is back', async ({ page }) => {
  const shops = [{ orderCounts: { newOrders: 1 } }, { orderCounts: { newOrders: 3, inProgress: 4 } }];
  await signIn(page, { sample: 'two shops', shops }, 1);
  // Only the app's requests fail: on a phone, the app's code is installed.
  await page.route('**', (route) =>
    route.request().resourceType() === 'fetch' ? route.abort('internetdisconnected') : route.continue(),
  );
  await page.goto('/');
  await expect(page.getByText('Connection Error!')).toBeVisible();
  await page.unrouteAll();
  await button(page, 'RETRY').click();
  await expect(orders(page)).toContainText('07');
});

test('a form keeps what was typed while the connection is away and the tokens grow old', async ({
  page,
  context,
}) => {
  await page.clock.install();
  await signIn(page, { sample: 'new' });
  await page.goto('/');
  const name = page.getByLabel('Enter the full name of your shop');
  await name.fill('Asha Stores');

  const isRefresh = (request: Request) => request.url().includes('refresh-token');
  await context.setOffline(true);
  const failed = page.waitForEvent('requestfailed', isRefresh);
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await failed;
  await expect(name).toHaveValue('Asha Stores');

  await context.setOffline(false);
  const renewed = page.waitForEvent('requestfinished', isRefresh);
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await renewed;
  await expect(name).toHaveValue('Asha Stores');
});

test('the orders tab counts what is open, and nothing is asked any more after the sign-out', async ({
  page,
}) => {
  await page.clock.install();
  const { change } = await signIn(page, { orderCounts: { newOrders: 3, inProgress: 4 } });
  await page.goto('/');
  await expect(orders(page)).toContainText('07');
  await change({ orderCounts: { newOrders: 60, inProgress: 40 } });
  await page.clock.fastForward(COUNT_MS);
  await expect(orders(page)).toContainText('99+');

  await change({ endSessions: true });
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await expect(phoneNumber(page)).toBeVisible();
  // Count only fetches: pictures of the sign-in page may still load, and outside services learn of the sign-out.
  const asked: string[] = [];
  page.on('request', (request) => request.resourceType() === 'fetch' && asked.push(request.url()));
  await page.clock.runFor(2 * TOKEN_REFRESH_MS);
  expect(asked.filter((url) => !url.includes('/outside/'))).toEqual([]);
});

test('a window follows the shop and the retailer of another one, and is left alone by its new tokens', async ({
  page,
  context,
}) => {
  const shops = [{ profile: { displayName: 'Asha Stores' } }, { profile: { displayName: 'Asha Sweets' } }];
  const { requests } = await signIn(page, { sample: 'two shops', shops });
  await page.goto('/account');
  await expect(page.getByRole('heading', { name: 'Asha Stores' })).toBeVisible();

  const other = await context.newPage();
  await other.goto('/select-shop');
  await expect.poll(() => requests('refresh-token')).toHaveLength(2);
  await expect(other.getByRole('radio', { name: /Asha Stores/ })).toBeChecked();
  await expect(page).toHaveURL(/account/);

  await other.getByRole('radio', { name: /Asha Sweets/ }).click();
  await button(other, 'Switch Shop').click();
  await expect(page).not.toHaveURL(/account/);
  await button(page, 'Account').click();
  await expect(page.getByRole('heading', { name: 'Asha Sweets' })).toBeVisible();
  await button(page, 'Logout').click();
  await expect(phoneNumber(other)).toBeVisible();
});

const updateNews = (page: Page) => page.getByText(/^Hurray! We have updated our app/);

async function offerUpdate(page: Page, updateType: string, wish: object = {}) {
  const { world } = await signIn(page, { ...wish, appVersion: { latestVersion: 99, updateType } });
  // The request for the newest app version doesn't identify the retailer, so name the world in a header.
  await page.setExtraHTTPHeaders({ 'x-demo-world': world });
  await page.goto('/');
}

test('a mandatory update can be had and not be passed by, on a delisted shop too', async ({ page }) => {
  await offerUpdate(page, 'MANDATORY', { sample: 'delisted' });
  const storePage = page.waitForEvent('popup');
  await button(page, 'UPDATE APP').click();
  await expect(await storePage).toHaveURL(/app-store/);
  await page.keyboard.press('Escape');
  await expect(updateNews(page)).toBeVisible();
  await expect(button(page, 'LATER')).toHaveCount(0);
});

test('an optional update that was put off is offered again two hours later', async ({ page }) => {
  await page.clock.install();
  await offerUpdate(page, 'NONMANDATORY');
  await button(page, 'LATER').click();
  await expect(updateNews(page)).toBeHidden();

  await page.clock.fastForward(1.9 * HOUR_MS);
  const answer = page.waitForResponse(/appversion/);
  await page.reload();
  await answer;
  await expect(orders(page)).toBeVisible();
  await expect(updateNews(page)).toBeHidden();

  await page.clock.fastForward(0.2 * HOUR_MS);
  await page.reload();
  await expect(updateNews(page)).toBeVisible();
});

test('links lead a retailer to their screens', async ({ page }) => {
  const order = { customer: { name: 'Asha Rao' }, retailer_products: [{ name: 'Toor Dal' }] };
  const { shops } = await signIn(page, { orders: [order] });
  const orderId = shops[0]?.orders[0]?.orderId;
  const productOfOrder = page.getByRole('group', { name: 'Toor Dal' });
  const screens = {
    '/orders': button(page, /Asha Rao.*View Details/s),
    [`/orders/${orderId}`]: productOfOrder,
    [`/home/show/online-delivery?deep-url=orders/${orderId}`]: productOfOrder,
    '/change-language': page.getByRole('heading', { name: 'Change Language' }),
    '/nowhere/at/all': page.getByRole('tab', { name: 'Promote', selected: true }),
  };
  for (const [path, screen] of Object.entries(screens)) {
    await page.goto(path);
    await expect(screen, path).toBeVisible();
  }
});

test('a link opens the sheet for sharing the shop while the home is open, whichever tab it shows', async ({
  page,
}) => {
  await signIn(page, { orderCounts: { tatBreached: 0 } });
  await page.goto('/');
  for (const tab of ['Promote', 'Orders']) {
    await page.getByRole('tab', { name: tab }).click();
    await openLink(page, '/my-shop?shareShopLink=true');
    await expect(button(page, 'Copy Link')).toBeVisible();
    await button(page, 'Close').click();
    await expect(button(page, 'Copy Link')).toBeHidden();
  }
});

test('back from a page that a link has opened leads on to the home', async ({ page }) => {
  await signIn(page, {});
  await page.goto('/referral');
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Promote', selected: true })).toBeVisible();
});

test('signed out, links lead to the sign-in page', async ({ page }) => {
  for (const path of ['/login', '/orders/42', '/nowhere']) {
    await page.goto(path);
    await expect(phoneNumber(page), path).toBeVisible();
  }
});

test('a push message shows once, in front and in the background, and opens its page', async ({
  page,
  context,
}) => {
  await page.clock.install();
  await page.addInitScript(() => {
    const shown: string[] = [];
    // A headless browser always denies notifications, so replace its `Notification`.
    const Shown = class {
      static permission = 'granted';
      words: string;
      constructor(title: string, options?: NotificationOptions) {
        this.words = `${title}: ${options?.body}`;
        shown.push(this.words);
        Object.assign(window, { latest: this });
      }
      close() {
        shown.splice(shown.indexOf(this.words), 1);
      }
    };
    Object.assign(window, { shown, Notification: Shown });
  });
  const { act } = await signIn(page, {});
  const link = 'dravik-partner://orders';
  const send = (heading: string) => act('/push', { data: { heading, text: '₹250', link } });
  const shown = () => page.evaluate(() => (window as unknown as { shown: string[] }).shown);
  const connection = /\/outside\/push/;
  await page.route(connection, (route) => route.fulfill({ status: 503 }), { times: 1 });
  const refused = page.waitForResponse(connection);
  await page.goto('/');
  await refused;
  await expect.poll(() => page.evaluate(() => localStorage.fcmtoken)).toBeTruthy();
  const listening = page.waitForResponse(connection);
  await page.clock.fastForward(CONNECT_AGAIN_MS);
  await listening;

  await send('New order');
  await expect.poll(shown).toEqual(['New order: ₹250']);
  // Refreshing the tokens loads the shop's data again.
  await expect(button(page, /^SHARE/).first()).toBeVisible();
  const begunAnew = page.waitForResponse(/brand-cart/);
  await page.clock.fastForward(TOKEN_REFRESH_MS);
  await begunAnew;
  await (await context.newPage()).bringToFront();
  await send('Settlement paid');
  await expect.poll(shown).toEqual(['New order: ₹250', 'Settlement paid: ₹250']);
  await page.evaluate(() =>
    (window as unknown as { latest: Notification }).latest.onclick?.(new Event('click')),
  );
  await expect(page).toHaveURL(/\/orders$/);
  // Only the pressed one is gone. If the app had loaded again, this page would know of none.
  expect(await shown()).toEqual(['New order: ₹250']);
});

test('a shop that is refused for good is forgotten, and another one can be chosen', async ({ page }) => {
  const { fault, shops } = await signIn(page, { sample: 'two shops' });
  await page.goto('/');
  await expect(orders(page)).toBeVisible();
  await page.goto('about:blank');
  await fault({ path: `/homedelivery/v1/store/${shops[0]?.code}*`, status: 403 });
  await page.goto('/');
  await button(page, new RegExp(String(shops[0]?.displayName))).click();
  await expect(page.getByText('This shop can no longer be opened')).toBeVisible();
  expect(await page.evaluate(() => JSON.parse(localStorage.code))).toBeNull();
  await button(page, /Sweets/).click();
  await expect(orders(page)).toBeVisible();
});

for (const [whoever, stores] of [
  ['whose only shop is gone', null],
  ['without a shop', '[]'],
]) {
  test(`a retailer ${whoever} is told so, and can sign out`, async ({ page }) => {
    const { fault } = await signIn(page, {});
    if (stores) await page.addInitScript((list) => localStorage.setItem('stores', list), stores);
    await fault({ path: '/homedelivery/v1/store/*', status: 404 });
    await page.goto('/');
    await expect(page.getByText('There is no shop that can be opened')).toBeVisible();
    await button(page, 'Logout').click();
    await expect(phoneNumber(page)).toBeVisible();
  });
}

test('a coach mark waits until the update dialog has gone', async ({ page }) => {
  const appVersion = { latestVersion: 99, updateType: 'NONMANDATORY' };
  const { shops, world } = await signIn(page, { orders: [{ customer: { name: 'Asha Rao' } }], appVersion });
  await page.setExtraHTTPHeaders({ 'x-demo-world': world });
  await page.addInitScript(() =>
    localStorage.setItem('coachMarks', '{"PendingOrder":{"count":0,"lastCheck":null}}'),
  );
  await page.goto(`/orders/${shops[0]?.orders[0]?.orderId}`);
  await page.getByText('Asha Rao').first().waitFor({ state: 'attached' });
  await expect(button(page, /Later/i)).toBeVisible();
  const coachMark = page.getByText('Confirm this Order!');
  await expect(coachMark).toHaveCount(0);
  await button(page, /Later/i).click();
  await expect(coachMark).toBeVisible();
});
