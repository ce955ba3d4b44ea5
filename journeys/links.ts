import type { Page } from '@playwright/test';
import { button } from './controls';

/** A link that comes while the app runs: the page in front goes on with what it has begun. */
export const openLink = (page: Page, path: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

/** Makes the retailer's last shop the chosen one, from wherever the retailer is. */
export async function switchShop(page: Page) {
  await openLink(page, '/select-shop');
  await page.getByRole('radio').last().click();
  await button(page, 'Switch Shop').click();
  await page.getByRole('tab', { name: /Orders/ }).waitFor();
}
