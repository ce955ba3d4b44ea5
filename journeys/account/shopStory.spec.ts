import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { expectErrorToast, pickFromGallery, REQUEST_TIMEOUT_MS, UPLOAD_TIMEOUT_MS } from './shopForms';

const BIO = '/retailer/store/bio/';

test('the story is told: four answers, a photo that leads to the preview, and a video that plays', async ({
  page,
}) => {
  const { requests } = await signIn(page, {});
  await page.goto('/my-profile?storyFillReminder=1');
  await expect(page.getByText('100+ Ratings')).toBeVisible();
  expect(await requests(BIO)).toEqual([]);
  await button(page, 'Share Your Story').click();

  const answers = ['1998', 'We began with a cart', 'To reach more homes', 'A second shop'];
  for (const [index, answer] of answers.entries()) {
    await expect(page.getByText(`Step ${index + 1}`)).toBeVisible();
    await expect(button(page, 'Next')).toBeDisabled();
    await page.getByRole('textbox').fill(answer);
    await button(page, 'Next').click();
  }
  await pickFromGallery(page, 'Upload Photo');
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('Updated');
  await expect(page.getByLabel('Your future goals')).toHaveValue('A second shop');

  await pickFromGallery(page, 'Inside Shop', 'journeys/account/tour.webm');
  await expect(button(page, 'Inside Shop').locator('video')).toHaveJSProperty('currentTime', 10);
  const saves = await requests(BIO, 'PATCH');
  expect(saves).toHaveLength(6);
  expect(saves[0]?.body).toEqual({
    question: 'YEAR_OF_ESTABLISHMENT',
    answer: '1998',
    status: 'PENDING',
    client: 'RETAILER',
  });
  const stored = { image: expect.stringContaining('/uploads/'), status: 'PENDING' };
  expect(saves[5]).toMatchObject({
    path: expect.stringContaining('?saveWholeStory=true'),
    body: {
      PROFILE_PHOTO: { answer: [stored] },
      SHOP_VIDEOS: { answer: [{ image: '' }, stored, { image: '' }] },
    },
  });

  await page.route('**/uploads/**', (route) => route.abort());
  await page.reload();
  await button(page, 'Inside Shop').click();
  await expect(button(page, 'RETRY')).toBeVisible();
  await page.unrouteAll();
  await button(page, 'RETRY').click();
  const player = page.getByRole('dialog').locator('video');
  await expect.poll(() => player.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
});

test('an answer that is refused or hangs stays in its field; one that arrives unanswered leads on', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, { shopStory: { YEAR_OF_ESTABLISHMENT: '1998' } });
  const save = { path: `${BIO}*`, method: 'PATCH', times: 1 };
  await page.clock.install();
  await page.goto('/my-profile');
  await page.getByRole('textbox').fill('We began with a cart');

  for (const [index, trouble] of [{ status: 400 }, { hang: true }].entries()) {
    await fault({ ...save, ...trouble });
    await button(page, 'Next').click();
    await expect.poll(() => requests(BIO, 'PATCH')).toHaveLength(index + 1);
    if (trouble.hang) await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    await expectErrorToast(page);
    await expect(page.getByRole('textbox')).toHaveValue('We began with a cart');
  }

  await fault({ ...save, breakOff: true });
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Step 3')).toBeVisible();
  expect(await requests(BIO, 'PATCH')).toHaveLength(3);
});

test('a picked photo outlasts an upload and a save that hang or are refused, and is stored once', async ({
  page,
}) => {
  const shopStory = { YEAR_OF_ESTABLISHMENT: '1998', STORY: 'A cart', IMPORTANCE: 'Reach', GOALS: 'Growth' };
  const { fault, requests } = await signIn(page, { shopStory });
  const save = { path: `${BIO}*`, method: 'PATCH', times: 1 };
  const update = button(page, 'Update');
  await page.clock.install();
  await page.goto('/my-profile');

  await fault({ path: '/*/imageupload/', hang: true, times: 1 });
  await pickFromGallery(page, 'Outside Store');
  await expect.poll(() => requests('/imageupload/')).toHaveLength(1);
  // The time begins anew with each piece that the browser has sent, and it may still be sending.
  await expect(async () => {
    await page.clock.fastForward(UPLOAD_TIMEOUT_MS);
    await expect(update).toBeEnabled({ timeout: 1000 });
  }).toPass();
  await expectErrorToast(page);

  for (const [index, trouble] of [{ status: 400 }, { hang: true }].entries()) {
    await fault({ ...save, ...trouble });
    await update.click();
    await expect.poll(() => requests(BIO, 'PATCH')).toHaveLength(index + 2);
    if (trouble.hang) await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    await expectErrorToast(page);
  }

  await fault({ ...save, breakOff: true });
  await update.click();
  await expect(page.getByRole('status')).toHaveText('Updated');
  await expect(button(page, 'Outside Store').locator('img')).toHaveAttribute('src', /\/uploads\//);
  expect(await requests('/imageupload/')).toHaveLength(2);
});
