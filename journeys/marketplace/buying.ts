/*
 * Holds the steps and locators that the marketplace tests share. The openers build on each other:
 * each signs in with the server data it wishes for, opens the brands and presses its way to a
 * screen, then hands back the `World`.
 */
import { expect, type Page } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';
import type { World } from '../world';

export const ATTA = 'Sharbati Wheat Atta';
/** The price of ten pieces of `ATTA`, in rupees. */
export const TOTAL = 2310;
/**
 * The minimum payment for the same ten pieces, a fifth of `TOTAL`.
 */
export const LEAST = 462;

/**
 * Hidden matches are dropped before the first is taken, or a hidden copy could be picked.
 */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();
/**
 * Of several matches the last in the document is clicked, so a later dialog wins over the page
 * before it.
 */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
/** A dialog has its role only after it has faded in and taken the focus. */
export const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
export const gateway = (page: Page) => page.frameLocator('iframe');
export const payBar = (page: Page) => button(page, /CONTINUE TO PAYMENT/);
export const line = (page: Page, name = ATTA) => page.getByRole('group', { name }).last();
export const count = async (world: World, path: string, method = '') =>
  (await world.requests(path, method)).length;

export async function openBrands(page: Page) {
  await page.goto('/my-shop');
  await button(page, 'Kirovo Marketplace').click();
}

/**
 * `wish` is spread last and can replace `orderCounts`.
 */
export async function openShop(page: Page, wish: object, ...presses: (string | RegExp)[]) {
  const world = await signIn(page, { orderCounts: { tatBreached: 0 }, ...wish });
  await openBrands(page);
  for (const name of presses) await press(page, name);
  return world;
}

export const openCheckout = (page: Page, brandCart: object = { paymentPreference: 'DIGITAL' }) =>
  openShop(page, { brandCart }, /CHECKOUT$/);
export const openOrder = (page: Page, order: object) =>
  openShop(page, { brandOrders: [order] }, 'YOUR ORDERS', /Order Id/);

export const openAddresses = (page: Page) =>
  openShop(page, { brandCart: { otherAddress: 'Ganga Bhavan' } }, /CHECKOUT$/, /CHANGE$/);

export const expectCharge = (page: Page, rupees: number) =>
  expect(gateway(page).getByRole('heading')).toHaveText(`Pay ₹${rupees.toLocaleString('en-IN')}`);
