import type { Page } from '@playwright/test';
import type { World } from '../world';

/** Nobody waits for the shop's answer, so no reminder covers the home. */
export const quiet = { orderCounts: { tatBreached: 0 } };

/** A shop that was approved and has all of its set-up ahead. */
export const newShop = (profile: object = {}) => ({
  sample: 'new',
  profile: { displayName: 'Asha Stores', ownerName: 'Asha Rao', kyc: { status: 'COMPLETED' }, ...profile },
});

export const PROFILE_UPDATE = { path: '/homedelivery/v1/store/*', method: 'PATCH' };

/** The bodies of the profile updates that carried this field, oldest first. */
export const updatesWith = async (world: World, field: string) =>
  (await world.requests('/homedelivery/v1/store/', 'PATCH')).flatMap(({ body }) =>
    body && field in body ? [body] : [],
  );

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true, level: 1 });
