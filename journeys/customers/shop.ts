import type { Page } from '@playwright/test';
import { signIn } from '../retailer';
import type { World } from '../world';

export const DASHBOARD = '/retailer/customer-dashboard';
export const LEDGER = '/homedelivery/v1/storecustomer/';

export const asha = { name: 'Asha Rao', phoneNumber: '9000000001' };

/** Customers named "Buyer 10", "Buyer 11" and so on. */
export const people = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `Buyer ${10 + index}`,
    phoneNumber: `80000000${10 + index}`,
  }));

/** Signs in to a shop that has only the orders and customers of the wish. */
export const openShop = (page: Page, wish: object) => signIn(page, { orders: [], customers: [], ...wish });

export async function openTab(page: Page, wish: object) {
  const world = await openShop(page, wish);
  await page.goto('/orders');
  await page.getByRole('tab', { name: 'Customers' }).click();
  return world;
}

/** The properties of all engagement events with this name. */
export async function eventsNamed(world: World, name: string) {
  const posts = await world.events<{ events: { name?: string; properties?: object }[] }>('engagement');
  return posts
    .flatMap(({ events }) => events)
    .filter((event) => event.name === name)
    .map(({ properties }) => properties);
}
