/*
 * Checks pages that show content in an iframe: the legal texts, the help videos, and a video that
 * is open when the session ends. The legal pages are opened without signIn, while the other tests
 * sign in before their first goto. Content of a frame is looked up through frameLocator, and the
 * app's own buttons on the page around it.
 */
import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

test('the legal pages open without a sign-in, and say so when they cannot be had', async ({ page }) => {
  const shown = (name: string) =>
    expect(page.frameLocator('iframe').getByRole('heading', { name })).toBeVisible();
  // Cutting off this one address lets the app itself load and offer RETRY. The route has to be
  // lifted before the press, or the second try would fail too.
  await page.route('**/web/privacy-policy', (route) => route.abort('internetdisconnected'));
  await page.goto('/privacy-policy');
  await expect(button(page, 'RETRY')).toBeVisible();
  await page.unrouteAll();
  await button(page, 'RETRY').click();
  await shown('Privacy Policy');

  await page.goto('/tnc');
  await shown('Terms & Conditions');
  await page.goto('/about%20us');
  await shown('About Kirovo');
  await button(page, 'Back').click();
  await expect(page.getByLabel('Enter mobile number')).toBeVisible();
});

for (const path of ['/my-shop', '/orders']) {
  test(`the help button of ${path} plays its video and returns`, async ({ page }) => {
    await signIn(page, { orderCounts: { tatBreached: 0 } });
    await page.goto(path);
    await button(page, 'HELP VIDEO').first().click();
    await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
    await expect(button(page, 'Need More Help?')).toBeVisible();
    await button(page, 'Back').click();
    await expect(page).toHaveURL(new RegExp(path));
    // A count of zero shows that the player was removed, not merely covered.
    await expect(page.locator('iframe')).toHaveCount(0);
  });
}

test('when the session has ended during a video, the sign-in opens', async ({ page }) => {
  const world = await signIn(page, {});
  await page.clock.install();
  await page.goto('/knowledge-center');
  await button(page, 'Accept your first order').click();
  await expect(button(page, 'Try it now')).toBeVisible();
  await world.change({ endSessions: true });
  // This reads as ten minutes and one second. The sessions are ended first, so whatever the page
  // does as time jumps meets an ended session.
  await page.clock.fastForward('10:01');
  await expect(page.getByLabel('Enter mobile number')).toBeVisible();
});
