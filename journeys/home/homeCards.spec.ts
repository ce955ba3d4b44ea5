/*
 * Checks the cards of the home: the turning banners, the free SMS, the reminder of missing bank
 * details, the call to create an offer, and what the page does while idle. Tests that depend on
 * time install the page's clock before the first goto and then move it by hand, so five seconds or
 * an hour cost no waiting. The idle test plants probes in the page, for canvas use, running
 * animations and changed styles, because such work can't be seen from the outside.
 */
import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

const BANNER_MS = 5000;
const HOUR_MS = 3_600_000;

test('the banners of the home turn by themselves, and the last leads back to the first', async ({ page }) => {
  await page.clock.install();
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  const banners = button(page, 'Banner');
  await banners.first().scrollIntoViewIfNeeded();
  await expect(banners).toHaveCount(2);
  await expect(banners.last()).not.toBeInViewport();

  // With two banners, the first 5000 ms bring the second and the next 5000 ms lead round to the
  // first. A ratio of 1 waits until the banner has slid in completely.
  await page.clock.runFor(BANNER_MS);
  await expect(banners.last()).toBeInViewport({ ratio: 1 });
  await page.clock.runFor(BANNER_MS);
  await expect(banners.first()).toBeInViewport({ ratio: 1 });
});

test('a free SMS of the home is the one that customers are chosen for', async ({ page }) => {
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  await expect(page.getByText('New & popular')).toBeVisible();
  // nth counts from zero, so this is the second SEND, and its template has to arrive in the
  // address.
  await button(page, 'SEND').nth(1).click();
  await expect(page).toHaveURL(/selectedTemplateId=2/);
});

test('a banner opens its link wherever it is pressed, also on its dots', async ({ page }) => {
  await page.clock.install();
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  const banner = button(page, 'Banner').first();
  // The point is measured from the upper left corner of the banner, and aims at the dots instead
  // of the middle.
  await banner.click({ position: { x: 172, y: 105 } });
  await expect(button(page, 'Copy Link')).toBeVisible();
});

test('a bank reminder that was put away stays away for a while', async ({ page }) => {
  await page.clock.install();
  await signIn(page, { orders: [], profile: { account: null } });
  await page.goto('/my-shop');
  const reminder = page.getByRole('heading', { name: 'Bank Details Missing!' });
  await expect(reminder).toBeVisible();
  await button(page, 'Close').click();
  await expect(reminder).toBeHidden();

  await page.reload();
  // Other content of the home is awaited first. On a page that is still empty, the check for a
  // hidden reminder would pass at once.
  await expect(page.getByText('New & popular')).toBeVisible();
  await expect(reminder).toBeHidden();

  // The reminder returns after an hour and a reload, which shows that putting it away is
  // remembered with an end.
  await page.clock.fastForward(HOUR_MS);
  await page.reload();
  await button(page, 'Add Bank Details').click();
  await expect(page).toHaveURL(/bank/i);
});

test('the call to create an offer is gone when the retailer returns with one', async ({ page }) => {
  const offers = '**/retailershopfundedoffers/?*';
  // An empty list makes the home show its call to create an offer. The route is lifted before
  // going back, so the home must ask again to learn of the offers.
  await page.route(offers, (route) => route.fulfill({ json: { count: 0, results: [] } }));
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  await button(page, 'Create Offer').click();
  await expect(page).toHaveURL(/offers\?addingOffer=true/);

  await page.unroute(offers);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Combo Offers' })).toBeVisible();
  await expect(page.getByText('No Offers Running')).toBeHidden();
});

test('an idle home draws no cards and moves only what is in sight, without script', async ({ page }) => {
  await page.addInitScript(() => {
    // Drawing on a canvas starts with getContext, so wrapping it reveals any drawing of cards. The
    // mark is set on the html element, where a locator can find it, and the real method still does
    // the work.
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...wish: ['2d']) {
      document.documentElement.setAttribute('data-captured', '');
      return getContext.apply(this, wish);
    } as typeof getContext;
  });
  await page.clock.install();
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  const offers = page.getByRole('heading', { name: 'Combo Offers' });
  await offers.waitFor();
  // Sorts the targets of the running animations. In a window 800 pixels high, a target from 850 to
  // 900 is out of sight, one from 780 to 830 is in sight, and one hidden by its styles is covered.
  const moving = () =>
    page.evaluate(() =>
      document.getAnimations().map(({ effect }) => {
        const moved = (effect as KeyframeEffect).target as Element;
        if (!moved.checkVisibility({ visibilityProperty: true })) return 'covered';
        const { top, bottom } = moved.getBoundingClientRect();
        return top < innerHeight && bottom > 0 ? 'in sight' : 'out of sight';
      }),
    );
  // The set has to hold this one word: at least one animation runs, and none runs out of sight or
  // covered.
  await expect.poll(async () => [...new Set(await moving())]).toEqual(['in sight']);

  // An animation in JavaScript would show up as changes of styles.
  const watch = await page.evaluateHandle(() => {
    const changes: MutationRecord[] = [];
    const styles = new MutationObserver((records) => changes.push(...records));
    // attributeFilter by itself turns on the watching of attributes, here inline styles anywhere
    // in the body.
    styles.observe(document.body, { subtree: true, attributeFilter: ['style'] });
    return changes;
  });
  await expect(async () => {
    // splice empties the very array that the observer fills, so each attempt counts its own second
    // of page time. Changes left over from the start of the page fail an early attempt, not the
    // test.
    await watch.evaluate((changes) => changes.splice(0));
    await page.clock.runFor(1000);
    expect(await watch.evaluate((changes) => changes.length)).toBe(0);
  }).toPass();
  const businessCards = page.getByRole('group', { name: 'Business Card' });
  // No canvas has been asked for so far. The mark may appear once the row is scrolled to the
  // business cards.
  await expect(page.locator('html[data-captured]')).toHaveCount(0);

  // The pointer has to be over the row of cards, or the sideways wheel wouldn't reach it.
  await page.getByRole('group', { name: 'Good Morning' }).hover();
  await expect(async () => {
    await page.mouse.wheel(400, 0);
    await expect(businessCards.first()).toBeInViewport({ timeout: 300 });
  }).toPass();
  await expect(page.locator('html[data-captured]')).toHaveCount(1);

  await button(page, 'Account').click();
  await expect(businessCards.first()).toBeHidden();
  // The home now lies hidden behind the account page, and its animations have to stop there.
  await expect.poll(moving).not.toContain('covered');
});

test('the banner of the brands speaks the language of the shop', async ({ page }) => {
  await signIn(page, { orders: [], profile: { language_selected: 'hi' } });
  await page.goto('/my-shop');
  // The word is part of the picture's address, where it stands percent-encoded, so it is encoded
  // before the search.
  await expect(page.locator(`img[src*="/cartons/"][src*="${encodeURIComponent('होलसेल')}"]`)).toBeVisible();
});
