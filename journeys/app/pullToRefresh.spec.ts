import { button, pullDown } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

for (const by of ['touch', 'mouse'] as const) {
  test(`a list and a page load again when they are pulled by ${by}`, async ({ page }) => {
    const world = await signIn(page, { orders: [{ status: 'DELIVERED', customer: { name: 'Asha' } }] });
    const loads = async (path: string) => (await world.requests(path, 'GET')).length;
    await page.goto('/orders?orderStatus=closed');
    const row = button(page, /Asha/);
    await expect(row).toBeVisible();

    let listLoads = 0;
    let release = () => {};
    const held = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(/\/closed\?/, async (route) => {
      listLoads += 1;
      await held;
      await route.continue();
    });
    await pullDown(row, by, 40);
    await expect(page.getByRole('progressbar')).toBeHidden();
    await pullDown(row, by);
    await expect(page.getByRole('progressbar')).toBeVisible();
    release();
    await expect(page.getByRole('progressbar')).toBeHidden();
    // A pull that was too short must neither reload the list nor open the row under the finger.
    expect(listLoads).toBe(1);
    await expect(page).not.toHaveURL(/orders\/\d/);

    await row.click();
    const order = `/${world.shops[0]?.orders[0]?.orderId}`;
    const customer = page.getByText('Asha').filter({ visible: true }).first();
    await expect(row).toBeHidden();
    await expect(customer).toBeVisible();
    const before = await loads(order);
    await pullDown(customer, by);
    await expect.poll(() => loads(order)).toBe(before + 1);
  });
}
