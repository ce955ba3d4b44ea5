import { test as base, expect } from '@playwright/test';
import { inVain } from './native/standIns';
import { startPhone } from './phone';

export { expect } from '@playwright/test';

/** A play with phones. It fails when one of their apps had an error, whatever else it has seen. */
export const test = base.extend<{ startPhone: typeof startPhone }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it what the fixture needs.
  startPhone: async ({}, use, { annotations }) => {
    // The phones themselves are large, and can go as soon as the play has done with them.
    const errors: string[][] = [];
    await use(async (wanted) => {
      const phone = await startPhone(wanted);
      errors.push(phone.errors);
      return phone;
    });
    const unknown = [...inVain.unknown];
    inVain.unknown.clear();
    for (const name of inVain.missing) annotations.push({ type: LACK, description: name });
    expect(errors.flat(), 'This went wrong in the app').toEqual([]);
    expect(unknown, 'The app asks for something that no phone has').toEqual([]);
  },
});

/** Notes something that the app has asked of the phone, and that our stand-ins lack. */
export const LACK = 'The phone lacks';
