import { expect, type Page } from '@playwright/test';
import { REQUEST_TIMEOUT_MS } from '../../src/core/api/http';
import { button } from '../controls';
import { signIn } from '../retailer';
import type { World } from '../world';

export const OFFERS = '/homedelivery/v1/specialoffers/';
export const UPLOAD = '/auxiliaryservice/v1/imageupload/';

const products = [
  { name: 'Village Ghee', mrp: 99.9 },
  { name: 'Rock Candy', mrp: 20 },
  { name: 'Hill Honey', packs: [{ mrp: 150 }, { mrp: 280 }] },
];

export const discount = { name: 'Spend ₹500 & Get ₹50 OFF!', spendAmount: 500, discountAmount: 50 };
export const combo = { name: 'Ghee + Candy', products: ['Village Ghee', 'Rock Candy'], sellingPrice: 99.5 };

/** Opens a small shop with these offers. `expectShared` checks what the page shares. */
export async function openShop(page: Page, address: string, offers: object[] = []) {
  await page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files = [] } = {}) => {
      document.documentElement.dataset.shared = `${files.map(({ type }) => type)} ${text}`;
    };
  });
  const world = await signIn(page, { orders: [], products, offers });
  await page.goto(address);
  const sent = async (method: string) => (await world.requests(OFFERS, method)).map(({ body }) => body ?? {});
  return { ...world, created: () => sent('POST'), changed: () => sent('PATCH') };
}

export const expectShared = (page: Page, content: RegExp) =>
  expect(page.locator('html')).toHaveAttribute('data-shared', content);

export const card = (page: Page, name: string | RegExp) => page.getByRole('group', { name });
export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name });
export const errorToast = (page: Page) => page.getByText('Error Occurred').first();

export async function search(page: Page, box: string, product: string) {
  await button(card(page, box), /CHOOSE PRODUCT|CHANGE/).click();
  const picker = page.getByRole('dialog');
  await picker.getByRole('textbox').fill(product);
  await button(picker.getByRole('group', { name: product }), 'ADD').click();
}

const TOAST_MS = 5000;
export const BAD_DAYS = [{ status: 400 }, { hang: true }, { breakOff: true }];

interface Change {
  method: string;
  path: string;
  /** How often the app sends the request before it gives up. */
  tries?: number;
  ask: (tap: { clickCount: number }) => Promise<void>;
  isAsBefore: () => Promise<void>;
  isDone: () => Promise<void>;
}

/**
 * Asks for the same change three times. First the server refuses it, then the request hangs after a double tap, and
 * last the server makes the change but its response gets lost. The page's clock has to be installed.
 */
export async function throughBadDays(page: Page, world: World, change: Change) {
  const { method, path, tries = 1, ask, isAsBefore, isDone } = change;
  const sent = () => world.requests(path.replace('*', ''), method);
  let count = (await sent()).length;

  for (const { status, hang, breakOff } of BAD_DAYS) {
    const times = breakOff ? 1 : tries;
    await world.fault({ method, path, times, status, hang, breakOff });
    await ask({ clickCount: hang ? 2 : 1 });
    for (let attempt = 1; hang && attempt <= times; attempt += 1) {
      await expect.poll(sent).toHaveLength(count + attempt);
      await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    }
    if (breakOff) {
      await isDone();
    } else {
      await expect(errorToast(page)).toBeVisible();
      await isAsBefore();
      await page.clock.fastForward(TOAST_MS);
    }
    expect(await errorToast(page).count()).toBe(0);
    count += times;
    expect(await sent()).toHaveLength(count);
  }
}
