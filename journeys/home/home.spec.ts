/*
 * Plays the home of a shop through its stages: new, in set-up, launched, delisted, and with orders
 * that wait too long. The state comes from the wish given to signIn, which has to precede the
 * first goto. The launch tests share newShop and allSteps, and vary them to hold a step back.
 * Failures and slow answers are put in after the home has loaded, so that they hit the launch and
 * not the loading.
 */
import en from '../../src/core/texts/en.json';
import te from '../../src/core/texts/te.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const HOUR_MS = 3_600_000;
const allSteps = {
  businessDetail: true,
  deliveryDetail: true,
  bankDetail: true,
  productAdd: true,
  customerAdd: true,
};
const newShop = { displayName: 'Asha Stores', ownerName: 'Asha Rao', kyc: { status: 'COMPLETED' } };
/** No late orders, which would open a popup. */
const quiet = { orderCounts: { tatBreached: 0 } };

/**
 * The match is exact because headings may differ by little: "Bank Details Missing" must not match
 * "Bank Details Missing!".
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });

test('after a change of language the server’s own words come in the new one', async ({ page }) => {
  await signIn(page, quiet);
  await page.goto('/');
  await expect(page.getByText(/^Namaste! You can now order/)).toBeVisible();
  await button(page, 'Account').click();
  await button(page, 'Change Language').click();
  await page.getByRole('radio', { name: 'मराठी' }).click();
  // Both waits start before the press, since a response that came earlier would be missed. Going
  // back only after both have arrived means that the texts were really fetched anew.
  const banner = page.waitForResponse(/brand\/banner/);
  const stories = page.waitForResponse(/retailerstory.*language=mr/);
  await button(page, 'Change').click();
  await Promise.all([banner, stories]);
  await page.goBack();
  await expect(page.getByText(/^नमस्कार! आता तुम्ही/)).toBeVisible();
});

test('a new owner is welcomed once and led into the set-up', async ({ page }) => {
  await signIn(page, { sample: 'new', profile: newShop });
  await page.goto('/');
  await expect(heading(page, 'Welcome Asha!')).toBeVisible();
  await button(page, 'Let’s Go !').click();
  await expect(button(page, 'Business Details')).toBeVisible();

  await page.reload();
  await button(page, /^Next: Add Important Details/).click();
  await expect(button(page, 'Business Details')).toBeVisible();
  // This comes last on purpose: the steps are already on show, so the welcome isn't hidden merely
  // because the page is still loading.
  await expect(heading(page, 'Welcome Asha!')).toBeHidden();
});

test('a shop is launched once its owner says so, and a failed launch can be tried again', async ({
  page,
}) => {
  const { fault, requests } = await signIn(page, {
    sample: 'new',
    profile: { ...newShop, setupStages: allSteps },
  });
  // Other changes of the shop are sent by PATCH too, so a request counts as a launch when its body
  // sets setupCompleted.
  const launches = async () =>
    (await requests()).filter(({ method, body }) => method === 'PATCH' && body?.setupCompleted).length;
  await page.goto('/');
  await button(page, 'Let’s Go !').click();

  // Before the launch, SEE ALL opens the launch dialog instead of the cards. It must not launch the shop by
  // itself.
  await page.getByRole('group', { name: 'Business Card' }).first().waitFor();
  await button(page, 'SEE ALL').first().click();
  await button(page, 'Close').click();
  // A closed dialog returns the focus when it unmounts, and the page scrolls there.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  expect(await launches()).toBe(0);

  // One press of LAUNCH uses up all three faults, as the app tries three times before it reports
  // the error. The next press then meets a working server.
  await fault({ path: '/homedelivery/v1/store/*', method: 'PATCH', status: 500, times: 3 });
  await button(page, 'LAUNCH MY ONLINE SHOP').click();
  await button(page, 'LAUNCH').click();
  await expect(page.getByRole('status')).toHaveText('Error Occurred');
  expect(await launches()).toBe(3);

  await button(page, 'LAUNCH MY ONLINE SHOP').click();
  await button(page, 'LAUNCH').click();
  await expect(page.getByText('IN REVIEW')).toBeVisible();
});

test('a launch dialog that is opened again closes once the launch is through', async ({ page }) => {
  await signIn(page, { sample: 'new', profile: { ...newShop, setupStages: allSteps } });
  await page.goto('/');
  await button(page, 'Let’s Go !').click();
  // The empty function is a placeholder until the promise is made. Its executor runs at once, so
  // letGo already releases the requests when it is called below.
  let letGo = () => {};
  const heldBack = new Promise<void>((resolve) => (letGo = resolve));
  // Requests to the store wait on one shared promise, and once it is resolved later ones pass
  // straight through. Set before the first goto, this would also hold up the store requests of the
  // loading page.
  await page.route('**/homedelivery/v1/store/**', (route) => heldBack.then(() => route.continue()));
  await button(page, 'LAUNCH MY ONLINE SHOP').click();
  await button(page, 'LAUNCH').click();
  await expect(button(page, 'LAUNCH MY ONLINE SHOP')).toBeDisabled();
  await page.getByRole('group', { name: 'Business Card' }).first().waitFor();
  // The launch is still held back here, so this opens the dialog a second time while the first
  // press is under way.
  await button(page, 'SEE ALL').first().click();
  await expect(button(page, 'LAUNCH')).toBeVisible();
  letGo();
  await expect(page.getByText('IN REVIEW')).toBeVisible();
  // Nobody closes the dialog between letGo and here, so its closing must come from the finished
  // launch.
  await expect(button(page, 'LAUNCH')).toBeHidden();
});

test('a shop that lacks only its bank details is led to them, and can then launch', async ({ page }) => {
  // The later keys win over the spread ones: bankDetail turns false while the other four steps
  // stay done, and the account is empty to match.
  await signIn(page, {
    sample: 'new',
    profile: { ...newShop, account: null, setupStages: { ...allSteps, bankDetail: false } },
  });
  await page.goto('/');
  await button(page, 'Let’s Go !').click();
  await expect(heading(page, 'Bank Details Missing')).toBeVisible();
  await button(page, 'Add Bank Details').click();
  await expect(page).toHaveURL(/bank/i);

  await page.goto('/bank-details');
  // Without exact, a longer label that contains the same words would match as well, and the lookup
  // would be ambiguous.
  await page.getByLabel(en.BANK_ACCOUNT_NUMBER, { exact: true }).fill('123456789');
  await page.getByLabel(en.CONFIRM_BANK_ACCOUNT_NUMBER).fill('123456789');
  await page.getByLabel(en.BANK_IFSC_CODE).fill('HDFC0000123');
  await button(page, en.SAVE_DETAILS_BTN).click();
  await expect(page.getByText(en.BANK_DETAILS_APPROVAL_DESC2)).toBeVisible();
  await page.goto('/my-shop');
  await expect(button(page, 'LAUNCH MY ONLINE SHOP')).toBeVisible();
  await expect(heading(page, 'Bank Details Missing')).toBeHidden();
});

test('the support button leaves the news of a delisted shop free, also in long words', async ({ page }) => {
  await signIn(page, { sample: 'delisted' });
  // The script runs before the page's own, so the app starts in this language. The inner quotes
  // are needed because the value is stored as JSON.
  await page.addInitScript(() => localStorage.setItem('language', '"te"'));
  await page.goto('/my-shop');
  const news = await page.getByText(te.YOUR_SHOP_IS_NO_LONGER_ACTIVE).boundingBox();
  const support = await button(page, new RegExp(te.SUPPORT)).boundingBox();
  // The lower edge of the news has to lie above the upper edge of the button: with y 500 and
  // height 40, the button must start below 540. If either box is missing, Number gives NaN and the
  // check fails instead of passing by accident.
  expect(Number(news?.y) + Number(news?.height)).toBeLessThan(Number(support?.y));
});

test('a link to the sheet for sharing the shop opens it once', async ({ page }) => {
  await signIn(page, quiet);
  await page.goto('/my-shop?shareShopLink=true');
  const copyLink = button(page, 'Copy Link');
  await copyLink.waitFor();
  await button(page, 'Close').click();
  await expect(copyLink).toBeHidden();
  // The end of the pattern matters: the parameter has to be gone, so that a reload has nothing to
  // open the sheet with.
  await expect(page).toHaveURL(/my-shop$/);
});

test('orders that wait too long are told of again after six hours', async ({ page }) => {
  await page.clock.install();
  await signIn(page, { orderCounts: { tatBreached: 2 } });
  await page.goto('/');
  const popup = heading(page, 'Pending Orders!');
  await expect(popup).toBeVisible();
  // Escape must not put the popup away; the retailer has to go on through See Details.
  await page.keyboard.press('Escape');
  await expect(popup).toBeVisible();
  await button(page, 'See Details').click();
  await expect(tab(page, /Orders/)).toHaveAttribute('aria-selected', 'true');

  await tab(page, /Promote/).click();
  await expect(button(page, 'Share My Shop')).toBeVisible();
  // Seeing it hidden first shows that the popup below is a new one, brought by the six hours.
  await expect(popup).toBeHidden();
  await page.clock.fastForward(6 * HOUR_MS);
  await expect(popup).toBeVisible();
});

test('every press on a delisted shop leads to its re-activation, and back', async ({ page }) => {
  await signIn(page, { sample: 'delisted' });
  await page.goto('/');
  // Back returns to the home after each round, so the next name can be pressed from the same
  // place. The hidden button shows that the press really led away.
  for (const name of ['Activate Now', 'Share My Shop', 'Turn Your Shop Online']) {
    await button(page, name).click();
    await expect(button(page, name)).toBeHidden();
    await button(page, 'Back').click();
    await expect(button(page, name)).toBeVisible();
  }
});
