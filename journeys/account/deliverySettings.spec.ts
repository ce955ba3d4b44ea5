import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { field, heading, newShop, quiet, updatesWith } from './shopForms';

const RADIUS = 'Extended Radius (Km)';
const MOV = 'Minimum Order Value (MOV) (₹)';

test('a shop without slabs extends twice, and is asked before it delivers far away', async ({ page }) => {
  const world = await signIn(page, newShop());
  await page.goto('/delivery-settings');
  await expect(page.getByRole('dialog', { name: 'Want delivery support?' })).toBeVisible();
  await button(page, 'GO BACK').click();
  // The dialog keeps the focus until it has faded out, so wait for that.
  await expect(page.getByText('Want delivery support?')).toHaveCount(0);
  await expect(page.getByRole('radio')).toHaveCount(0);

  await button(page, /EXTEND DELIVERY RADIUS/).click();
  await button(page, /EXTEND DELIVERY RADIUS/).click();
  await expect(field(page, RADIUS).last()).toBeFocused();
  await expect(field(page, RADIUS).last()).toHaveValue('4.5');
  await field(page, RADIUS).last().fill('2');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toHaveText(['Please select a delivery time.', 'Invalid Range']);

  await field(page, RADIUS).last().fill('6');
  await button(page, 'Delivery Time: Select an option').click();
  await page.getByRole('radio', { name: 'Same Day' }).click();
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog', { name: 'Do Far-away Delivery?' })).toBeVisible();
  await button(page, 'GO BACK').click();
  await button(page, 'Save').click();
  await button(page, 'CONTINUE').click();

  await expect(page.getByRole('heading', { name: 'Delivery Radius', includeHidden: true })).toHaveCount(0);
  expect(await updatesWith(world, 'deliveryRadii')).toEqual([
    {
      isDeliverySupportOpted: false,
      homeDeliveryMinAmount: 0,
      deliveryRadii: [
        { radius: 500, amount: 0 },
        { radius: 2500, amount: 10 },
        { radius: 6000, amount: 20 },
      ],
      setupStages: { deliveryDetail: true },
      deliveryClass: 'SAMEDAY',
    },
  ]);
  await expect
    .poll(async () => JSON.stringify(await world.events('attribution')))
    .toContain('Delivery_Details_Submitted');
});

test('a minimum order value above the limit can be lowered, and edits outlast the terms and the video', async ({
  page,
}) => {
  const profile = { isDeliverySupportOpted: false, homeDeliveryMinAmount: 600 };
  const world = await signIn(page, { ...quiet, profile });
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/delivery-settings');
  await expect(page.getByText(/^Pro Tip: /).first()).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toHaveText('Minimum Order Value cannot be more than ₹250');
  await expect(page.getByRole('alert')).toBeInViewport({ ratio: 1 });
  await field(page, MOV).fill('200');

  await page.getByRole('radio', { name: 'Need delivery support' }).click();
  await page.getByRole('link', { name: 'Read Here' }).click();
  await expect(heading(page, 'Delivery Details')).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('radio', { name: 'Need delivery support' })).toBeChecked();
  await page.getByRole('radio', { name: 'I do my Own delivery' }).click();
  await expect(field(page, MOV)).toHaveValue('200');

  await button(page, /^Help video/i).click();
  await expect
    .poll(() => updatesWith(world, 'deliveryRadii'))
    .toMatchObject([{ homeDeliveryMinAmount: '200' }]);
  await expect(button(page, 'Save')).toBeHidden();
  await page.goBack();
  await expect(field(page, MOV)).not.toBeEditable();

  await page.getByRole('radio', { name: 'Need delivery support' }).click();
  await button(page, 'Save').click();
  await expect(heading(page, 'Delivery Details')).toBeHidden();
  expect((await updatesWith(world, 'isDeliverySupportOpted')).at(-1)).toEqual({
    isDeliverySupportOpted: true,
    setupStages: { deliveryDetail: true },
  });
});
