import en from '../../src/core/texts/en.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

/** Collects what the page loads: scripts by name, recordings as "m4a". */
function watchLoads(page: Page) {
  const files: string[] = [];
  const scripts = new Set<string>();
  page.on('request', (request) => {
    const url = request.url();
    const [, name] = /([A-Za-z]+)[^/]*\.js$/.exec(url) ?? /\.(m4a)$/.exec(url) ?? [];
    if (name) files.push(name);
    if (url.endsWith('.js')) scripts.add(url);
  });
  const textOf = async (url: string) => (await page.request.get(url)).text();
  return { files, code: async () => (await Promise.all([...scripts].map(textOf))).join() };
}

/**
 * The screens whose code a script contains. The route table only refers to them; `MaybeScreen` belongs to the
 * navigation library.
 */
const screensIn = (code: string) =>
  [...code.matchAll(/\.(?!Maybe)([A-Z]\w+Screen)=function\(/g)].map(([, name]) => name);

test('the home brings the orders along; other screens, the scanner and the map wait for their use', async ({
  page,
}) => {
  const { files, code } = watchLoads(page);
  await signIn(page, { orderCounts: { tatBreached: 0 } });
  await page.goto('/');
  await expect(button(page, /^SHARE/).first()).toBeVisible();
  await expect.poll(() => files).toContain('OrderListScreen');
  await page.getByRole('tab', { name: 'Orders' }).click();
  await expect(button(page, /View Details/).first()).toBeVisible();
  expect(new Set(files)).toEqual(new Set(['expo', 'index', 'StoreHomeScreen', 'OrderListScreen']));
  const early = await code();
  expect(screensIn(early).sort()).toEqual([
    'AuthScreen',
    'OrderListScreen',
    'SplashScreen',
    'StoreHomeScreen',
  ]);
  expect(early).not.toMatch(/leaflet|jsQR|getUserMedia|\.m4a/);

  const heavy = () => files.filter((name) => ['jsQR', 'leaflet', 'm4a'].includes(name));
  await button(page, 'Account').click();
  await button(page, /Business Analytics/).click();
  await expect(button(page, en.PLAY_EXPLAINER).first()).toBeVisible();
  await page.goBack();
  await button(page, /Bank Details & UPI/).click();
  await button(page, 'Setup New UPI ID').click();
  await expect(button(page, 'Scan QR code')).toBeVisible();
  expect(heavy()).toEqual([]);
  await button(page, 'Scan QR code').click();
  await expect.poll(heavy).toEqual(['jsQR']);
  await page.goto('/business-details/false');
  await expect.poll(heavy).toEqual(['jsQR', 'leaflet']);
});
