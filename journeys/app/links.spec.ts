import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { LINKS } from './links';

for (const [route, { path, todaysPath = path, shows, wish = {}, tab }] of Object.entries(LINKS)) {
  test(`the link ${path} opens ${route}`, async ({ page }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    const world = wish && (await signIn(page, { orderCounts: { tatBreached: 0 }, ...wish }));
    const addressOf = (link: string) =>
      `/${link.replace(':order', String(world?.shops[0]?.orders[0]?.orderId))}`;
    await page.goto(addressOf(path));

    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
    await expect(
      page.getByRole('progressbar').and(page.locator(':not([aria-valuenow]):visible')),
    ).toHaveCount(0);
    await expect(page.getByTestId('crashed').or(button(page, 'RETRY'))).toHaveCount(0);
    if (tab) await expect(page.getByRole('tab', { name: tab, selected: true })).toBeVisible();
    else {
      await expect(page.getByRole('tab', { name: 'Promote' })).toHaveCount(0);
      // The address follows the current screen, so it shows whether the link was redirected.
      expect(new URL(page.url()).pathname).toBe(addressOf(todaysPath).split('?')[0]);
    }
    expect(errors).toEqual([]);
  });
}
