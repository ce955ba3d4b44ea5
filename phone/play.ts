import { test as base, expect } from '@playwright/test';
import { startPhone } from './phone';

export { expect } from '@playwright/test';

/** A test with phones. It fails if there was any error in an app, also one that the app has caught. */
export const test = base.extend<{ startPhone: typeof startPhone }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it which fixtures this one needs.
  startPhone: async ({}, use) => {
    // Keeps the errors only, because the phones are large.
    const errors: string[][] = [];
    await use(async (wanted) => {
      const phone = await startPhone(wanted);
      errors.push(phone.errors);
      return phone;
    });
    expect(errors.flat(), 'Errors in the app').toEqual([]);
  },
});
