import { expect, type Page, test } from '@playwright/test';
import { button } from '../controls';
import { signIn } from '../retailer';

/** Signs in to a shop with this one order of Asha's and opens it from the list. */
async function openOrder(page: Page, order: object, list = 'new') {
  const retailer = await signIn(page, { orders: [{ customer: { name: 'Asha Rao' }, ...order }] });
  await page.goto(`/orders?orderStatus=${list}`);
  await button(page, /Asha Rao/)
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Order Details' })).toBeVisible();
  const act = (what: object) => retailer.act(`/orders/${retailer.shops[0]?.orders[0]?.orderId}`, what);
  return { ...retailer, act };
}

const toorDal = { name: 'Toor Dal', quantity: 2, sellingPrice: 50, mrp: 60 };

test('a new order is accepted after a warning, and earns five coins', async ({ page }) => {
  const { requests } = await openOrder(page, {});
  await button(page, /Confirm Order/).click();
  await expect(page.getByText('Important!')).toBeVisible();
  expect(await requests('/accept')).toEqual([]);
  await button(page.getByRole('dialog'), 'CONFIRM ORDER').click();
  await expect(page.getByRole('status').getByText('+5')).toBeVisible();
  await expect(button(page, 'Mark as Dispatched')).toBeVisible();
  expect(await requests('/accept')).toHaveLength(1);
  expect(await requests('/wallet/redeem')).toMatchObject([{ body: { eventCode: 'accept_order' } }]);
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'In-Progress' }).click();
  await expect(button(page, /Asha Rao/)).toBeVisible();
});

test('the warning before an order is confirmed comes three times in all, also over restarts', async ({
  page,
}) => {
  await openOrder(page, {});
  for (let showing = 1; showing <= 3; showing += 1) {
    await button(page, /Confirm Order/).click();
    await button(page, /Dismiss/i).click();
    await page.reload();
  }
  await button(page, /Confirm Order/).click();
  await expect(button(page, 'Mark as Dispatched')).toBeVisible();
});

test('a changed quantity outlives a refused and an unchanged price, a visit elsewhere, and is sent once', async ({
  page,
}) => {
  const { requests } = await openOrder(page, {
    retailer_products: [toorDal],
    isPrescription: true,
    prescriptions: [],
  });
  await button(page, 'Qty +').click();
  await button(page, 'CONTINUE').click();
  await expect(page.getByText('₹150', { exact: true })).toBeVisible();

  const price = page.getByLabel('Selling Price (₹)');
  await button(page, /price/i).click();
  await expect(price).toBeFocused();
  await price.fill('99');
  await button(page, /Update/i).click();
  await expect(page.getByText(/should not be greater than MRP/)).toBeVisible();
  await button(page, /price/i).click();
  await expect(price).toHaveValue('50');
  await button(page, /Update/i).click();

  await button(page, /View Prescriptions/i).click();
  await page.goBack();
  await button(page, /Submit Changes/).click();
  await button(page, /Confirm Order/i).click();
  await expect(page.getByText('Waiting for customer’s approval')).toBeVisible();
  const modifications = await requests('/modifications');
  expect(modifications).toMatchObject([{ body: { retailerProducts: [{ quantity: 3, sellingPrice: 50 }] } }]);
});

test('what a change adds to a paid order is paid late, and then the order goes on', async ({ page }) => {
  const order = { retailer_products: [toorDal], payment: { mode: 'DIGITAL', status: 'PAID' } };
  const { act } = await openOrder(page, order);
  await button(page, 'Qty +').click();
  await button(page, 'CONTINUE').click();
  await button(page, /Submit Changes/).click();
  await button(page, /Confirm Order/i).click();
  await button(page, /Okay/i).click();
  await expect(button(page, /Awaiting Approval/i)).toBeDisabled();
  await act({ customer: 'approve' });
  await page.reload();
  await expect(button(page, /Waiting for Payment/i)).toBeDisabled();
  await act({ customer: 'pay' });
  await page.reload();
  await expect(page.getByText(/₹150/).first()).toBeVisible();
  await expect(button(page, 'Mark as Dispatched')).toBeEnabled();
});

test('an order that the customer cancelled meanwhile is not changed any more', async ({ page }) => {
  const { act } = await openOrder(page, {
    retailer_products: [toorDal],
    isPrescription: true,
    prescriptions: [],
  });
  await button(page, 'Qty +').click();
  await button(page, 'CONTINUE').click();
  await act({ customer: 'cancel' });
  await button(page, /View Prescriptions/i).click();
  await page.goBack();
  await expect(page.getByText('This order has changed.')).toBeVisible();
  await button(page, /Okay/i).click();
  await expect(page.getByText('ORDER CANCELLED', { exact: true })).toBeVisible();
});

test('a custom item needs a price before the order can go on', async ({ page }) => {
  const { requests } = await openOrder(page, { custom_products: [{ name: 'Fresh coconut' }] });
  await button(page, /Got It!/i).click();
  await expect(button(page, /Submit Changes/)).toBeDisabled();
  await button(page, /Add Price/i).click();
  await page.getByLabel(/^Selling Price/).fill('45');
  await page.getByLabel(/^Unit/).fill('1 piece');
  await button(page, /Update/i).click();
  await button(page, /Submit Changes/).click();
  await button(page, /Confirm Order/i).click();
  await expect(page.getByText('Waiting for customer’s approval')).toBeVisible();
  expect(await requests('/modifications')).toMatchObject([
    { body: { customRetailerProducts: [{ quantity: 1, sellingPrice: 45 }] } },
  ]);
});

test('the shop’s own rider brings an order to the customer', async ({ page }) => {
  const { requests, events } = await openOrder(page, { status: 'READY TO SHIP' }, 'progress');
  await button(page, 'Mark as Dispatched').click();
  await expect(page.getByText('Order Dispatched')).toBeVisible();
  await button(page, 'Mark as Delivered').click();
  await expect(page.getByText('SUCCESSFULLY DELIVERED')).toBeVisible();
  expect((await requests('/status/update')).map(({ body }) => body?.deliveryStatus)).toEqual([
    'OUT FOR DELIVERY',
    'DELIVERED',
  ]);
  const reported = async () => JSON.stringify(await events('attribution'));
  await expect.poll(reported).toMatch(/Marked_As_Dispatched.*Order_Delivered/s);
});

test('a delivery partner who could not be found at first fetches the order', async ({ page }) => {
  const deliveryDetails = { isDeliveredByPartner: true, deliveryPartnerDetails: { status: 'RETRY' } };
  const order = { status: 'READY TO SHIP', deliveryDetails };
  const { act } = await openOrder(page, order, 'progress');
  await expect(page.getByText('Could not find a delivery partner')).toBeVisible();
  await button(page, /Keep Searching/i).click();
  await expect(page.getByText('We will notify you once a delivery partner is available')).toBeVisible();
  await act({ partner: 'assigned', etaMinutes: 12 });
  await page.reload();
  await expect(page.getByRole('timer')).toHaveText(/^00:1[12]:\d\d$/);
  await act({ partner: 'picked up' });
  await act({ partner: 'delivered' });
  await page.reload();
  await expect(page.getByText('SUCCESSFULLY DELIVERED')).toBeVisible();
});
