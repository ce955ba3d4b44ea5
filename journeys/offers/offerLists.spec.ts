/*
 * Covers the lists of offers: sharing, switching off, deleting and reloading, with requests that
 * fail, hang or overtake one another. Most tests start from `openShop` with the offers they need
 * and act on their cards. They compare the page with the requests or events that the shop has
 * recorded. A card that is on offers SHARE, and one that is off offers DELETE, which the tests use
 * to read its state.
 */
import { button, holdBack } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import {
  card,
  combo,
  discount,
  errorToast,
  expectShared,
  OFFERS,
  openShop,
  openTab,
  throughBadDays,
  UPLOAD,
} from './shop';

const LIST = '/homedelivery/v1/retailershopfundedoffers/';
const VALUE_LIST = '/products/offers?offerType=freeGift';

test('an offer without a poster gets one when it is shared, and only once', async ({ page }) => {
  const shop = await openShop(page, '/products/offers', [combo]);
  await button(page, 'SHARE').click();
  await expect(page.getByRole('dialog').getByText('EXCLUSIVE COMBO OFFER')).toBeVisible();
  // The poster's address is saved with the offer some time after the sheet opens, hence the
  // polling. The reload below must not come before that.
  await expect
    .poll(shop.changed)
    .toMatchObject([{ offerShareImageUrl: expect.stringContaining('/uploads/') }]);

  await page.reload();
  await button(page, 'Share on WhatsApp').click();
  await expectShared(
    page,
    /^image\/png [\s\S]*\?key-store-is-on=true&utm_source=B2B_App&utm_medium=offerspage/,
  );
  // The second share used the stored poster, so the count of uploads stays at 1.
  expect(await shop.requests(UPLOAD)).toHaveLength(1);
});

test('on bad days a switch and a delete end in the truth', async ({ page }) => {
  await page.clock.install();
  const shop = await openShop(page, '/products/offers', [combo, discount]);
  const switchOff = (name: string, path: string) =>
    throughBadDays(page, shop, {
      method: 'PATCH',
      path,
      ask: (tap) => card(page, name).getByRole('switch').click(tap),
      isAsBefore: () => expect(button(card(page, name), 'SHARE')).toBeVisible(),
      async isDone() {
        // The events are compared as text, so `title` must directly follow `status` in them.
        await expect
          .poll(async () => JSON.stringify(await shop.events('engagement')))
          .toContain(`"status":"OFF","title":"${name}"`);
        await expect(button(card(page, name), 'DELETE')).toBeVisible();
      },
    });
  // A combo is switched through its product variant, a value offer through the address of the
  // offers. The fault has to be put on the right one.
  await switchOff(combo.name, '/search/retailerproductvariant/*');
  await openTab(page, 'My Value Offers');
  await switchOff(discount.name, OFFERS);

  // The switch before has to succeed first, because the card offers DELETE only once it is off.
  await button(page, 'DELETE').click();
  await throughBadDays(page, shop, {
    method: 'PATCH',
    path: OFFERS,
    ask: (tap) => button(page, 'DELETE OFFER').click(tap),
    isAsBefore: () => expect(button(page, 'GO BACK')).toBeEnabled(),
    isDone: () => expect(page.getByText('No active Value Offers')).toBeVisible(),
  });
});

test('a good delete is told as nothing else, though the switch before it is still under way', async ({
  page,
}) => {
  await openShop(page, VALUE_LIST, [discount]);
  const letSwitch = await holdBack(page, `**${OFFERS}*`);
  await card(page, discount.name).getByRole('switch').click();
  await button(page, 'DELETE').click();
  // The requests after the switch go through at once.
  await page.route(`**${OFFERS}*`, (route) => route.continue());
  // Playwright asks the newest matching route first. The delete therefore passes, while the switch
  // still sits in the older handler.
  await button(page, 'DELETE OFFER').click();
  await expect(page.getByText('No active Value Offers')).toBeVisible();
  // The switch now reaches the server after its offer is gone and gets a 404. The wait is set up
  // before the release so that this answer isn't missed.
  const refusal = page.waitForResponse((response) => response.status() === 404);
  letSwitch();
  await refusal;
  // Opening another tab gives the app time to react to the refusal before the absence of an error
  // is checked.
  await openTab(page, 'My Combo Offers');
  await expect(errorToast(page)).toBeHidden();
});

test('two offers that are shared in a row bring one sheet, for the later one', async ({ page }) => {
  const bigger = { ...discount, name: 'Spend ₹900 & Get ₹90 OFF!' };
  await openShop(page, VALUE_LIST, [discount, bigger]);
  const letUpload = await holdBack(page, `**${UPLOAD}`);
  await button(card(page, discount.name), 'SHARE').click();
  await button(card(page, bigger.name), 'SHARE').click();
  letUpload();
  await expect(page.getByRole('dialog').getByText(bigger.name)).toBeVisible();
  // If the first offer's sheet were queued behind this one, it would show after the close.
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a deleted offer leaves the list though the reload fails, and RETRY repeats that reload', async ({
  page,
}) => {
  // Twelve offers are more than the ten that one load brings. The full stop after the number keeps
  // "no. 1." from matching 10, 11 and 12.
  const offers = Array.from({ length: 12 }, (_, index) => ({ ...discount, name: `Offer no. ${index + 1}.` }));
  const shop = await openShop(page, VALUE_LIST, offers);
  await card(page, 'no. 1.').getByRole('switch').click();
  await button(page, 'DELETE').click();
  // Set after the switch, so that it hits the reload that follows the delete.
  await shop.fault({ path: LIST, status: 500, times: 1 });
  await button(page, 'DELETE OFFER').click();
  await expect(errorToast(page)).toBeVisible();
  await expect(card(page, 'no. 1.')).toBeHidden();

  await button(page, 'RETRY').click();
  // Scrolling brings the next load only near the end of the list, so it is repeated. The short
  // timeout lets the next turn of the wheel come soon.
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(card(page, 'no. 12.')).toBeVisible({ timeout: 500 });
  }).toPass();
  const offsets = (await shop.requests('SPECIAL_VALUE_OFFER')).map(
    ({ path }) => /offset=(\d+)/.exec(path)?.[1],
  );
  // Offset 0 is asked for three times: on opening, in the failed reload and by RETRY. Scrolling
  // then adds 10.
  expect(offsets).toEqual(['0', '0', '0', '10']);
});

test('the home no longer shares an offer that was switched off', async ({ page }) => {
  await openShop(page, '/', [discount, combo]);
  const section = page.getByRole('group', { name: 'Value Offers', exact: true });
  await button(section, 'SEE ALL').click();
  await card(page, discount.name).getByRole('switch').click();
  await button(page, 'Back').click();
  // Waits for the other section first. While the home is still loading, the value offers would be
  // hidden anyway.
  await expect(page.getByRole('group', { name: 'Combo Offers', exact: true })).toBeVisible();
  await expect(section).toBeHidden();
});

test('on a small phone RETRY is in sight and clear of the support button, also in high letters', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const { fault } = await signIn(page, { profile: { language_selected: 'kn' } });
  // The stored value is JSON, so the quotes belong to it. It is set before the page's own code
  // runs.
  await page.addInitScript(() => localStorage.setItem('language', '"kn"'));
  await fault({ path: LIST, status: 500 });
  await fault({ path: '/homedelivery/v1/coupon/', status: 500 });
  for (const list of ['bogo', 'coupon']) {
    await page.goto(`/products/offers?offerType=${list}`);
    const retry = button(page, 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ');
    await expect(retry).toBeInViewport({ ratio: 1 });
    const support = await button(page, 'ಸಪೋರ್ಟ್').boundingBox();
    // If RETRY had no box, `NaN` would make the comparison below false. A missing support button
    // gives 0 there, which fails as well, so neither can pass unnoticed.
    const { y = Number.NaN, height = 0 } = (await retry.boundingBox()) ?? {};
    expect(y + height).toBeLessThanOrEqual(support?.y ?? 0);
  }
});

test('a funded coupon goes to WhatsApp with its poster', async ({ page }) => {
  await openShop(page, '/products/offers');
  await openTab(page, 'My Kirovo Offers');
  await button(card(page, 'KIRANA100'), 'Share on WhatsApp').click();
  await expectShared(page, /^image\/png Apply KIRANA100 [\s\S]*utm_medium=offerspage&utm_campaign=KV_Offers/);
});
