import { button, watchDrawing } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

interface Handed {
  text: string;
  /** `corner` is the colour near the top left corner, as red, green, blue and opacity. */
  picture: { width: number; height: number; corner: number[] };
}

/** Presses SHARE and returns what the app passes to the browser's share dialog. */
async function share(page: Page): Promise<Handed> {
  await button(page, /^share$/i)
    .first()
    .click();
  await button(page, 'Others').click();
  const handed = await page.waitForFunction(() => (window as never as { handed?: Handed }).handed);
  return handed.jsonValue() as Promise<Handed>;
}

/** The tests' browser has no share dialog: this one keeps what it gets in `window.handed`. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const shareInstead = async ({ text, files = [] }: ShareData) => {
      const picture = files[0] && (await createImageBitmap(files[0]));
      const canvas = new OffscreenCanvas(10, 10).getContext('2d');
      if (picture) canvas?.drawImage(picture, 0, 0);
      const corner = [...(canvas?.getImageData(9, 9, 1, 1).data ?? [])];
      const looks = picture && { width: picture.width, height: picture.height, corner };
      Object.assign(window, { handed: { text, picture: looks } });
    };
    Object.assign(navigator, { canShare: () => true, share: shareInstead });
  }),
);

for (const { card, path, says } of [
  {
    card: 'the newest daily card',
    path: '/share-card',
    says: /^Good morning![\s\S]*utm_medium=SWC&utm_campaign=share_cards\n/,
  },
  { card: 'a daily card', path: '/swc-card/good-morning', says: /^Good morning!/ },
  { card: 'a coupon', path: '/coupon/17', says: /^Apply NAMASTE50/ },
  { card: 'the first business card', path: '/business-card/1', says: /my online shop Asha Stores/ },
  { card: 'the second business card', path: '/business-card/2', says: /my online shop Asha Stores/ },
]) {
  test(`customers get ${card} as a picture with a text`, async ({ page }) => {
    await signIn(page, { profile: { displayName: 'Asha Stores' } });
    await page.goto(path);
    const { text, picture } = await share(page);
    expect(text).toMatch(says);
    expect(picture.width).toBeGreaterThan(300);
    expect(picture.height).toBeGreaterThan(300);
  });
}

test('a picture of another shape than its card is cut for the customers, not squeezed', async ({ page }) => {
  await signIn(page, {});
  // The card has room for the blue middle only.
  const body = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="300">
    <rect width="900" height="300" fill="red"/><rect x="290" width="320" height="300" fill="blue"/></svg>`;
  await page.route('**/pictures/basket/**', (route) => route.fulfill({ contentType: 'image/svg+xml', body }));
  await page.goto('/swc-card/weekend-offer');
  expect((await share(page)).picture.corner).toEqual([0, 0, 255, 255]);
});

test('a long shop name ends in dots on the picture, and stays whole on the page', async ({ page }) => {
  const displayName = 'Shri Mahalakshmi Venkateshwara Super Bazaar';
  await signIn(page, { profile: { displayName } });
  await page.goto('/swc-card/good-morning');
  const wordsDrawn = await watchDrawing(page);
  await share(page);
  expect(await wordsDrawn()).toMatch(/^Shri[^…]{5,25}…/);
  await expect(page.getByText(displayName)).toBeVisible();
});

test('a share is counted, also when the first count gets lost', async ({ page }) => {
  const { fault, requests } = await signIn(page, {});
  const counts = () => requests('/offercards/', 'POST');
  await fault({ path: '/homedelivery/v1/offercards/', method: 'POST', times: 1, status: 500 });
  await page.goto('/share/weekend-offer');
  const { text } = await share(page);
  expect(text).toMatch(/^This weekend[\s\S]*utm_medium=SWC&utm_campaign=KV_Offers\n/);
  await expect.poll(async () => (await counts()).length).toBe(2);
  expect((await counts())[0]?.body).toMatchObject({ offerCardId: 'weekend-offer' });
});

test('a picture that cannot be fetched is neither shared nor counted', async ({ page }) => {
  const { requests } = await signIn(page, {});
  await page.route('**/pictures/basket/**', (route) => route.abort());
  await page.goto('/share/weekend-offer');
  await button(page, 'SHARE').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await expect(button(page, 'Others')).toBeHidden();

  await page.goto('/swc-card/weekend-offer');
  await button(page, /Share/i).click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await expect(button(page, 'Others')).toBeHidden();
  const counts = await requests('/offercards/');
  expect(counts.every(({ method }) => method === 'GET')).toBe(true);

  await page.unroute('**/pictures/basket/**');
  expect((await share(page)).text).toMatch(/^This weekend/);
});

test('a picture that never arrives ends the wait, and a tap beside one that did closes its sheet', async ({
  page,
}) => {
  await signIn(page, {});
  await page.clock.install();
  await page.route('**/pictures/basket/**', () => {});
  await page.goto('/share/weekend-offer');
  await button(page, 'SHARE').click();
  await expect(button(page, 'SHARE')).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward(30_000);
  await expect(page.getByText('Error Occurred')).toBeVisible();

  await page.goto('/swc-card/good-morning');
  await button(page, /^share$/i).click();
  const sheet = page.getByRole('dialog', { name: 'Share Options' });
  const picture = await sheet.locator('img').boundingBox();
  await page.mouse.click(12, (picture?.y ?? 0) + 50);
  await expect(sheet).toBeHidden();
});

test('a card that the shop adapts first opens in the editor', async ({ page }) => {
  await signIn(page, {});
  for (const name of ['EDIT', 'SHARE']) {
    await page.goto('/swc-card/festival-wishes');
    await button(page, name).click();
    await expect(page.getByRole('heading', { name: 'Edit Post' })).toBeVisible();
  }
});

test('a card that is gone leads to the others, one that failed to load comes with a retry', async ({
  page,
}) => {
  const { fault } = await signIn(page, {});
  await page.goto('/coupon/99');
  await expect(page.getByText('This card is no longer available.')).toBeVisible();
  await button(page, /Promote Your Shop/i).click();
  await expect(page.getByRole('heading', { name: 'Promote Your Shop' }).first()).toBeVisible();

  for (const [path, request] of [
    ['/share/good-morning', 'offercards/good-morning'],
    ['/swc-card/good-morning', 'banners/good-morning'],
    ['/coupon/17', 'coupon/17'],
    ['/share-card', 'offercards/'],
  ] as const) {
    await fault({ path: `/homedelivery/v1/${request}`, method: 'GET', times: 1, status: 500 });
    await page.goto(path);
    await button(page, 'RETRY').click();
    await expect(button(page, /^share$/i).first()).toBeVisible();
  }
});

test('a shop that does not deliver yet is led home from the cards it cannot share', async ({ page }) => {
  const { requests } = await signIn(page, { profile: { onHomeDelivery: false } });
  for (const path of ['/share/good-morning', '/coupon/17']) {
    await page.goto(path);
    await expect(page).toHaveURL(/my-shop/);
  }
  expect((await requests()).filter(({ path }) => /good-morning|coupon\/17/.test(path))).toEqual([]);
  await page.goto('/share-card');
  await expect(page.getByText('No Data Found')).toBeVisible();
});
