import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';

const earnedCoins = (page: Page) => page.getByRole('status').filter({ hasText: '+5' });
/** Without overdue orders, about which the home would show a dialog. */
const quiet = { orderCounts: { tatBreached: 0 } };

test('a delisted shop that wants to see its coins is led to its re-activation, and comes back', async ({
  page,
}) => {
  await signIn(page, { sample: 'delisted' });
  await page.goto('/orders?orderStatus=new');
  await button(page, /^Get Coins/).click();
  const heading = page.getByRole('heading', { name: 'Activate Your Shop' });
  await expect(heading).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading).toBeHidden();
  await expect(page.getByRole('tab', { name: /New/ })).toBeVisible();
});

for (const { title, fail } of [
  {
    title: 'Something went wrong!',
    fail: (_: Page, world: World) =>
      world.fault({ path: '/order/store/*/pending', method: 'GET', times: 1, status: 500 }),
  },
  {
    title: 'Connection Error!',
    // Only the app's requests fail: on a phone, the app's code is installed.
    fail: (page: Page) =>
      page.route('**', (route) =>
        route.request().resourceType() === 'fetch' ? route.abort('internetdisconnected') : route.continue(),
      ),
  },
]) {
  test(`after "${title}" the orders come with one press and one request`, async ({ page }) => {
    const world = await signIn(page, {
      ...quiet,
      orders: [{ customer: { name: 'Asha Rao' } }],
    });
    await page.goto('/my-shop');
    await expect(button(page, /^SHARE/).first()).toBeVisible();
    await fail(page, world);
    await page.getByRole('tab', { name: /Orders/ }).click();
    await expect(page.getByText(title)).toBeVisible();

    await page.unrouteAll();
    const lists = async () => (await world.requests('/pending')).length;
    const before = await lists();
    await button(page, 'RETRY').click();
    await expect(button(page, /Asha Rao/)).toBeVisible();
    expect(await lists()).toBe(before + 1);
  });
}

test('a shared card earns coins, which show for four seconds wherever the retailer goes', async ({
  page,
}) => {
  await page.clock.install();
  const { requests } = await signIn(page, { ...quiet, coins: 40 });
  await page.goto('/my-shop');
  const share = button(page, 'Share on WhatsApp').first();
  await share.scrollIntoViewIfNeeded();
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 20_000));
  await share.click();
  await expect(earnedCoins(page)).toBeVisible();

  await page.getByRole('tab', { name: /Orders/ }).click();
  await page.clock.runFor(3900);
  await expect(page.getByLabel('Search order')).toBeVisible();
  await expect(earnedCoins(page)).toHaveCSS('opacity', '1');
  await page.clock.runFor(100);
  await expect(earnedCoins(page)).toBeHidden();
  await expect(button(page, 'Get Coins: 45')).toBeVisible();
  const claims = await requests('/wallet/redeem/');
  expect(claims.map(({ body }) => body)).toEqual([{ eventCode: 'card_share' }]);
});

test('a card is shared without coins when the wallet refuses them', async ({ page }) => {
  const { fault } = await signIn(page, { ...quiet, coins: 40 });
  await fault({ path: '/store/wallet/redeem/*', method: 'POST', times: 1, status: 500 });
  await page.goto('/my-shop');
  const refusal = page.waitForResponse('**/wallet/redeem/*');
  await button(page, /^SHARE/)
    .first()
    .click();
  expect((await refusal).status()).toBe(500);
  await button(page, 'Close').click();
  expect(await earnedCoins(page).count()).toBe(0);
  await expect(button(page, 'Get Coins: 40')).toBeVisible();
});

test('on a short phone a sheet stays within the window, and keeps the focus until it is closed', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 420 });
  await signIn(page, quiet);
  await page.goto('/my-shop');
  await button(page, /^SHARE/)
    .first()
    .click();
  const sheet = page.getByRole('dialog', { name: 'Share Options' });
  await expect(sheet.getByText('Preview')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Others')).toBeInViewport({ ratio: 1 });

  const focused = page.locator(':focus');
  for (let presses = 0; presses < 6; presses += 1) {
    await page.keyboard.press('Tab');
    await expect(sheet.locator(focused).or(sheet.and(focused))).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});

test('every control of the header takes a touch within 44 points', async ({ page }) => {
  await signIn(page, quiet);
  await page.goto('/share/weekend-offer');
  for (const name of ['Back', 'New Stories', /^Get Coins/, /^Account$/]) {
    const isReached = () =>
      button(page, name).evaluate((control) => {
        const { x, y, width, height } = control.getBoundingClientRect();
        const takes = (across: number, down: number) =>
          control.contains(document.elementFromPoint(x + width / 2 + across, y + height / 2 + down));
        return [takes(-21, 0), takes(21, 0), takes(0, -21), takes(0, 21)];
      });
    await expect.poll(isReached, String(name)).toEqual([true, true, true, true]);
  }
});

test('a verification call that could not be asked for is asked for again', async ({ page }) => {
  const { fault, requests } = await signIn(page, { isVerificationCallDue: true });
  await fault({
    path: '/homedelivery/v1/shopsignupcallverification/*',
    method: 'POST',
    times: 1,
    status: 500,
  });
  await page.goto('/orders?orderStatus=new');
  await button(page, 'Support').click();
  await button(page, 'Get Verification Call').click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();
  await button(page, 'RETRY').click();
  await expect(page.getByText('You will get a verification call shortly.')).toBeVisible();

  expect(await requests('/shopsignupcallverification/', 'POST')).toHaveLength(2);
  await button(page, 'Okay').click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('in a crowded header no word of the title breaks', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await signIn(page, { coins: 123_456 });
  await page.goto('/share-card');
  await expect(button(page, /123456/)).toBeVisible();
  const brokenWords = () =>
    page.getByRole('heading', { level: 1 }).evaluate(({ firstChild }) =>
      [...String(firstChild?.textContent).matchAll(/\S+/g)].flatMap(({ 0: word, index }) => {
        const letters = new Range();
        letters.setStart(firstChild as Node, index);
        letters.setEnd(firstChild as Node, index + word.length);
        return new Set([...letters.getClientRects()].map(({ top }) => top)).size > 1 ? [word] : [];
      }),
    );
  await expect.poll(brokenWords).toEqual([]);
});

test('a screen reader learns that the page is in Hindi', async ({ page }) => {
  await signIn(page, { orders: [] });
  await page.addInitScript(() => localStorage.setItem('language', '"hi"'));
  await page.goto('/orders');
  await expect(page.locator('html')).toHaveAttribute('lang', 'hi');
});
