import { button, holdBack } from '../controls';
import { openLink } from '../links';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const REFERRALS = '/*/storereferral/';
const contacts = [
  { givenName: 'Asha', familyName: null, numbers: ['+91 81234 56789'] },
  { givenName: 'Bai', familyName: 'Kirana', numbers: ['081234-56789', '7012345678'] },
];

async function fillIn(page: Page, contact: RegExp) {
  await button(page, /^Select from contacts/).click();
  await button(page, contact).click();
  await button(page, /^Select category/).click();
  await button(page, /GROCERY/)
    .first()
    .click();
}

test('a referral is refused in the server’s words, fails in the general ones, and then stands in the list', async ({
  page,
}) => {
  const world = await signIn(page, {
    addressBook: { contacts },
    remoteConfig: { refer_earn_meta: { discountAmount: 250 } },
  });
  // The request for the remote settings has no token, so this header names the world.
  await page.setExtraHTTPHeaders({ 'x-demo-world': world.world });
  await page.goto('/referral');
  await expect(page.getByText('Refer & Get ₹250')).toBeVisible();
  await expect(button(page, 'Check Referral Status')).toBeDisabled();
  await button(page, 'Refer Now').click();
  await button(page, 'Select from contacts').click();
  await expect(button(page, /\+91/)).toHaveText([/Asha\+91 8123456789$/, /Bai Kirana\+91 7012345678$/]);
  await button(page, /Asha\s*\+91/).click();
  await button(page, 'Select category').click();
  await button(page, /GROCERY/)
    .first()
    .click();
  await button(page, 'Submit Now').click();
  await button(page, 'Refer Another Shop').click();

  await fillIn(page, /Asha\s*\+91/);
  await button(page, 'Submit Now').click();
  await expect(page.getByRole('alert')).toHaveText('This shopkeeper has already been referred');

  await button(page, /^Select from contacts/).click();
  await button(page, /Bai Kirana/).click();
  await page.context().setOffline(true);
  await button(page, 'Submit Now').click();
  await expect(page.getByRole('alert')).toHaveText('Something went wrong. Retry');
  await page.context().setOffline(false);

  await world.fault({ path: REFERRALS, method: 'POST', breakOff: true });
  await button(page, 'Submit Now').dblclick();
  await button(page.getByRole('dialog', { name: 'Thank you for the referral!' }), 'Close').click();
  await button(page, 'Check Referral Status').click();
  await expect(page.getByText('Waiting')).toHaveCount(2);
  expect(
    (await world.requests('/storereferral/', 'POST')).map(({ body }) => [body?.name, body?.phoneNumber]),
  ).toEqual([
    ['Asha', '8123456789'],
    ['Asha', '8123456789'],
    ['Bai Kirana', '7012345678'],
  ]);
});

test('without contacts a shopkeeper is typed in, and the sheet stays while the server hangs', async ({
  page,
}) => {
  const world = await signIn(page, { addressBook: { answers: ['denied'] } });
  await world.fault({ path: '/*/reststoretype/', status: 500, times: 3 });
  await page.clock.install();
  await page.goto('/referral');
  await button(page, 'Refer Now').click();
  await button(page, 'Select from contacts').click();
  await expect(page.getByText('Access to Contacts Denied')).toBeVisible();
  await button(page, /^New Shopkeeper/).click();
  const form = page.getByRole('dialog', { name: 'Add New Shopkeeper' });
  await form.getByLabel('Shopkeeper’s Name').fill('Imran');
  await form.getByLabel('Shopkeeper’s Phone Number').pressSequentially('98x76501234');
  await button(page, 'Add Shopkeeper').click();
  await button(page, 'Select category').click();
  await button(page, /GROCERY/)
    .first()
    .click();

  await world.fault({ path: REFERRALS, method: 'POST', hang: true });
  await button(page, 'Submit Now').click();
  await expect.poll(() => world.requests('/storereferral/', 'POST')).toHaveLength(1);
  await button(page.getByRole('dialog', { name: 'Refer a Shop' }), 'Close').click();
  await page.clock.fastForward(30_000);
  await expect(page.getByRole('alert')).toHaveText('Something went wrong. Retry');
  await expect(button(page, 'Select from contacts: 9876501234')).toBeVisible();
});

test('a referral that is refused late is told over the page that is open by then', async ({ page }) => {
  const world = await signIn(page, { addressBook: { contacts } });
  await page.goto('/referral');
  await button(page, 'Refer Now').click();
  await fillIn(page, /Asha/);
  const release = await holdBack(page, /storereferral\/$/);
  await world.fault({ path: REFERRALS, method: 'POST', status: 500 });
  await button(page, 'Submit Now').click();
  await openLink(page, '/knowledge-center');
  await expect(page).toHaveURL(/knowledge/);
  release();
  await expect(page.getByRole('status')).toHaveText('Referral: Something went wrong. Retry');
});
