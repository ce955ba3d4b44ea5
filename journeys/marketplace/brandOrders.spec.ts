/*
 * Walks a retailer through the marketplace from product to cart, address and order, checking both
 * what the page shows and which requests reached the server. The openers sign in, prepare the
 * server's data and return a `World`, through which a test sets faults, acts as another party and
 * counts requests. A fault has to be set before the click whose request it should meet, and with
 * `times: 1` the following request goes through again. The `CHANGES` table feeds one loop at the
 * end, which puts every change in it through a refusal, a hang and a lost answer.
 */
import { button, holdBack, pullDown } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';
import {
  count,
  dialog,
  gateway,
  line,
  openAddresses,
  openBrands,
  openCheckout,
  openOrder,
  openShop,
  payBar,
  press,
  shown,
} from './buying';

/**
 * A locator is resolved anew at each use, so one constant made from this serves for several
 * openings of the dialog.
 */
const quantityField = (page: Page) => page.getByRole('dialog').getByLabel('Enter Qty');

/**
 * Stops with the new building name typed but not submitted, so that the caller can set a fault
 * before SUBMIT.
 */
async function editAddress(page: Page) {
  const world = await openAddresses(page);
  await button(dialog(page, 'Select Location'), 'Edit').click();
  await dialog(page, 'Manage Location').getByLabel('Building Name').fill('Shanti Kunj');
  return world;
}

/**
 * `getByLabel` also matches parts of a label. With `exact`, a short name such as 'City' can hit no
 * longer label, which would make `fill` fail for matching two fields.
 */
async function typeAddress(page: Page, buildingName: string) {
  const fields = {
    Address: 'Near the market',
    Locality: 'Aundh',
    'Flat Number': '2',
    'Building Name': buildingName,
    'Street Name': 'ITI Road',
    City: 'Pune',
    State: 'Maharashtra',
  };
  for (const [name, value] of Object.entries(fields))
    await page.getByLabel(name, { exact: true }).fill(value);
}

/**
 * The pincode comes first, because the field for the building name appears only after a successful
 * CHECK; `fill` waits for it. The form is left unsubmitted.
 */
async function openAddressForm(page: Page) {
  await press(page, 'ADD NEW ADDRESS');
  await dialog(page, 'Add Location').getByLabel('Pincode').fill('411007');
  await press(page, 'CHECK');
  await typeAddress(page, 'Shanti Sadan');
}

test('a product goes into the cart from its minimum on, and its dialog opens with what the cart holds', async ({
  page,
}) => {
  const world = await openShop(page, {}, /Sahyadri Foods/);
  const quantity = quantityField(page);
  await button(line(page), 'BUY NOW').click();
  // Five is below the product's minimum, so it can't be saved.
  await quantity.fill('5');
  await expect(button(page, 'SAVE')).toBeDisabled();
  // The '#' has to be dropped, which turns '1#2' into 12. The double click must still send one
  // request: a second one would make the list below [12, 12].
  await quantity.fill('1#2');
  await button(page, 'SAVE').dblclick();
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await press(page, /CHECKOUT$/);
  expect((await world.requests('/product/add')).map(({ body }) => body?.quantity)).toEqual([12]);

  await button(line(page), 'Edit: 12').click();
  // `fill` alone would fail if the dialog moved the focus while the old text is selected.
  await quantity.clear();
  await quantity.fill('20');
  await expect(quantity).toHaveValue('20');
  await press(page, 'SAVE');
  await expect(button(line(page), 'Edit: 20')).toBeVisible();
  await press(page, 'Back');
  await button(line(page), 'Edit: 20').click();
  await expect(quantity).toHaveValue('20');

  // Going back to a screen must not log a second load event.
  const opened = async () =>
    JSON.stringify(await world.events('engagement')).match(/(?<="SCREEN_LOAD"[^}]*)"Marketplace_[^}]*/g);
  // The way was brands, products, checkout and back to products. A load event for that return
  // would add a fourth entry with the brand's name. Polling allows for events that reach the
  // server after the screen has changed.
  await expect
    .poll(opened)
    .toEqual([
      '"Marketplace_Brands"',
      '"Marketplace_Products","brandName":"Sahyadri Foods"',
      '"Marketplace_Checkout"',
    ]);
});

test('a quantity that is typed while the last one is still being saved stays in its dialog', async ({
  page,
}) => {
  await openShop(page, {}, /Sahyadri Foods/);
  // From here on the answer to an add stays away until `letAnswer` is called, so both rounds of
  // the loop run while the first save is open.
  const letAnswer = await holdBack(page, '**/product/add');
  for (const quantity of ['12', '20']) {
    await button(line(page), 'BUY NOW').click();
    await quantityField(page).fill(quantity);
    // The second round ends with 20 typed and its dialog open, which is the state in which the
    // answer for 12 arrives. If that answer closed the dialog or put 12 into the field, the SAVE
    // below could not lead to 'Edit: 20'.
    if (quantity === '20') break;
    await press(page, 'SAVE');
    await press(page, 'Close');
  }
  letAnswer();
  await press(page, 'SAVE');
  await expect(button(line(page), 'Edit: 20')).toBeVisible();
});

test('only another brand in the cart offers to replace it', async ({ page }) => {
  const world = await openShop(page, { brandCart: {} }, /Mithaiwala/);
  async function add() {
    await button(line(page, 'Kaju Katli'), 'BUY NOW').click();
    await quantityField(page).fill('6');
    await press(page, 'SAVE');
  }
  await add();
  await button(page.getByRole('dialog', { name: 'Are you sure?' }), 'Close').click();
  // The add before this one was sent too and led to the offer, hence the count of two below. This
  // one fails with a plain 400, which has to close the dialog without offering a replacement.
  await world.fault({ path: '/*/product/add', status: 400, times: 1 });
  await add();
  await expect.poll(() => count(world, '/product/add')).toBe(2);
  await expect(button(page, 'SAVE')).toHaveCount(0);
  await expect(button(page, 'REPLACE')).toHaveCount(0);

  await add();
  // The delay keeps the reset under way during both clicks, so a button that stayed active would
  // send a second one.
  await world.fault({ path: '/*/reset', delayMs: 300 });
  await button(page, 'REPLACE').dblclick();
  await expect(button(line(page, 'Kaju Katli'), 'Edit: 6')).toBeVisible();
  expect(await count(world, '/reset')).toBe(1);
});

test('brands that could not be loaded are asked for again, also under a filled cart', async ({ page }) => {
  // On a small screen the checkout bar comes close to RETRY. Playwright clicks only where the
  // target itself receives the click, so the press below fails if the bar covers it.
  await page.setViewportSize({ width: 360, height: 640 });
  const world = await signIn(page, { orderCounts: { tatBreached: 0 }, brandCart: {} });
  await world.fault({ path: '/brand', status: 500, times: 1 });
  await openBrands(page);
  await expect(button(page, /CHECKOUT$/)).toBeVisible();
  await press(page, 'RETRY');
  await expect(button(page, /Sahyadri Foods/)).toBeVisible();
});

test('a product is added although the cart could not be loaded before', async ({ page }) => {
  const world = await signIn(page, { orderCounts: { tatBreached: 0 } });
  // Without `times` the fault lasts until `endFaults`, so the cart can't be loaded during the
  // first SAVE either.
  await world.fault({ path: '/brand-cart', status: 500 });
  await openBrands(page);
  await press(page, /Sahyadri Foods/);
  await button(line(page), 'BUY NOW').click();
  await quantityField(page).fill('12');
  await press(page, 'SAVE');
  await expect(shown(page, 'Oops! Something went wrong')).toBeVisible();
  await expect(button(page, 'SAVE')).toHaveCount(0);

  await world.endFaults();
  await button(line(page), 'BUY NOW').click();
  // Nothing is typed this time: the dialog has to open with the 12 of the failed attempt.
  await press(page, 'SAVE');
  await expect(button(line(page), 'Edit: 12')).toBeVisible();
  // One add in all means that the failed SAVE sent none.
  expect(await count(world, '/product/add')).toBe(1);
});

test('a first address is checked, added and edited, and the order goes there', async ({ page }) => {
  const world = await openCheckout(page, { hasAddress: false, paymentPreference: 'DIGITAL' });
  await payBar(page).click();
  await expect(shown(page, 'Please choose a delivery address')).toBeVisible();
  await press(page, 'Add New Address');
  await press(page, 'ADD NEW ADDRESS');
  // This pincode is refused, and the same form has to accept another one afterwards.
  await dialog(page, 'Add Location').getByLabel('Pincode').fill('110001');
  await press(page, 'CHECK');
  await expect(shown(page, /not serviceable/)).toBeVisible();
  await page.getByLabel('Pincode', { exact: true }).fill('411007');
  await press(page, 'CHECK');
  await typeAddress(page, 'Shanti Sadan');
  // Limited to GET, the fault spares the POST that saves the address and hits only the loading of
  // the list after it.
  await world.fault({ path: '/retailer/location', method: 'GET', status: 500, times: 1 });
  await press(page, 'SUBMIT');
  await expect(shown(page, /saved, but your addresses could not be loaded/)).toBeVisible();
  // The address is already saved, so this second SUBMIT may only load the list again. A repeated
  // POST would store the address twice, which the count of one below rules out.
  await press(page, 'SUBMIT');
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  expect(await count(world, '/retailer/location', 'POST')).toBe(1);
  await expect(page.getByText('Please choose a delivery address')).toHaveCount(0);

  await press(page, /Deliver to Shanti Sadan.*CHANGE$/);
  await press(page, 'Edit');
  await dialog(page, 'Manage Location').getByLabel('Building Name').fill('Shanti Kunj');
  // The cart has to get the new address even if the addresses can't be reloaded and the retailer closes the form.
  await world.fault({ path: '/retailer/location', method: 'GET', status: 500, times: 1 });
  await press(page, 'SUBMIT');
  await expect(shown(page, /saved, but your addresses could not be loaded/)).toBeVisible();
  await press(page, 'Close');
  // `press` takes the last button of a name, so the form has to be gone before the next 'Close'
  // can reach the dialog beneath it.
  await expect(button(page, 'SUBMIT')).toHaveCount(0);
  await press(page, 'Close');
  await page.getByRole('radio', { name: 'Cash on Delivery' }).click();
  await payBar(page).click();
  await button(gateway(page), 'Pay').click();
  await expect(page.getByText('Shanti Kunj', { exact: true })).toBeVisible();
});

test('a later page of orders that failed keeps the first, and the brand moves an order on', async ({
  page,
}) => {
  // Eleven orders are enough to make the list ask for a second page, whose first request fails.
  const world = await openShop(page, { brandOrders: Array(11).fill({}) });
  await world.fault({ path: '/brand-order/orders?*page=2*', status: 500, times: 1 });
  await press(page, 'YOUR ORDERS');
  const newest = button(page, /Order Id/).first();
  await expect(newest).toContainText('ORDER PLACED');
  await newest.click();
  await expect(shown(page, 'Order Summary')).toBeVisible();
  // The order changes only on the server. Going back has to show SHIPPED without a pull, while
  // DELIVERED comes while the list is open and needs one.
  await world.act('/brand-orders', { status: 'SHIPPED' });
  await press(page, 'Back');
  await expect(button(page, /SHIPPED/)).toBeVisible();
  await world.act('/brand-orders', { status: 'DELIVERED' });
  await pullDown(newest);
  await expect(button(page, /DELIVERED/)).toBeVisible();
  // A single turn of the wheel may not reach the end of the list, so scrolling is repeated until
  // RETRY is in view. The short timeout keeps each attempt brief.
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(button(page, 'RETRY')).toBeInViewport({ timeout: 300 });
  }).toPass();
  await press(page, 'RETRY');
  // The second page was asked for once before RETRY and once after it; a list that kept asking by
  // itself would add entries.
  await expect
    .poll(async () => (await world.requests('page=2')).map(({ status }) => status))
    .toEqual([500, 200]);
});

/**
 * One row of the table below. `begin` brings the page to the point just before the request, `ask`
 * sends it, and `done` finds something that exists only once the change has succeeded. The loop
 * expects `done` to match nothing after a failure, so a locator that matches earlier would break
 * the row.
 */
interface Change {
  fault: { path: string; method: string };
  begin: (page: Page) => Promise<World>;
  ask: (page: Page) => Promise<void>;
  /** Opens the form again after a failure that closes it. */
  reopen?: (page: Page) => Promise<void>;
  done: (page: Page) => ReturnType<Page['locator']>;
  /** The server's data can't show whether the change was saved, but repeating it is harmless. */
  isRepeated?: boolean;
}

const CHANGES: Record<string, Change> = {
  'a quantity': {
    fault: { path: '/*/product/add', method: 'POST' },
    async begin(page) {
      const world = await openShop(page, {}, /Sahyadri Foods/);
      await button(line(page), 'BUY NOW').click();
      await quantityField(page).fill('12');
      return world;
    },
    ask: (page) => press(page, 'SAVE'),
    // The quantity isn't typed again, so the dialog has to bring back the 12 that was refused.
    reopen: (page) => button(line(page), 'BUY NOW').click(),
    done: (page) => button(page, 'Edit: 12'),
  },
  'an offer': {
    fault: { path: '/*/offer/add', method: 'POST' },
    begin: (page) => openCheckout(page),
    ask: (page) => press(page, 'Apply'),
    done: (page) => page.getByText('Offer applied'),
  },
  'a new start of the cart': {
    fault: { path: '/*/reset', method: 'POST' },
    // Saving a product of another brand brings up the REPLACE offer, and only the reset that
    // follows it is put to the test.
    async begin(page) {
      const world = await openShop(page, { brandCart: {} }, /Mithaiwala/);
      await button(line(page, 'Kaju Katli'), 'BUY NOW').click();
      await quantityField(page).fill('6');
      await press(page, 'SAVE');
      return world;
    },
    ask: (page) => press(page, 'REPLACE'),
    done: (page) => button(page, 'Edit: 6'),
  },
  'a way of paying': {
    fault: { path: '/*/payment/update', method: 'PATCH' },
    begin: (page) => openCheckout(page),
    ask: (page) => page.getByRole('radio', { name: 'Cash on Delivery' }).click(),
    // `checked: true` is part of the match, so a refused choice has to lose its mark again or the
    // loop finds it done too early.
    done: (page) => page.getByRole('radio', { name: 'Cash on Delivery', checked: true }),
  },
  'an order': {
    fault: { path: '/brand-order/create', method: 'POST' },
    begin: (page) => openCheckout(page),
    ask: (page) => payBar(page).click(),
    done: (page) => button(gateway(page), 'Pay'),
    isRepeated: true,
  },
  'a check of a pincode': {
    fault: { path: '/brand/serviceability/*', method: 'GET' },
    async begin(page) {
      const world = await openAddresses(page);
      await press(page, 'ADD NEW ADDRESS');
      await dialog(page, 'Add Location').getByLabel('Pincode').fill('411007');
      return world;
    },
    ask: (page) => press(page, 'CHECK'),
    done: (page) => page.getByLabel('Building Name'),
    isRepeated: true,
  },
  'a new address': {
    fault: { path: '/retailer/location', method: 'POST' },
    async begin(page) {
      const world = await openCheckout(page);
      await press(page, /CHANGE$/);
      await openAddressForm(page);
      return world;
    },
    ask: (page) => press(page, 'SUBMIT'),
    // Matches the body only when no modal is left in it, which turns the closing of all dialogs
    // into something that can be counted.
    done: (page) => page.locator('body:not(:has([aria-modal]))'),
  },
  'a choice of address': {
    fault: { path: '/*/address-update', method: 'PATCH' },
    begin: openAddresses,
    ask: (page) => page.getByRole('radio', { name: /Ganga Bhavan/ }).click(),
    done: (page) => page.getByRole('radio', { name: /Ganga Bhavan/, checked: true }),
  },
  'an edit of an address': {
    fault: { path: '/retailer/location/*', method: 'PATCH' },
    begin: editAddress,
    ask: (page) => press(page, 'SUBMIT'),
    done: (page) => page.getByRole('radio', { name: /Shanti Kunj/, checked: true }),
  },
  'the renewal of the cart’s edited address': {
    fault: { path: '/*/address-update', method: 'PATCH' },
    begin: editAddress,
    ask: (page) => press(page, 'SUBMIT'),
    // Begins and asks like the row above, but the fault meets the later request that gives the
    // cart the edited address. The dialog counts only once no input is left on the page, so an
    // edit form that is still open doesn't pass for success.
    done: (page) => page.locator('body:not(:has(input))').getByRole('dialog', { name: 'Select Location' }),
  },
  'a deletion of an address': {
    fault: { path: '/retailer/location/*', method: 'DELETE' },
    async begin(page) {
      const world = await openAddresses(page);
      await press(page, /other options/i);
      await press(page, 'DELETE');
      return world;
    },
    ask: (page) => button(dialog(page, 'Manage Location'), 'DELETE').click(),
    // The dialog is there from the start; it matches only after the deleted address has left its
    // text.
    done: (page) => dialog(page, 'Select Location').filter({ hasNotText: 'Ganga Bhavan' }),
  },
  'a payment of the rest': {
    fault: { path: '/brand-order/payment/create', method: 'POST' },
    begin: (page) => openOrder(page, { pending: 300 }),
    ask: (page) => press(page, 'PAY NOW'),
    done: (page) => button(gateway(page), 'Pay'),
    isRepeated: true,
  },
  'a rejection': {
    fault: { path: '/brand-order/*', method: 'PATCH' },
    async begin(page) {
      const world = await openOrder(page, { status: 'DELIVERED' });
      await press(page, 'REJECT');
      await page.getByRole('radio', { name: 'Came too late' }).click();
      return world;
    },
    // The double click must count as one request, or the loop's exact counts fail.
    ask: (page) => button(page, 'REJECT ORDER').dblclick(),
    done: (page) => page.getByText('Reason: Came too late'),
  },
};

// Makes one test for each row. The count of requests grows by one with each trouble: 1 after the
// refusal, 2 after the hang, 3 after the lost answer, and 4 where the retailer has to ask again.
for (const [name, { fault, begin, ask, reopen, done, isRepeated }] of Object.entries(CHANGES)) {
  test(`${name} is refused, hangs, and is done when only its answer gets lost`, async ({ page }) => {
    await page.clock.install();
    const world = await begin(page);
    const told = page.getByRole('alert').or(page.getByRole('status')).filter({ visible: true });
    const sent = () => count(world, fault.path.replace(/^\/\*|\*$/, ''), fault.method);

    for (const [turn, trouble] of [{ status: 400 }, { hang: true }].entries()) {
      await world.fault({ ...fault, ...trouble, times: 1 });
      await ask(page);
      // The request has to be out before the clock jumps, because the time limit that ends a
      // hanging request starts with it.
      await expect.poll(sent).toBe(turn + 1);
      if (trouble.hang) await page.clock.fastForward(30_000);
      await expect(told.first()).toBeVisible();
      await expect(done(page)).toHaveCount(0);
      await page.clock.fastForward(5000);
      await reopen?.(page);
    }

    // Here the server carries out the change and only the answer is missing. The page has to find
    // out from the server's data that it is done, without sending the change again.
    await world.fault({ ...fault, breakOff: true, times: 1 });
    await ask(page);
    if (isRepeated) {
      await expect.poll(sent).toBe(3);
      // For a repeated change the retailer is told of the trouble and asks once more, which has to
      // succeed.
      await expect(told.first()).toBeVisible();
      await ask(page);
    }
    await expect(done(page)).toBeVisible();
    expect(await sent()).toBe(isRepeated ? 4 : 3);
  });
}
