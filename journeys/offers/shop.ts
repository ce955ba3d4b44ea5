import { expect, type Page } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';

export const OFFERS = '/homedelivery/v1/specialoffers/';
export const UPLOAD = '/auxiliaryservice/v1/imageupload/';

const products = [
  { name: 'Village Ghee', mrp: 99.9 },
  { name: 'Rock Candy', mrp: 20 },
  { name: 'Hill Honey', packs: [{ mrp: 150 }, { mrp: 280 }] },
];

export const discount = { name: 'Spend ₹500 & Get ₹50 OFF!', spendAmount: 500, discountAmount: 50 };
export const combo = { name: 'Ghee + Candy', products: ['Village Ghee', 'Rock Candy'], sellingPrice: 99.5 };

/** A small shop with these offers. What the browser shares is noted on the page: pictures, then text. */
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

/** Requests to these addresses wait until the function that is answered is called. */
export async function holdBack(page: Page, addresses: string) {
  let letGo = () => {};
  const mayGo = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(addresses, (route) => mayGo.then(() => route.continue()));
  return letGo;
}
