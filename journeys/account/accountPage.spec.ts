import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { makeWorld } from '../world';
import { expectErrorToast, pickFromGallery, REQUEST_TIMEOUT_MS, UPLOAD_TIMEOUT_MS } from './shopForms';

const DELETION = { path: '/retailer/account/delete', times: 1 };
const signInField = (page: Page) => page.getByLabel('Enter mobile number');
const keptKeys = (page: Page) => page.evaluate(() => Object.keys(localStorage));

async function chooseDeletionReason(page: Page) {
  await page.goto('/account');
  await button(page, 'Privacy Policy').click();
  await expect(page.frameLocator('iframe').getByText(/We keep what we need/)).toBeVisible();
  await button(page, 'Delete Account').click();
  await page.getByRole('radio', { name: 'Not getting orders.' }).click();
  return button(page.getByRole('dialog'), 'Delete Account');
}

test('a photo that is refused changes nothing; one whose answer is lost shows all the same', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, { profile: { shopLogo: '' } });
  await fault({ path: '/retailer/store/data/*', status: 400, times: 1 });
  await fault({ path: '/retailer/store/data/*', breakOff: true, times: 1 });
  await page.goto('/account');
  await pickFromGallery(page, 'Upload Photo');
  await expect(page.getByRole('status')).toHaveText('Error Occurred');

  await pickFromGallery(page, 'Upload Photo');
  const photo = button(page, 'Your Shop Photo').locator('img');
  await expect(photo).toHaveAttribute('src', /\/uploads\//);
  const first = await photo.getAttribute('src');
  await pickFromGallery(page, 'Your Shop Photo');
  await expect(photo).not.toHaveAttribute('src', String(first));
  expect((await requests('/retailer/store/data/')).at(-1)?.body).toEqual({
    shopLogo: await photo.getAttribute('src'),
  });
});

test('a photo whose upload or save hangs gives way to the old one', async ({ page }) => {
  const { fault, requests } = await signIn(page, { profile: { shopLogo: '' } });
  await page.clock.install();
  await page.goto('/account');
  await pickFromGallery(page, 'Upload Photo');
  const photo = button(page, 'Your Shop Photo').locator('img');
  await expect(photo).toHaveAttribute('src', /\/uploads\//);
  const old = String(await photo.getAttribute('src'));

  for (const [path, timeoutMs] of [
    ['/imageupload/', UPLOAD_TIMEOUT_MS],
    ['/retailer/store/data/', REQUEST_TIMEOUT_MS],
  ] as const) {
    await fault({ path: `/*${path.slice(1)}*`, hang: true, times: 1 });
    await pickFromGallery(page, 'Your Shop Photo');
    await expect.poll(() => requests(path)).toHaveLength(2);
    await expect(photo).toBeHidden();
    // News of an upload's progress may come late, and begins its limit anew.
    await expect(async () => {
      await page.clock.fastForward(timeoutMs);
      await expectErrorToast(page);
    }).toPass();
    await expect(photo).toHaveAttribute('src', old);
  }
});

test('feedback stays through failures, goes out once for two presses, and the sheet starts afresh', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, {});
  const feedback = { path: '/*/customerfeedback/', times: 1 };
  await page.clock.install();
  await page.goto('/account');
  await button(page, 'Rate Kirovo Partner').click();
  await page.getByRole('radio', { name: '3 / 5' }).click();
  await page.getByLabel('Tell us how we can improve').fill('Louder bell');
  const unsure = 'No confirmation came. Your feedback may already have reached us.';
  const badDays = [
    { trouble: { status: 400 }, press: 'SUBMIT FEEDBACK', told: 'Oops! Something went wrong' },
    { trouble: { hang: true }, press: 'SUBMIT FEEDBACK', told: unsure },
    { trouble: { breakOff: true }, press: 'SEND AGAIN', told: unsure },
  ];
  for (const [index, { trouble, press, told }] of badDays.entries()) {
    await fault({ ...feedback, ...trouble });
    await button(page, press).click();
    await expect.poll(() => requests('/customerfeedback/')).toHaveLength(index + 1);
    if (trouble.hang) {
      await expect(page.getByRole('alert')).toBeHidden();
      await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    }
    await expect(page.getByRole('alert')).toHaveText(told);
  }

  await fault({ ...feedback, delayMs: 500 });
  await button(page, 'SEND AGAIN').dblclick();
  await expect(page.getByRole('status')).toHaveText('Thanks for your feedback');
  const sent = { body: { feedbackContent: 'Louder bell', feedbackRating: 3 } };
  expect(await requests('/customerfeedback/')).toMatchObject(Array(4).fill(sent));
  await button(page, 'Rate Kirovo Partner').click();
  await expect(button(page, 'Rate on Play Store')).toBeVisible();
});

test('a deletion that is refused, hangs and is then pressed twice goes out once more, and signs out', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, {});
  await fault({ ...DELETION, status: 400 });
  await fault({ ...DELETION, hang: true });
  await fault({ ...DELETION, delayMs: 500 });
  // Collected in the browser, since the demo deletes its request log with the account.
  const sent: unknown[] = [];
  page.on('request', (request) => request.method() === 'DELETE' && sent.push(request.postDataJSON()));
  await page.clock.install();
  const deleteButton = await chooseDeletionReason(page);
  await deleteButton.click();
  await expectErrorToast(page);
  await deleteButton.click();
  await expect.poll(() => requests(DELETION.path)).toHaveLength(2);
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expectErrorToast(page);

  await deleteButton.dblclick();
  await expect(signInField(page)).toBeVisible();
  expect(await page.getByRole('status').textContent()).toBe('');
  expect(sent).toEqual(Array(3).fill({ deletionReason: 'Not getting orders.' }));
  await expect.poll(() => keptKeys(page)).toEqual([]);
});

test('a deletion whose answer is lost signs out', async ({ page }) => {
  const { fault } = await signIn(page, {});
  await fault({ ...DELETION, breakOff: true });
  await (await chooseDeletionReason(page)).click();
  await expect(signInField(page)).toBeVisible();
  await expect(page.getByText('Error Occurred')).toHaveCount(0);
});

test('after a logout, the next retailer finds nothing of the first', async ({ page }) => {
  const first = await signIn(page, { orders: [{ customer: { name: 'Asha Rao' } }] });
  const next = await makeWorld(page, { sample: 'pharmacy', orders: [{ customer: { name: 'Imran Khan' } }] });
  await page.goto('/orders');
  await expect(button(page, /Asha Rao/).first()).toBeVisible();
  await button(page, 'Account').click();
  await button(page, 'Logout').click();

  await signInField(page).fill(next.phoneNumber);
  await expect.poll(() => keptKeys(page)).toEqual([]);
  await button(page, 'NEXT').click();
  await page.getByLabel('OTP', { exact: true }).fill(next.code);
  await button(page, 'Submit').click();
  await expect(page.getByText('Sanjeevani Medical').first()).toBeAttached();
  await expect(page.getByText(/Shree Ganesh|Ramesh Patil|Asha Rao/)).toHaveCount(0);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(
    new RegExp(`Shree Ganesh|${first.phoneNumber}`),
  );
});
