import { button } from '../controls';
import { expect, type Locator, type Page, test } from '../play';
import { signIn } from '../retailer';
import { field, heading, PROFILE_UPDATE, quiet, REQUEST_TIMEOUT_MS, updatesWith } from './shopForms';

interface Form {
  /** A field by which the form's profile update is recognised. */
  sends: string;
  /** Opens and fills in the form. `expectKept` checks that what was typed is still there. */
  fill(page: Page): Promise<{ save: Locator; failure: Locator; expectKept(): Promise<void> }>;
}

const toast = (page: Page) => page.getByRole('status').filter({ hasText: 'Error Occurred' });

async function type(input: Locator, words: string) {
  await input.fill(words);
  return () => expect(input).toHaveValue(words);
}

const FORMS: Record<string, Form> = {
  'business details': {
    sends: 'email',
    async fill(page) {
      await page.goto('/business-details/false');
      const expectKept = await type(field(page, 'Email Address'), 'ramesh@example.com');
      return {
        save: button(page, 'Save'),
        failure: page.getByText('Oops! Something went wrong'),
        expectKept,
      };
    },
  },
  timings: {
    sends: 'businessTimings',
    async fill(page) {
      await page.goto('/business-details/false');
      await button(page, 'Edit hours for Sunday').click();
      const closed = page.getByRole('checkbox', { name: 'Closed' });
      await closed.click();
      return {
        save: button(page.getByRole('dialog'), /Sav(e|ing)/),
        failure: page.getByText('*Oops! Something went wrong'),
        expectKept: () => expect(closed).toBeChecked(),
      };
    },
  },
  address: {
    sends: 'landmark',
    async fill(page) {
      await page.goto('/business-details/false');
      await button(page, 'Update Location on Map').click();
      await button(page, 'NEXT').click();
      await expect(heading(page, 'Shop Address')).toBeVisible();
      const expectKept = await type(field(page, 'Landmark'), 'Behind the temple');
      return { save: button(page, 'SAVE ADDRESS'), failure: toast(page), expectKept };
    },
  },
  'delivery settings': {
    sends: 'deliveryRadii',
    async fill(page) {
      await page.goto('/delivery-settings');
      await page.getByRole('radio', { name: 'I do my Own delivery' }).click();
      const expectKept = await type(field(page, 'Free Delivery Radius (Km)'), '1.1');
      return { save: button(page, 'Save'), failure: toast(page), expectKept };
    },
  },
};

for (const [name, { sends, fill }] of Object.entries(FORMS)) {
  test(`${name}: a save that is refused or hangs says so and can be repeated; one whose answer is lost is done`, async ({
    page,
  }) => {
    const world = await signIn(page, quiet);
    await page.clock.install();
    const { save, failure, expectKept } = await fill(page);
    const count = async () => (await updatesWith(world, sends)).length;

    for (const [index, fault] of [{ status: 400 }, { hang: true }].entries()) {
      await world.fault({ ...PROFILE_UPDATE, ...fault, times: 1 });
      await save.click();
      await expect.poll(count).toBe(index + 1);
      if (fault.hang) await page.clock.fastForward(REQUEST_TIMEOUT_MS);
      await expect(save).toBeEnabled();
      await expect(failure).toBeVisible();
      await expectKept();
      // Let the toast disappear, so that the next check finds only the new one.
      await page.clock.fastForward(5000);
    }

    await world.fault({ ...PROFILE_UPDATE, breakOff: true, times: 1 });
    await save.dblclick();
    await expect(save).toBeHidden();
    expect(await failure.count()).toBe(0);
    const [first, ...repeats] = await updatesWith(world, sends);
    expect(repeats).toEqual([first, first]);
  });
}
