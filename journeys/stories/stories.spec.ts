import { button, doubleTap, holdBack } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { bars, expectStory, holdPictures, STORY_MS, touchZone } from './viewer';

const ofTypes = (...types: string[]) => ({ stories: types.map((story_type) => ({ story_type })) });
const circle = (page: Page) => button(page, 'New Stories');

/** Whether the header's circle has the dashed ring of new stories and the colours of unseen ones. */
const headerMarks = (page: Page) =>
  circle(page).evaluate((element) => {
    const looks = [...(element.parentElement?.querySelectorAll('*') ?? [])].map((part) =>
      getComputedStyle(part),
    );
    return {
      isRinged: looks.some((look) => look.borderTopStyle === 'dashed'),
      isColoured: looks.some((look) => look.backgroundImage.includes('gradient')),
    };
  });

test('stories start at the first unseen, stand while held, and stay seen until a new one comes', async ({
  page,
}) => {
  const world = await signIn(page, ofTypes('SHARE_OFFER', 'KNOW_MORE', 'SHARE_LINK'));
  await page.addInitScript(() => {
    if (window === window.top)
      localStorage.stories ??= JSON.stringify([{ id: 101, isNew: false, isSeen: true }]);
  });
  const start = await holdPictures(page);
  await page.goto('/orders');
  await circle(page).click();
  await start();
  await expectStory(page, 2);

  await page.mouse.move(200, 150);
  await page.mouse.down();
  await page.clock.fastForward(4 * STORY_MS);
  await page.mouse.up();
  await page.clock.fastForward(STORY_MS - 1);
  await expectStory(page, 2);
  await page.clock.fastForward(1);
  await expectStory(page, 3);
  await touchZone(page).click({ position: { x: 20, y: 100 } });
  await expectStory(page, 2);
  await touchZone(page).click({ position: { x: 60, y: 100 } });
  await expectStory(page, 3);
  await page.clock.fastForward(STORY_MS);
  await page.clock.resume();
  await expect(bars(page)).toHaveCount(0);
  await expect(page).toHaveURL(/orders/);

  await page.reload();
  expect(await headerMarks(page)).toEqual({ isRinged: false, isColoured: false });
  await world.act('/stories', { story_type: 'CREATE_OFFER' });
  await page.reload();
  expect(await headerMarks(page)).toEqual({ isRinged: true, isColoured: true });
});

test('a double tap on the circle does not skip the first story', async ({ page }) => {
  await signIn(page, ofTypes('KNOW_MORE', 'SHARE_LINK', 'CREATE_OFFER'));
  // A story doesn't run before its picture has loaded.
  await holdBack(page, '**/files/stories/**');
  await page.goto('/products/offers');
  const { tapAgain } = await doubleTap(circle(page));
  await touchZone(page).waitFor();
  await tapAgain();
  await touchZone(page).click({ position: { x: 200, y: 300 } });
  await expect(bars(page)).toHaveAttribute('aria-valuenow', '2');
});

test('a picture that comes behind the offer form does not set its story going', async ({ page }) => {
  await signIn(page, ofTypes('CREATE_OFFER'));
  const start = await holdPictures(page);
  await page.goto('/orders');
  await circle(page).click();
  await button(page, 'Create Offer').click();
  const form = page.getByRole('heading', { name: /^Add Offers?$/i });
  await expect(form).toBeVisible();
  await start();
  await expect(page.getByLabel('Play video')).toBeAttached();
  await page.clock.runFor(20_000);
  await expect(form).toBeVisible();

  await page.goBack();
  await expectStory(page, 1);
  await page.clock.fastForward(STORY_MS);
  await page.clock.resume();
  await expect(page).toHaveURL(/orders/);
});

test('a like that is refused, hangs or loses its answer is sent once and ends truly, and the story goes on', async ({
  page,
}) => {
  const world = await signIn(page, ofTypes('VIDEO', 'VIDEO', 'VIDEO', 'VIDEO', 'KNOW_MORE'));
  const likes = () => world.requests('retailerstory', 'PATCH');
  const failure = page.getByText('Error Occurred');
  const start = await holdPictures(page);
  await page.goto('/stories/101');
  await start();

  const days = [{ status: 400 }, { hang: true }, { breakOff: true }, {}];
  for (const [index, fault] of days.entries()) {
    await expectStory(page, index + 1);
    await world.fault({ path: '/*/retailerstory/*', method: 'PATCH', times: 1, ...fault });
    // A double tap: both presses come before the server can respond.
    await button(page, 'Like').evaluate((like: HTMLElement) => [like.click(), like.click()]);
    await expect.poll(likes).toHaveLength(index + 1);
    if (fault.hang) await page.clock.fastForward(30_000);

    await expect(fault.status || fault.hang ? failure : button(page, 'Liked')).toBeVisible();
    await expectStory(page, index + 1);
    await page.clock.runFor(STORY_MS);
    await expect(failure).toHaveCount(0);
  }
  await expectStory(page, 5);
  expect(await likes()).toMatchObject(days.map(() => ({ body: { like: true } })));
});

test('a picture that cannot be fetched is told; the viewer waits for the sheet of one that can', async ({
  page,
}) => {
  await page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) =>
      sessionStorage.setItem('shared', `${files?.length} ${text}`);
  });
  await signIn(page, ofTypes('SHARE_CATEGORY'));
  const start = await holdPictures(page);
  await page.goto('/stories/101');
  await start();
  await expectStory(page, 1);

  await page.route(/\/files\/stories\//, (route) => route.abort(), { times: 1 });
  await button(page, 'Share New Category').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await page.clock.runFor(4000);
  await button(page, 'Share New Category').click();
  await expect(button(page, 'Others')).toBeAttached();
  await page.clock.resume();
  await page.clock.fastForward(2 * STORY_MS);
  await expect(page).toHaveURL(/stories/);
  await button(page, 'Others').click();
  await expect(page).not.toHaveURL(/stories/);
  await expect
    .poll(() => page.evaluate(() => sessionStorage.shared))
    .toMatch(/^1 Buy Dairy & Bread products from .*key_category_type_id=dairy_bread/s);
});

test('a link loads the stories: a failure can be retried, a story’s own link opens, and an empty list leaves', async ({
  page,
}) => {
  const world = await signIn(page, ofTypes('KNOW_MORE', 'SHARE_LINK'));
  await world.fault({ path: '/*/retailerstory/', status: 500 });
  const start = await holdPictures(page);
  await page.goto('/stories/102');
  await expect(button(page, 'RETRY')).toBeVisible();
  await world.endFaults();
  await button(page, 'RETRY').click();
  await start();
  await expectStory(page, 2);

  await touchZone(page).click({ position: { x: 20, y: 100 } });
  await button(page, 'Know More').click();
  await expect(page).toHaveURL(/knowledge-center/);

  await page.clock.resume();
  await world.change({ stories: [] });
  await page.goto('/stories/102');
  await expect(page).not.toHaveURL(/stories/);
});
