/*
 * Plays the knowledge centre: its sections, its paged grid of posts, the search, the language and
 * tags, and single posts opened by link. The tests bend the server through world.fault or
 * holdBack, act on the page, and then read back from world.requests what the app asked for. So
 * they check both what the retailer sees and how often, and in which order, the server was called.
 * scrollTo and asked serve the paging tests: one gathers the posts on the screen, the other the
 * offsets behind them.
 */
import { button, holdBack } from '../controls';
import { openLink } from '../links';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';

const POSTS = '/crm/retailerknowledgecenter';
const HOW_TO = '/knowledge-center-feeds?sectionKey=How%20to%20use&heading=How%20to%20use';

/**
 * Lists one query field of the GET requests, in the order world.requests gives them, with null
 * where a request lacks it. The recorded paths have no host, and URL can't parse them without a
 * base, so a dummy one is given.
 */
const asked = async (world: World, field: string) =>
  (await world.requests(POSTS, 'GET')).map(({ path }) => new URL(path, 'http://x').searchParams.get(field));

/**
 * Headings of the same name that are in the document but hidden are left out, so counts and
 * positions refer to what is on show.
 */
const section = (page: Page, name: string) => page.getByRole('heading', { name }).filter({ visible: true });

/**
 * Scrolls through the grid until the given post is visible. The grid renders only nearby rows, so this collects and
 * returns all posts seen on the way.
 */
async function scrollTo(page: Page, last: string) {
  // A Set keeps the order of first insertion. As each view is read from top to bottom, the result
  // lists the posts in the order of the grid.
  const seen = new Set<string>();
  // The wheel acts on what lies under the pointer, so it has to rest on the grid first.
  await page.mouse.move(180, 400);
  // A failed attempt is what drives the scrolling: the block reads the view, scrolls 300 pixels,
  // then fails if the wanted post wasn't in the names read. toPass runs it again until it was, or
  // until 20 seconds are over.
  await expect(async () => {
    // Buttons of another height are no posts and are dropped. The rest are sorted by their
    // position on the screen, so the order of the elements in the document doesn't matter.
    const names = await page.getByRole('button').evaluateAll((all) =>
      all
        .filter((each) => each.clientHeight === 256)
        .sort((a, b) => a.getBoundingClientRect().y - b.getBoundingClientRect().y)
        .map((each) => each.ariaLabel ?? ''),
    );
    // A post drawn twice in one view fails the attempt before its names are collected. The
    // returned Set couldn't show this, as it swallows duplicates.
    expect(new Set(names).size).toBe(names.length);
    for (const name of names) seen.add(name);
    await page.mouse.wheel(0, 300);
    expect(names).toContain(last);
  }).toPass({ intervals: [100], timeout: 20_000 });
  return [...seen];
}

test('a video far down is viewed after five seconds, and back shows its section', async ({ page }) => {
  const world = await signIn(page, {});
  await page.clock.install();
  await page.goto('/knowledge-center');
  // Marking the video as viewed fails, so it stays unviewed however long the first visit takes.
  await world.fault({ path: POSTS, method: 'PATCH', status: 500 });
  const video = button(page, 'Earn coins for every order').last();
  await video.click();
  await expect(page.frameLocator('iframe').getByRole('img')).toBeVisible();
  await button(page, 'Back').click();
  await expect(section(page, 'New in the app').last()).toBeInViewport();

  // The player's code is loaded by now, so the player opens even while the clock is paused.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  const marks = async () => (await world.requests(POSTS, 'PATCH')).map(({ body }) => body);
  // The first visit may already have sent marks, which failed. Counting from here keeps them out
  // of the result.
  const before = (await marks()).length;
  await video.dispatchEvent('click');
  await expect(page.locator('iframe')).toBeAttached();
  // 4000 ms pass without a new mark, and 1000 ms more make the five seconds. The array match also
  // demands exactly one new mark, not just one that fits.
  await page.clock.runFor(4000);
  expect(await marks()).toHaveLength(before);
  await page.clock.runFor(1000);
  await expect.poll(async () => (await marks()).slice(before)).toMatchObject([{ id: 22, isViewed: true }]);
});

test('the posts have a language of their own, and tags and the search narrow them', async ({ page }) => {
  const world = await signIn(page, {});
  await world.fault({ path: POSTS, status: 500, times: 1 });
  await page.goto('/knowledge-center');
  await button(page, 'RETRY').click();

  await page.getByRole('checkbox', { name: 'Money' }).click();
  await expect(button(page, 'Add your bank account')).toBeVisible();
  await expect(section(page, 'Top videos')).toHaveCount(0);
  // The second click takes the tag off again, so that it doesn't narrow the steps below.
  await page.getByRole('checkbox', { name: 'Money' }).click();

  await button(page, 'English').click();
  await page.getByRole('radio', { name: 'Hindi' }).click();
  await button(page, 'Update').click();
  const video = button(page, 'पहला ऑर्डर स्वीकार करें');
  await video.click();
  await expect(page.locator('iframe')).toBeVisible();
  await button(page, 'Back').click();
  await expect(video).toBeVisible();
  // Going back must not open a second knowledge centre on top of the first.
  await expect(page.getByPlaceholder('Search')).toHaveCount(1);

  await page.getByLabel('Search', { exact: true }).fill('zzz');
  await expect(page.getByText('No Result Found')).toBeVisible();
  await page.getByLabel('Search', { exact: true }).fill('बैंक');
  await button(page.getByRole('list'), 'कैसे इस्तेमाल करें').click();
  await expect(button(page, 'बैंक खाता जोड़ें').last()).toBeVisible();
  // The pattern fixes the order of the parameters too: section, language, search text, limit. A
  // change of that order in the app fails here.
  expect((await world.requests(POSTS)).at(-1)?.path).toMatch(
    /sectionKey=How.*languageCode=hi.*searchText=.*limit=6/,
  );
});

test('a search that is cleared on a slow server leaves the whole section, each post once', async ({
  page,
}) => {
  const world = await signIn(page, {});
  await page.goto(HOW_TO);
  await expect(button(page, 'Accept your first order')).toBeVisible();
  await page.getByLabel('Search', { exact: true }).fill('price');
  await expect(button(page, 'Change a price')).toBeVisible();
  await expect(button(page, 'Accept your first order')).toHaveCount(0);

  // The answer to "order" is held back until the search has been cleared, so it arrives late, when
  // its posts are no longer wanted. The wait for the request is set up before the typing, so that
  // it can't be missed.
  const letAnswer = await holdBack(page, `**${POSTS}?*`);
  const searched = page.waitForRequest(/searchText=order/);
  await page.getByLabel('Search', { exact: true }).fill('order');
  await searched;
  await button(page, 'Clear search').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  letAnswer();

  const posts = await scrollTo(page, 'Close your shop for a day');
  // The pages start at offsets 0, 6 and 12, so 14 posts come as 6 + 6 + 2. Index 0 and 6 open the
  // first two pages and 13 is the last post: a page lost, doubled or mixed with the search would
  // shift them.
  expect(posts).toHaveLength(14);
  expect([posts[0], posts[6], posts[13]]).toEqual([
    'Accept your first order',
    'Change a price',
    'Close your shop for a day',
  ]);
  // Earlier loads and searches asked for offsets as well, so just the last three requests are
  // compared.
  expect((await asked(world, 'offset')).slice(-3)).toEqual(['0', '6', '12']);
});

test('a page that failed three times is asked for again by the next scroll only', async ({ page }) => {
  const world = await signIn(page, {});
  // The first page loads normally. The three faults are used up by the tries for the second page,
  // so the request after them gets through.
  await world.fault({ path: `${POSTS}?*offset=6*`, status: 500, times: 3 });
  // The window is tall enough that the end of the first page is already near.
  await page.setViewportSize({ width: 360, height: 900 });
  await page.goto(HOW_TO);
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await button(page, 'Accept your first order').hover();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // One request for the first page and three for the second: after the third failure the app has
  // stopped asking by itself.
  expect(await asked(world, 'offset')).toEqual(['0', '6', '6', '6']);

  // Small steps of 20 pixels are repeated until a fifth request shows that scrolling has started
  // the loading again.
  await expect(async () => {
    await page.mouse.wheel(0, 20);
    expect((await asked(world, 'offset')).length).toBeGreaterThan(4);
  }).toPass({ intervals: [500] });
  await scrollTo(page, 'Close your shop for a day');
});

test('a second link shows its post, and that one is liked, also on bad days', async ({ page }) => {
  await page.clock.install();
  const world = await signIn(page, {});
  await page.goto('/daily/7');
  await expect(page.getByText('Change a price')).toBeVisible();
  await openLink(page, '/daily/9');
  await expect(page.getByText('Sell a product of your own')).toBeVisible();

  await world.fault({ path: '/*/feedlike/*', status: 400, times: 1 });
  await button(page, 'Like').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await world.fault({ path: '/*/feedlike/*', hang: true, times: 1 });
  await page.clock.fastForward('00:03');
  // Two quick presses may send one like. The first like, refused with 400, and this one make the
  // two requests expected below.
  await button(page, 'Like').dblclick();
  await expect.poll(() => world.requests('/feedlike')).toHaveLength(2);
  // The hanging request gets no answer, so the app has to give up by itself within these 30
  // seconds and say so.
  await page.clock.fastForward('00:30');
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await world.fault({ path: '/*/feedlike/*', breakOff: true });
  await button(page, 'Like').click();
  await expect(page.getByText('Liked')).toBeVisible();
  // As a set, the repeated likes shrink to one path. It is that of post 9, so none went to post 7,
  // which was opened before.
  expect(new Set((await world.requests('/feedlike')).map(({ path }) => path))).toEqual(
    new Set(['/homedelivery/v1/feedlike/9']),
  );

  await page.goto('/daily');
  await expect(section(page, 'How to use')).toBeVisible();
});

test('a picture that cannot be fetched for sharing is told', async ({ page }) => {
  await signIn(page, {});
  await page.route('**/web/posts/*', (route) => route.abort());
  await page.goto('/daily/17');
  await button(page, 'Share').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
});
