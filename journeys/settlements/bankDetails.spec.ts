import en from '../../src/core/texts/en.json';
import hi from '../../src/core/texts/hi.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const VERIFICATION = '/homedelivery/v1/autobankverification/';
const NO_ACCOUNT = { profile: { account: null, setupCompleted: false, setupStages: { bankDetail: false } } };

async function saveAccount(page: Page, number: string, texts = en) {
  await page.getByLabel(texts.BANK_ACCOUNT_NUMBER, { exact: true }).fill(number);
  await page.getByLabel(texts.CONFIRM_BANK_ACCOUNT_NUMBER).fill(number);
  await page.getByLabel(texts.BANK_IFSC_CODE).fill('hdfc0000123');
  await button(page, texts.SAVE_DETAILS_BTN).dblclick();
}

test('a new account is checked, saved and verified, and shows masked after a restart', async ({ page }) => {
  const world = await signIn(page, { profile: { ...NO_ACCOUNT.profile, language_selected: 'hi' } });
  await page.addInitScript(() => localStorage.setItem('language', '"hi"'));
  await world.fault({ path: VERIFICATION, delayMs: 300 });
  await page.goto('/bank-details');
  await saveAccount(page, '12345678', hi);
  await expect(page.getByText(hi.ERROR_ACCOUNT_NUMBER_LENGTH)).toBeVisible();
  await saveAccount(page, '123456789', hi);
  await expect(page.getByText(hi.BANK_DETAILS_APPROVAL_DESC2)).toBeVisible();
  const saves = (await world.requests('/store/', 'PATCH')).filter(({ body }) => body?.bank);
  expect(saves.map(({ body }) => body)).toMatchObject([
    {
      account: { accountNumber: '123456789', ifscCode: 'hdfc0000123', proofType: 'CANCELLED_CHEQUE' },
      setupStages: { bankDetail: true },
      bank: { status: 'PENDING' },
    },
  ]);
  await button(page, hi.OK.toUpperCase()).click();
  await expect(button(page, /APPROVED.*1234xxxxx/)).toBeVisible();

  await page.goto('/settlements');
  await button(page, hi.BACK).click();
  await button(page, new RegExp(hi.BANK_DETAILS_AND_UPI)).click();
  await expect(button(page, /APPROVED.*1234xxxxx/)).toBeVisible();
});

for (const [what, trouble, told] of [
  ['whose answer is lost', { breakOff: true }, en.BANK_DETAILS_APPROVAL_DESC2],
  ['that fails', { status: 500 }, en.BANK_DETAILS_APPROVAL_HEADER1],
  ['that hangs', { hang: true }, en.BANK_DETAILS_APPROVAL_HEADER1],
] as const) {
  test(`a verification ${what} ends in "${told}" and keeps what was typed`, async ({ page }) => {
    await page.clock.install();
    const world = await signIn(page, NO_ACCOUNT);
    await world.fault({ path: VERIFICATION, ...trouble });
    await page.goto('/bank-details');
    await saveAccount(page, '123456789');
    await expect.poll(() => world.requests(VERIFICATION)).toHaveLength(1);
    if ('hang' in trouble) await page.clock.fastForward(30_000);
    await expect(page.getByText(told)).toBeVisible();
    await expect(page.getByLabel(en.BANK_IFSC_CODE)).toHaveValue('hdfc0000123');
  });
}

test('an account that fails its check is told on any page, since the money waits', async ({ page }) => {
  const world = await signIn(page, NO_ACCOUNT);
  await world.fault({ path: VERIFICATION, delayMs: 1000 });
  await page.goto('/bank-details');
  await saveAccount(page, '1234567890');
  await expect.poll(() => world.requests(VERIFICATION)).toHaveLength(1);
  await button(page, 'Back').click();
  await expect(page.getByText('Bank Details: Could not Validate')).toBeVisible();
});

test('an open form doesn’t save its account over the one from another phone', async ({ page }) => {
  const world = await signIn(page, {});
  await page.goto('/bank-details');
  const number = page.getByLabel(en.BANK_ACCOUNT_NUMBER, { exact: true });
  await expect(number).not.toHaveValue('');
  await world.change({ profile: { account: { accountNumber: '987654321' } } });
  await button(page, en.SAVE_DETAILS_BTN).click();
  await expect(page.getByText(en.BANK_DETAILS_CHANGED)).toBeVisible();
  await expect(number).toHaveValue('987654321');
  expect((await world.requests('/store/', 'PATCH')).filter(({ body }) => body?.bank)).toEqual([]);
});

test('a rejected account: each photo keeps its place, and the same account goes to review', async ({
  page,
}) => {
  const world = await signIn(page, {
    profile: {
      account: { bankAccountStatus: 'DENIED' },
      kyc: { panNumber: 'ABCDE1234F', panHolderName: 'Ramesh' },
    },
  });
  await page.goto('/bank-details');
  await expect(page.getByText(en.BANK_DETAILS_REJECTED_1)).toBeVisible();
  const uploads: ((url: string) => void)[] = [];
  await page.route('**/auxiliaryservice/**', (route) => {
    uploads.push((url) => route.fulfill({ json: { url } }));
  });
  for (const invitation of [en.UPLOAD_IMAGE_PROOF, en.UPLOAD_PAN_CARD_PHOTO]) {
    await button(page, new RegExp(invitation)).click();
    const chooser = page.waitForEvent('filechooser');
    await button(page, en.CHOOSE_FROM_LIBRARY_STR).click();
    await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
    await expect(button(page, new RegExp(invitation))).toBeDisabled();
    // The next photo's sheet has the same buttons.
    await expect(button(page, en.CHOOSE_FROM_LIBRARY_STR)).toBeHidden();
  }
  await expect.poll(() => uploads.length).toBe(2);
  uploads[0]?.('/cheque.jpg');
  await expect(page.getByText(en.IMAGE_UPLOADED)).toHaveCount(1);
  uploads[1]?.('/pan.jpg');
  await button(page, /Cancelled Cheque/).click();
  await page.getByText(en.BANK_PASSBOOK).click();
  await button(page, en.SAVE_DETAILS_BTN).click();
  await expect(page.getByText(en.OUR_TEAM_WILL_REVIEW)).toBeVisible();
  expect((await world.requests('/store/', 'PATCH')).at(-1)?.body).toMatchObject({
    account: { cancelledChequeUrl: '/cheque.jpg', proofType: 'BANK_PASSBOOK' },
    kyc: { panImage: '/pan.jpg' },
  });
  expect(await world.requests(VERIFICATION)).toEqual([]);
});
