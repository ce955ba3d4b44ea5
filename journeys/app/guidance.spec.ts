import { button } from '../controls';
import { expect, type Locator, type Page, test } from '../play';
import { signIn } from '../retailer';

const step = (page: Page, name: string) => page.getByRole('dialog', { name });

/** Signs in on a phone where the coach marks are still to be shown, after the welcome. */
async function signInAnew(page: Page, wish: object) {
  await signIn(page, wish);
  await page.addInitScript(() => {
    if (window !== window.top || localStorage.getItem('isUserWelcomed')) return;
    localStorage.setItem('isUserWelcomed', 'true');
    localStorage.removeItem('coachMarks');
  });
}

async function expectOver(drawing: Locator, control: Locator) {
  const middleOf = async (element: Locator) => {
    const { y = Number.NaN, height = 0 } = (await element.boundingBox()) ?? {};
    return y + height / 2;
  };
  await expect
    .poll(async () => Math.abs((await middleOf(drawing)) - (await middleOf(control))))
    .toBeLessThan(12);
}

test('a shop that is still to be set up is shown where to go on and where to get help, once', async ({
  page,
}) => {
  const profile = { onHomeDelivery: false, setupCompleted: false, setupStages: { deliveryDetail: false } };
  await signInAnew(page, { profile });
  await page.goto('/my-shop');
  const nextStage = button(page, /^Next:/);
  await expectOver(step(page, 'Complete Your Shop!').getByText(/^Next:/), nextStage.getByText(/^Next:/));
  await button(page, /^Complete Your Shop!/).click();
  await expectOver(step(page, 'Chat With Us!').getByText('Help'), button(page, 'Support'));
  await button(page, /^Chat With Us!/).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.reload();
  await nextStage.click({ trial: true });
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a live shop is shown its orders and its coins, and then how to take an order', async ({ page }) => {
  await signInAnew(page, { orders: [{ customer: { name: 'Asha Rao' } }] });
  await page.goto('/my-shop');
  await button(page, /^New Order! This number/).click();
  await expectOver(step(page, 'Earn Coins!').getByText('205'), button(page, /^Get Coins/));
  await page.mouse.click(180, 600);
  await button(page, 'Got It!').click();

  await page.getByRole('tab', { name: 'Orders' }).click();
  await button(page, /^New Order! Tap to see/).click();
  await button(page, /Asha Rao/).click();
  // The coach mark shows a drawing of the button, and pressing the drawing must not accept the order.
  await expect(step(page, 'Confirm this Order!')).toBeVisible();
  await page.mouse.click(270, 710);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, /^Confirm Order/)).toBeEnabled();
});

test('the steps of the catalogue stand on the first product and on its prices', async ({ page }) => {
  await signInAnew(page, {});
  await page.goto('/products/smart-catalog');
  await expectOver(
    step(page, 'Edit Price!').getByText('500g').locator('../../../..'),
    page.getByRole('group').first(),
  );
  await button(page, /^Edit Price!/).click();

  await button(page, /^Get Coins/).click();
  await button(page, /Check your prices/).click();
  await button(page, /^Update all prices!/).click();
  await button(page, 'Edit Prices').first().click();
  const drawn = step(page, 'Suggested Selling Price!').locator('input').last();
  await expectOver(drawn, page.getByLabel(/^Selling Price/).first());
});

test('a step never lies over the re-activation of a delisted shop', async ({ page }) => {
  await signInAnew(page, { sample: 'delisted', orders: [{}] });
  await page.goto('/orders?orderStatus=new');
  await button(page, /^New Order!/).click();
  await expect(page.getByRole('heading', { name: 'Activate Your Shop' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Back').click();
  await expect(step(page, 'New Order!')).toBeVisible();
});

test('a call that could not be asked for is not promised while its dialog slides away', async ({ page }) => {
  const { fault } = await signIn(page, { isVerificationCallDue: true });
  await fault({ path: '/homedelivery/v1/shopsignupcallverification/*', method: 'POST', status: 500 });
  await page.goto('/orders?orderStatus=new');
  await button(page, 'Support').click();
  await button(page, 'Get Verification Call').click();
  const dialog = page.getByRole('dialog', { name: 'Support', exact: true });
  await expect(dialog).toContainText('Oops! Something went wrong');

  const told = await dialog.evaluateHandle((element) => {
    const texts: (string | null)[] = [];
    new MutationObserver(() => texts.push(element.textContent)).observe(element, {
      childList: true,
      subtree: true,
    });
    return texts;
  });
  await button(dialog, 'Close').click();
  await expect(page.getByText('Get Support')).toBeHidden();
  await expect(dialog).toBeHidden();
  expect((await told.jsonValue()).join()).not.toContain('You will get a verification call');
});
