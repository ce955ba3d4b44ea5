import { test as today } from '@playwright/test';
import { AHEAD_MS, setAhead } from './day';

export * from '@playwright/test';

/** A test whose pages are on the journeys' own day. */
export const test = today.extend({
  context: async ({ context }, use) => {
    await context.addInitScript(setAhead, AHEAD_MS);
    await use(context);
  },
});
