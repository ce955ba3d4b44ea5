import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

// A browser has six connections to a server, for all tabs together.
const TABS = 7;

test('the app opens in many tabs, and each hears of a new order, also when others were left or closed', async ({
  page,
  context,
}) => {
  // A headless browser always denies notifications, so replace its `Notification`.
  await context.addInitScript(() => {
    const heard: string[] = [];
    const Heard = class {
      static permission = 'granted';
      constructor(title: string) {
        heard.push(title);
      }
    };
    Object.assign(window, { heard, Notification: Heard });
  });
  const heard = (tab: Page) => tab.evaluate(() => (window as unknown as { heard: string[] }).heard);
  const connects = () =>
    context.waitForEvent('response', (response) => /\/outside\/push\?/.test(response.url()));

  const { act } = await signIn(page, { orders: [] });
  const connected = connects();
  await page.goto('/orders');
  await connected;
  const others: Page[] = [];
  for (let tab = 2; tab <= TABS; tab += 1) {
    const other = await context.newPage();
    await other.goto('/orders');
    await expect(other.getByRole('tab', { name: /In-Progress/ })).toBeVisible();
    others.push(other);
  }
  await act('/push', { data: { heading: 'New order' } });
  for (const tab of [page, ...others]) await expect.poll(() => heard(tab)).toEqual(['New order']);

  // The browser may keep a left page for its back button. The tests' browser doesn't, so the page is only told.
  const leave = () => page.evaluate(() => void dispatchEvent(new Event('pagehide')));
  for (const [end, heading] of [
    [leave, 'Second order'],
    [() => others.shift()?.close(), 'Third order'],
  ] as const) {
    const connectedAgain = connects();
    await end();
    await connectedAgain;
    await act('/push', { data: { heading } });
    for (const tab of others) await expect.poll(async () => (await heard(tab)).at(-1)).toBe(heading);
  }
  expect(await heard(page)).toEqual(['New order']);
});
