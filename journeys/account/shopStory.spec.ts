import { expect, type Page, test } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';

const BIO = '/retailer/store/bio/';
const PHOTO = 'src/assets/onboarding/b2b_app_banner.jpg';

async function pick(page: Page, tile: string, file: string) {
  await button(page, tile).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from Gallery').click();
  await (await chooser).setFiles(file);
}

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
  await pick(page, 'Upload Photo', PHOTO);
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('Updated');
  await expect(page.getByLabel('Your future goals')).toHaveValue('A second shop');

  await pick(page, 'Inside Shop', 'journeys/account/tour.webm');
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
    if (trouble.hang) await page.clock.fastForward(30_000);
    await expect(page.getByRole('status')).toHaveText('Error Occurred');
    await expect(page.getByRole('textbox')).toHaveValue('We began with a cart');
    await page.clock.fastForward(5000);
  }

  await fault({ ...save, breakOff: true });
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Step 3')).toBeVisible();
  expect(await requests(BIO, 'PATCH')).toHaveLength(3);
});
