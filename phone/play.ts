import { test as base, expect } from '@playwright/test';
import { inVain } from './native/standIns';
import { type Phone, startPhone } from './phone';

export { expect } from '@playwright/test';

/** A play with phones. It fails when one of their apps had an error, whatever else it has seen. */
export const test = base.extend<{ startPhone: typeof startPhone }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it what the fixture needs.
  startPhone: async ({}, use, { annotations }) => {
    const phones: Phone[] = [];
    await use(async (wanted) => {
      const phone = await startPhone(wanted);
      phones.push(phone);
      return phone;
    });
    const unknown = [...inVain.unknown];
    inVain.unknown.clear();
    for (const name of inVain.missing) annotations.push({ type: LACK, description: name });
    expect(phones.flatMap(({ errors }) => errors)).toEqual([]);
    expect(unknown, 'The app asks for something that no phone has').toEqual([]);
  },
});

/** Notes something that the app has asked of the phone, and that our stand-ins lack. */
export const LACK = 'The phone lacks';
