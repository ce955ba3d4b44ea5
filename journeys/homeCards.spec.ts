/*
 * Runs the home page through two checks: banners that turn on a timer, driven by Playwright's fake
 * clock, and a SEND button that hands its template on in the address.
 */
import { expect, test } from '@playwright/test';
import { signIn } from './retailer';

const BANNER_MS = 5000;

test('the banners of the home turn by themselves, and the last leads back to the first', async ({ page }) => {
  // The fake clock has to be there before the page loads, so that the banner timer is created on
  // it and `runFor` can fire it.
  await page.clock.install();
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  const banners = page.getByRole('button', { name: 'Banner' });
  await banners.first().scrollIntoViewIfNeeded();
  await expect(banners).toHaveCount(2);
  await expect(banners.last()).not.toBeInViewport();

  await page.clock.runFor(BANNER_MS);
  await expect(banners.last()).toBeInViewport({ ratio: 1 });
  await page.clock.runFor(BANNER_MS);
  await expect(banners.first()).toBeInViewport({ ratio: 1 });
});

test('a free SMS of the home is the one that customers are chosen for', async ({ page }) => {
  await signIn(page, { orders: [] });
  await page.goto('/my-shop');
  await expect(page.getByText('New & popular')).toBeVisible();
  await page.getByRole('button', { name: 'SEND' }).nth(1).click();
  await expect(page).toHaveURL(/selectedTemplateId=2/);
});
