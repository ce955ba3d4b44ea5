import { expect, type Page, test } from '@playwright/test';
import { signIn } from '../retailer';

// A browser has six connections to a server, for all tabs together.
const TABS = 7;

const isPush = (request: { url(): string }) => request.url().includes('/outside/push?');

/** Resolves when the page is connected for push messages. */
const listens = (page: Page) => page.waitForResponse((response) => isPush(response.request()));

test('the app opens in many tabs, and when the last one is closed another one waits for messages', async ({
  page,
  context,
}) => {
  await signIn(page, { orders: [] });
  await page.goto('/orders');
  let last = page;
  for (let tab = 2; tab <= TABS; tab += 1) {
    last = await context.newPage();
    const connected = listens(last);
    await last.goto('/orders');
    await connected;
  }
  const another = context.waitForEvent('request', isPush);
  await last.close();
  await another;
});

test('a tab that loads behind another one leaves the messages to it', async ({ page, context }) => {
  await signIn(page, {});
  const connected = listens(page);
  await page.goto('/orders');
  await connected;
  const behind = await context.newPage();
  // For the tests' browser, every tab is in front.
  await behind.addInitScript(() => Object.defineProperty(document, 'hidden', { value: true }));
  await behind.goto('/orders');
  await expect(behind.getByRole('tab', { name: /Orders/ })).toBeVisible();
  // It connects only now, and not before.
  const connects = context.waitForEvent('request', isPush);
  await page.close();
  await connects;
});

test('a page that the browser keeps for its back button has no connection until it is back', async ({
  page,
}) => {
  await signIn(page, { orders: [] });
  const connected = listens(page);
  await page.goto('/orders');
  await connected;
  // The tests' browser keeps no pages, so the page is only told what it would be.
  const tell = (event: string) => page.evaluate((name) => void dispatchEvent(new Event(name)), event);
  const ended = page.waitForEvent('requestfailed', isPush);
  await tell('pagehide');
  await ended;
  const again = listens(page);
  await tell('pageshow');
  await again;
});
