import en from '../../src/core/texts/en.json';
import hi from '../../src/core/texts/hi.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';
import { expectErrorToast, PROFILE_UPDATE, REQUEST_TIMEOUT_MS, updatesWith } from './shopForms';

const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();
const statusUpdates = (world: World) => updatesWith(world, 'isDelivering');

async function confirm(page: Page, texts = en) {
  await button(page, texts.TURN_SHOP_OFFLINE).click();
  await button(page, texts.TURN_OFFLINE.toUpperCase()).click();
}

test('in Hindi, the shop goes offline for two hours with the third try, and stays so', async ({ page }) => {
  const world = await signIn(page, { orders: [] });
  await page.addInitScript(() => window === window.top && localStorage.setItem('language', '"hi"'));
  await page.goto('/my-shop');
  await button(page, hi.ACCOUNT).click();
  await page.getByRole('switch').click();
  await choose(page, hi.TWO_HOURS);
  await expect(button(page, hi.TURN_SHOP_OFFLINE)).toBeDisabled();
  await choose(page, hi.NOT_IN_CITY);
  await world.fault({ ...PROFILE_UPDATE, status: 500, times: 2 });
  await confirm(page, hi);

  await expect(page.getByText(hi.OFFLINE, { exact: true })).toBeVisible();
  await expect(page.getByText(hi.ERROR_OCCURRED)).toHaveCount(0);
  const [first, ...repeats] = await statusUpdates(world);
  expect(repeats).toEqual([first, first]);
  expect(first).toMatchObject({
    isDelivering: false,
    isPermanentlyClose: false,
    turnOffReason: en.NOT_IN_CITY,
  });
  expect((Number(first?.shopTurnOnDate) - Date.now() / 1000) / 3600).toBeCloseTo(2, 1);

  await button(page, hi.BACK).click();
  await expect(page.getByText(hi.YOUR_SHOP_IS_OFFLINE, { exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByText(hi.YOUR_SHOP_IS_OFFLINE, { exact: true })).toBeVisible();
});

test('a reason of one’s own stays through updates that hang and fail; then the shop closes and reopens', async ({
  page,
}) => {
  const world = await signIn(page, {});
  await page.clock.install();
  await page.goto('/account');
  await page.getByRole('switch').click();
  await choose(page, 'Close permanently');
  await choose(page, 'Other');
  await expect(page.getByRole('radiogroup')).toHaveCount(0);
  const reason = page.getByPlaceholder('Write your reason here');
  await reason.fill('Moving on');
  await expect(button(page, 'Turn Shop Offline')).toBeDisabled();
  await reason.fill('Moving to Nashik');
  await world.fault({ ...PROFILE_UPDATE, hang: true, times: 1 });
  await world.fault({ ...PROFILE_UPDATE, status: 400, times: 2 });
  await confirm(page);

  await expect.poll(() => statusUpdates(world)).toHaveLength(1);
  await button(page, 'Close').click();
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expect(page.getByRole('status')).toHaveText('Error Occurred');
  await expect(reason).toHaveValue('Moving to Nashik');

  await world.fault({ ...PROFILE_UPDATE, breakOff: true, times: 1 });
  await confirm(page);
  await expect(page.getByRole('switch')).not.toBeChecked();
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
  expect((await statusUpdates(world)).slice(-2)).toMatchObject([
    { turnOffReason: 'Moving to Nashik', isPermanentlyClose: true },
    { isDelivering: true },
  ]);
});

test('the switch stays off through three failures, and goes on when only the answers are lost', async ({
  page,
}) => {
  const world = await signIn(page, { profile: { isDelivering: false } });
  await page.clock.install();
  await page.goto('/account');
  await expect(page.getByRole('switch')).not.toBeChecked();
  await world.fault({ ...PROFILE_UPDATE, hang: true, times: 1 });
  await world.fault({ ...PROFILE_UPDATE, status: 400, times: 2 });
  await page.getByRole('switch').click();
  await expect.poll(() => statusUpdates(world)).toHaveLength(1);
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expectErrorToast(page);
  await expect(page.getByRole('switch')).not.toBeChecked();

  await world.fault({ ...PROFILE_UPDATE, breakOff: true });
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
  expect(await statusUpdates(world)).toEqual(Array(6).fill({ isDelivering: true }));
  expect(await page.getByText('Error Occurred').count()).toBe(0);
});

test('a picked time that has passed is asked for again, and the reason stays', async ({ page }) => {
  const world = await signIn(page, {});
  await page.clock.setFixedTime('2030-05-01T10:00+05:30');
  await page.goto('/account');
  await page.getByRole('switch').click();
  await choose(page, 'Choose date and time');
  const time = page.locator('input[type=datetime-local]');
  await time.fill('2030-05-01T10:05');
  await button(page, 'OK').click();
  await choose(page, 'Shop closed for some time');
  await page.clock.setFixedTime('2030-05-01T10:06+05:30');
  await confirm(page);

  await time.fill('2030-05-02T09:00');
  await button(page, 'OK').click();
  await confirm(page);
  await expect(page.getByRole('switch')).not.toBeChecked();
  expect(await statusUpdates(world)).toMatchObject([
    {
      turnOffReason: 'Shop closed for some time',
      shopTurnOnDate: Date.parse('2030-05-02T09:00+05:30') / 1000,
    },
  ]);
});
