import { button, holdBack, pullDown } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

const REDEEM = { path: '/store/wallet/redeem/*', method: 'POST', times: 1 };
const RECORDED = 'Your Order has been recorded!';
const FAILED = 'Error: Something Went Wrong. Please try again later';

const section = (page: Page, name: string) => page.getByRole('region', { name });
const redeem = (page: Page, name = '50 carry bags') =>
  button(page.getByRole('group', { name }), 'REDEEM').click();
const pill = (page: Page, coins: number) => button(page, `Get Coins: ${coins}`);

async function openHub(page: Page, wish: object) {
  const world = await signIn(page, { orderCounts: { tatBreached: 0 }, ...wish });
  await page.goto('/account');
  await button(page, /^Get Coins: [1-9]/).click();
  await expect(section(page, 'Rewards')).toBeVisible();
  return world;
}

async function closeWaitingDialog(page: Page) {
  await expect(page.getByRole('dialog').getByRole('progressbar')).toBeVisible();
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden({ timeout: 500 });
  }).toPass();
}

test('a slow redeem, pressed again on both screens, is sent once', async ({ page }) => {
  const world = await openHub(page, { coins: 450 });
  const release = await holdBack(page, /wallet\/redeem/);
  await redeem(page);
  await closeWaitingDialog(page);
  await redeem(page);
  await closeWaitingDialog(page);
  await button(section(page, 'Rewards'), 'View All').click();
  await expect(section(page, 'Rewards')).toBeHidden();
  await redeem(page);
  await closeWaitingDialog(page);
  release();

  await expect(page.getByText(RECORDED)).toBeVisible();
  await button(page, 'OKAY').click();
  await expect(pill(page, 250)).toBeVisible();
  await button(page, 'Back').click();
  await expect(section(page, 'Coin History')).toContainText(/50 carry bags-\s200/);
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await world.requests('/wallet/redeem/')).toMatchObject([{ body: { eventCode: 'carry_bags' } }]);
});

test('a redeem that is refused, hangs or loses its answer is told as it went', async ({ page }) => {
  await page.clock.install();
  const world = await openHub(page, { coins: 450 });
  const days = [
    [{ status: 400 }, FAILED, 450],
    [{ status: 503 }, FAILED, 450],
    [{ hang: true }, FAILED, 450],
    [{ breakOff: true }, RECORDED, 250],
  ] as const;
  for (const [index, [fault, told, coins]] of days.entries()) {
    await world.fault({ ...REDEEM, ...fault });
    await redeem(page);
    await expect.poll(() => world.requests('/wallet/redeem/')).toHaveLength(index + 1);
    if ('hang' in fault) await page.clock.fastForward(30_000);
    await expect(page.getByText(told)).toBeVisible();
    await button(page, 'OKAY').click();
    await expect(pill(page, coins)).toBeVisible();
  }
  expect(await world.requests('/wallet/redeem/')).toHaveLength(days.length);
});

test('tasks lead to the cards and to their pages, but not to unknown ones or the sign-in', async ({
  page,
}) => {
  const coinTasks = ['PromoteShop', 'Nowhere', 'Auth', 'Offers'].map((routeName) => ({
    code: routeName,
    name: `To ${routeName}`,
    coin: 5,
    routeName,
  }));
  const world = await openHub(page, { coinTasks });
  await button(section(page, 'Get Coins'), 'View All').click();
  await expect(section(page, 'Get Coins')).toBeHidden();
  for (const name of [/To Nowhere/, /To Auth/]) {
    await button(page, name).click();
    await expect(page.getByText('Error Occurred').last()).toBeVisible();
  }
  await button(page, /To PromoteShop/).click();
  const sheet = page.getByRole('dialog', { name: 'Promote Shop' });
  await expect(button(sheet, /share/i).first()).toBeVisible();
  await button(sheet, 'Close').click();

  await world.change({ coinTasks: coinTasks.slice(2) });
  await pullDown(button(page, /To PromoteShop/));
  await expect(button(page, /To PromoteShop/)).toBeHidden();
  await button(page, /To Offers/).click();
  await expect(button(page, /To Offers/)).toBeHidden();
});

test('the history repeats a month that failed, and drops the answer of an earlier choice', async ({
  page,
}) => {
  const world = await openHub(page, {});
  await button(section(page, 'Coin History'), 'View All').click();
  const moves = page.getByText('Card shared').filter({ visible: true });
  await expect(button(page, 'SEE ALL')).toBeVisible();
  await expect(moves.first()).toBeVisible();
  await world.fault({ path: '/store/wallet/transactions/*', status: 500, times: 1 });
  await button(page, /^20\d\d$/).click();
  await page.getByRole('radio', { name: '2023' }).click();
  await button(page, 'RETRY').click();
  await expect(page.getByText('No Data Found')).toBeVisible();
  const [, failed, repeated] = await world.requests('/wallet/transactions/');
  expect(failed?.path).toMatch(/month=\d+&year=2023/);
  expect(repeated?.path).toBe(failed?.path);

  const release = await holdBack(page, /transactions\/\d+$/);
  await button(page, 'SEE ALL').click();
  await button(page, 'MONTH').click();
  await page.getByRole('radio', { name: 'MAR' }).click();
  await expect(page.getByText('No Data Found')).toBeVisible();
  release();
  await page.unrouteAll({ behavior: 'wait' });
  await expect(page.getByText('No Data Found')).toBeVisible();
  await expect(moves).toHaveCount(0);
});
