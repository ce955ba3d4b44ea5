/*
 * Takes a retailer's own product through its form: handing it in, changing variants, photo and
 * stock, archiving it, and opening the form when its categories fail to load. A test signs in to a
 * world, spoils chosen requests with world.fault or a route of its own, and works the page as a
 * user would. It then compares the page with what the marketplace holds, which held reads
 * directly. Where a request hangs, the page's clock is installed first, and is moved on by
 * REQUEST_TIMEOUT_MS only after the request has been logged.
 */
import { REQUEST_TIMEOUT_MS } from '../../src/core/api/http';
import type { StoreProduct } from '../../src/core/api/types/catalogue';
import { button, holdBack } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import type { World } from '../world';

const NAME = 'Ghar Ka Atta';
const CREATE = '/search/retailerproductvariant';
const PATCH = '/homedelivery/v1/retailerproductvariant/*';

const card = (page: Page, number: number) => page.getByRole('group', { name: `Variant ${number}` });
const toast = (page: Page) => page.getByRole('status').filter({ hasText: 'Error Occurred' });
const row = (page: Page) => page.getByRole('group', { name: NAME });

/**
 * Reads the first shop of the marketplace, not the page. A product that is still in review is
 * found under inReview, so product is undefined until its release.
 */
async function held({ read }: World) {
  const [shop] = await read<Record<'products' | 'inReview', StoreProduct[]>[]>('/catalogue');
  return { product: shop?.products.find(({ isCustomProduct }) => isCustomProduct), inReview: shop?.inReview };
}

/**
 * Gives the pack sizes in the order in which the marketplace holds them, such as [1, 2, 10].
 */
const sizes = async (world: World) => (await held(world)).product?.variants?.map(({ unit }) => unit);

/**
 * Takes kilograms, MRP and selling price in this order; a missing one empties its field. The radio
 * is looked up on the page because the choice opens outside the card. The anchor in /^Price/ keeps
 * that label from matching 'Selling Price' as well.
 */
async function fillVariant(page: Page, number: number, [kilograms, mrp, sellingPrice]: string[]) {
  const variant = card(page, number);
  await variant.getByLabel('Unit Qty').fill(kilograms ?? '');
  await button(variant, 'Unit').click();
  await page.getByRole('radio', { name: 'Kilogram (Kg)' }).click();
  await variant.getByLabel(/^Price/).fill(mrp ?? '');
  await variant.getByLabel('Selling Price').fill(sellingPrice ?? '');
}

/**
 * Fills in all that the form demands except the photo, with one variant of 5 kg at 240, below its
 * MRP of 250.
 */
async function describeProduct(page: Page) {
  await page.getByLabel('Product Name').fill(NAME);
  await button(page, 'Unit of Measurement').click();
  await page.getByRole('radio', { name: 'Weight (Kg/g)' }).click();
  await button(page, 'Primary Category').click();
  await button(page.getByRole('dialog'), /^Atta/).click();
  await fillVariant(page, 1, ['5', '250', '240']);
}

async function pickPhoto(page: Page, control: string) {
  await button(page, control).click();
  // The wait begins before the press that opens the chooser, or the event could be missed. It is
  // not awaited here, since the chooser cannot come until that press.
  const chooser = page.waitForEvent('filechooser');
  await button(page, /Choose from/i).click();
  await (await chooser).setFiles('src/assets/icon.png');
}

async function choosePhoto(page: Page) {
  await pickPhoto(page, 'Upload Photo');
  // The preview is named after the product, so the name has to be typed before the photo is
  // chosen.
  await expect(page.getByRole('img', { name: NAME })).toBeVisible();
}

/** Opens the form of a custom product with packs of 1 and 2 kg. */
async function openForm(page: Page, wish: object = {}) {
  const products = [{ name: NAME, isCustom: true, packs: [{}, {}] }];
  // The wish is spread last, so a test can replace the products or the orders as well as add
  // settings.
  const world = await signIn(page, { products, orders: [], ...wish });
  await page.goto('/products/atta-rice-dal');
  await button(row(page), /^Edit$/i).click();
  await expect(card(page, 2)).toBeVisible();
  return world;
}

/** An update sends two requests to the same address. This makes one of them fail, and only this many times. */
function spoil(page: Page, which: 'addition' | 'change', how: 'refused' | 'lost', times: number) {
  // Counts down over all requests of this route, and only for those of the chosen kind. At 0 they
  // pass through again.
  let left = times;
  return page.route('**/v1/retailerproductvariant/*', async (route) => {
    const request = route.request();
    const isAddition = request.postDataJSON()?.action === 'ADD_VARIANT';
    // The action in the body tells the two PATCH requests apart; a body without ADD_VARIANT counts
    // as the change. What is not to be spoiled falls back to the handlers set earlier, or to the
    // network.
    if (request.method() !== 'PATCH' || isAddition !== (which === 'addition') || left === 0)
      return route.fallback();
    left -= 1;
    if (how === 'refused') return route.fulfill({ status: 400, json: {} });
    // A lost answer differs from a refusal: the marketplace carries out the request first, and
    // only then is the connection dropped. A refused request is answered here and never reaches
    // it.
    await route.fetch();
    return route.abort();
  });
}

test('a product is handed in, released, and gets its new variant once though the update fails', async ({
  page,
}) => {
  const world = await signIn(page, {
    products: [],
    profile: { setupCompleted: false, setupStages: { productAdd: false } },
  });
  await page.goto('/products/add');
  await expect(button(page, 'Add Product')).toBeDisabled();
  await describeProduct(page);
  await button(page, 'Secondary Category').click();
  await page.getByRole('radio', { name: /Flours/ }).click();
  await button(page, 'ADD ANOTHER VARIANT').click();
  // The second variant gets 5 kg like the first, which brings up the message about equal
  // quantities further down.
  await fillVariant(page, 2, ['5', '100', '35']);

  await button(page, 'Add Product').click();
  await button(page, 'CONTINUE').click();
  await expect(page.getByText('Image is required')).toBeVisible();
  await choosePhoto(page);
  await card(page, 2).getByLabel('Selling Price').fill('36');
  await page.getByLabel('Product Name').click();
  await button(page, 'Add Product').click();
  await expect(card(page, 2).getByRole('alert')).toHaveText('Two variants cannot have the same Unit Qty');
  // The whole message has to be on the screen, so a press that finds an error must also bring it
  // into view.
  await expect(card(page, 2).getByRole('alert')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Image is required')).toBeHidden();
  await card(page, 2).getByLabel('Unit Qty').fill('2');
  await button(page, 'Add Product').dblclick();
  await expect(page.getByText('In Review!')).toBeVisible();
  // One entry shows that the double press handed in one product. The 2 kg pack comes first though
  // it was typed second: variants go out sorted by size.
  expect((await world.requests(CREATE, 'POST')).map(({ body }) => body)).toMatchObject([
    {
      displayName: NAME,
      ingredientType: 'VEG',
      categories: ['atta-flours'],
      variants: [
        { unit: '2', unitOfMeasurement: 'KGs', mrp: 100, sellingPrice: 36 },
        { unit: '5', unitOfMeasurement: 'KGs', mrp: 250, sellingPrice: 240 },
      ],
    },
  ]);
  await expect
    .poll(() => world.requests('/v1/store/', 'PATCH'))
    .toMatchObject([{ body: { setupStages: { productAdd: true } } }]);

  // Until the release the product is only in review. The row and the later reads of held need it
  // among the shop's products.
  await world.act('/catalogue/release');
  await button(page, 'OKAY').click();
  await button(row(page), /^Edit$/i).click();
  await button(page, 'ADD ANOTHER VARIANT').click();
  await fillVariant(page, 3, ['10', '480', '450']);
  // Card 2 is now the 5 kg pack, because the variants were sorted when they were sent. Its price
  // goes from 240 to 230.
  await card(page, 2).getByLabel('Selling Price').fill('230');
  // Only the change is refused, so the new 10 kg variant is already added when the message
  // appears.
  await spoil(page, 'change', 'refused', 1);
  await button(page, 'Update Product').click();
  await expect(toast(page)).toHaveText('Error Occurred');
  await expect(card(page, 3).getByRole('switch')).toBeChecked();
  // The second press meets a variant that already exists. Its new price must arrive as a change:
  // the marketplace ends with one pack of 10 kg at 440, not two.
  await card(page, 3).getByLabel('Selling Price').fill('440');
  await button(page, 'Update Product').click();
  await expect(row(page)).toBeVisible();
  expect((await held(world)).product?.variants).toMatchObject([
    { unit: 2 },
    { unit: 5, sellingPrice: 230 },
    { unit: 10, sellingPrice: 440 },
  ]);
  // The posts are searched as text, so an event counts wherever it sits in them. Two presses were
  // needed, yet only one update may be reported.
  await expect
    .poll(async () => JSON.stringify(await world.events('engagement')).match(/"Product Updated"/g))
    .toHaveLength(1);
});

test('a product that is refused or gets no answer stays typed in, and is never sent again unasked', async ({
  page,
}) => {
  const world = await signIn(page, {});
  await page.clock.install();
  await page.goto('/products/smart-catalog?selectedCategory=CUSTOM_UPLOAD');
  await describeProduct(page);
  await choosePhoto(page);
  const warning = page.getByRole('alert').filter({ hasText: 'may already be in review' });
  // After a refusal the product surely was not taken, so a plain error will do. After a silence or
  // a lost answer it may have been, so the form warns, and its button reads 'Send Again' from the
  // next round on. Only the lost answer really leaves a product in review.
  const badDays = [
    { fault: { status: 400 }, press: 'Add Product', told: toast(page), inReview: 0 },
    { fault: { hang: true }, press: 'Add Product', told: warning, inReview: 0 },
    { fault: { breakOff: true }, press: 'Send Again', told: warning, inReview: 1 },
  ];
  for (const [index, { fault, press, told, inReview }] of badDays.entries()) {
    await world.fault({ path: CREATE, method: 'POST', times: 1, ...fault });
    await button(page, press).click();
    // The log keeps the earlier rounds, so the count expected after round 0 is 1, after round 1 it
    // is 2. Waiting for it also makes sure that a hanging request has left before the clock moves.
    await expect.poll(() => world.requests(CREATE, 'POST')).toHaveLength(index + 1);
    if (fault.hang) await page.clock.fastForward(REQUEST_TIMEOUT_MS);
    await expect(told).toBeVisible();
    // Either the warning or the error is shown, never both at once.
    await expect(warning.or(toast(page))).toHaveCount(1);
    await expect.poll(async () => (await held(world)).inReview).toHaveLength(inReview);
    // Gives the page five more seconds in which it must not send anything by itself. A repeat
    // would upset the count of the next round.
    await page.clock.fastForward(5000);
  }

  // Under another name it is no longer the product that may be in review, so the warning goes and
  // the button reads 'Add Product' again.
  await page.getByLabel('Product Name').fill('Ghar Ka Besan');
  await expect(warning).toBeHidden();
  await button(page, 'Add Product').click();
  await button(page, 'OKAY').click();
  await expect(page.getByLabel('Product Name')).toHaveValue('');
  await expect(button(page, 'Upload Photo')).toBeVisible();
});

// One press covers up to three tries. Refused twice, the third try adds the 10 kg pack and leaves
// [1, 10]. Refused three times, the form gives up with a message and leaves [1], although a fourth
// try would have passed.
for (const [which, how, times, told, left] of [
  ['addition', 'refused', 2, null, [1, 10]],
  ['addition', 'refused', 3, 'The new variants could not be added.', [1]],
  ['addition', 'lost', 1, null, [1, 10]],
  ['change', 'lost', 1, null, [1, 10]],
] as const) {
  test(`an update whose ${which} is ${how} ${times}× takes effect once`, async ({ page }) => {
    const world = await openForm(page);
    await page.getByLabel('Product Name').fill(`${NAME} Special`);
    await button(card(page, 2), 'REMOVE VARIANT').click();
    // A removed variant keeps its card, locked, which is why the next one becomes number 3.
    await expect(card(page, 2).getByLabel('Unit Qty')).not.toBeEditable();
    await button(page, 'ADD ANOTHER VARIANT').click();
    await fillVariant(page, 3, ['10', '480', '450']);
    await spoil(page, which, how, times);
    await button(page, 'Update Product').click();

    await expect(row(page)).toBeVisible();
    // With a message the sizes are not polled here; the number of cards in the reopened form
    // checks them instead.
    if (told) await expect(toast(page)).toContainText(told);
    else await expect.poll(() => sizes(world)).toEqual(left);
    await button(row(page), /^Edit$/i).click();
    await expect(page.getByRole('group', { name: /^Variant/ })).toHaveCount(left.length);
    await expect(page.getByLabel('Product Name')).toHaveValue(`${NAME} Special`);
  });
}

test('a new variant is added without a false alarm, though the connection drops', async ({ page }) => {
  const world = await openForm(page);
  await button(page, 'ADD ANOTHER VARIANT').click();
  await fillVariant(page, 3, ['10', '480', '450']);
  // No number of times limits this fault, so sending again would not bring an answer either. The
  // update still has to count as done, since the marketplace holds the new pack.
  await world.fault({ path: PATCH, method: 'PATCH', breakOff: true });
  await button(page, 'Update Product').click();
  await expect(row(page)).toBeVisible();
  await expect.poll(() => sizes(world)).toEqual([1, 2, 10]);
  await expect(toast(page)).toBeHidden();
});

test('a new variant is still there when the form is opened again at once', async ({ page }) => {
  // With this lag a search may still return the product as it was. The reopened form has to show
  // the new variant all the same.
  await openForm(page, { searchLagMs: 10_000 });
  await button(page, 'ADD ANOTHER VARIANT').click();
  await fillVariant(page, 3, ['10', '480', '450']);
  await button(page, 'Update Product').click();
  await button(row(page), /^Edit$/i).click();
  await expect(card(page, 3).getByLabel('Unit Qty')).toHaveValue('10');
});

test('an update waits for the new photo that is on its way', async ({ page }) => {
  const world = await openForm(page);
  const before = (await held(world)).product?.imageUrl;
  // Keeps one function for each upload that is held. An upload goes on only when its function is
  // called, so the test decides when the photo arrives.
  const uploads: (() => void)[] = [];
  await page.route('**/imageupload/', (route) => void uploads.push(() => route.continue()));
  await pickPhoto(page, 'Select a Photo');
  await expect.poll(() => uploads.length).toBe(1);
  await button(page, 'Update Product').click();
  // While the upload is on its way, the form treats the photo as missing and does not send the
  // update.
  await expect(page.getByText('Image is required')).toBeVisible();

  uploads[0]?.();
  // The control comes back when the upload has ended. Pressing sooner would meet the same message
  // again.
  await expect(button(page, 'Select a Photo')).toBeVisible();
  await button(page, 'Update Product').click();
  await expect(row(page)).toBeVisible();
  expect((await held(world)).product?.imageUrl).not.toBe(before);
});

test('an update that is answered late leaves the page that covers the form alone, and then closes the form', async ({
  page,
}) => {
  await openForm(page);
  await card(page, 1).getByLabel('Selling Price').fill('90');
  const release = await holdBack(page, '**/v1/retailerproductvariant/*');
  await button(page, 'Update Product').click();
  await button(page, 'Account').click();
  await expect(page.getByRole('heading', { name: 'Account Details' })).toBeVisible();
  // Has to listen before the release, or the answer could pass unnoticed.
  const answer = page.waitForResponse('**/v1/retailerproductvariant/*');
  release();
  await (await answer).finished();
  // Gives the form time to act on the late answer. Without this wait, the next line would pass
  // before a wrong move away from the account page could show.
  await page.waitForLoadState('networkidle');
  await expect(page.getByRole('heading', { name: 'Account Details' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(row(page)).toBeVisible();
});

test('stock and archive show what the marketplace holds, through a silence, a refusal and lost answers', async ({
  page,
}) => {
  await page.clock.install();
  const world = await openForm(page);
  const stock = card(page, 2).getByRole('switch');
  // This fault is used up by the update that follows. The refusal set a few lines below therefore
  // hits the press on the stock switch.
  await world.fault({ path: PATCH, method: 'PATCH', times: 1, hang: true });
  await card(page, 1).getByLabel('Selling Price').fill('90');
  await button(page, 'Update Product').click();
  await expect.poll(() => world.requests('/retailerproductvariant/', 'PATCH')).toHaveLength(1);
  await expect(button(card(page, 2), 'REMOVE VARIANT')).toBeDisabled();
  await world.fault({ path: PATCH, method: 'PATCH', times: 1, status: 400 });
  await stock.click();
  await expect(button(page, 'Update Product')).toBeDisabled();
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await expect(toast(page)).toBeVisible();
  await expect(button(page, 'Update Product')).toBeEnabled();
  // The switch may only be judged once the second PATCH has been logged. It is refused, so the
  // switch has to show the variant in stock again.
  await expect.poll(() => world.requests('/retailerproductvariant/', 'PATCH')).toHaveLength(2);
  await expect(stock).toBeChecked();

  // Two lost answers, one for the switch and one for the archiving. The marketplace carries out
  // both, and the page has to show them as done.
  await world.fault({ path: PATCH, method: 'PATCH', times: 2, breakOff: true });
  await stock.click();
  await expect(stock).not.toBeChecked();
  await button(page, 'ARCHIVE PRODUCT').click();
  await button(page.getByRole('dialog'), 'ARCHIVE PRODUCT').click();
  await expect(card(page, 1)).toBeHidden();
  expect((await held(world)).product).toMatchObject({ status: 'ARCHIVED', inStock: false });

  await page.goto('/my-shop');
  await page.getByRole('tab', { name: 'Products' }).click();
  await button(page, 'Search products').click();
  await page.getByRole('textbox').fill(NAME);
  await button(row(page), /^Edit$/i).click();
  // An archived product can be opened, but its fields stay locked.
  await expect(page.getByLabel('Product Name')).not.toBeEditable();
  await button(page, 'Unarchive Product').click();
  await expect(row(page).getByRole('switch', { name: 'Stock' })).toBeChecked();
});

test('without its categories the form leaves with a message, and inside another page offers a retry', async ({
  page,
}) => {
  const { fault, endFaults, requests } = await signIn(page, {});
  await fault({ path: '/homedelivery/v1/storecategory/?storeTypeId=-1', status: 500 });
  await page.goto('/products/add');
  await expect(toast(page)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'My Products' })).toBeVisible();
  // The list of categories was asked for three times before the form gave up and left.
  expect(await requests('storeTypeId=-1')).toHaveLength(3);

  await page.goto('/products/smart-catalog?selectedCategory=CUSTOM_UPLOAD');
  await expect(button(page, 'RETRY')).toBeVisible();
  // The fault has no limit of its own, so it must be ended before RETRY can succeed.
  await endFaults();
  await button(page, 'RETRY').click();
  await expect(page.getByLabel('Product Name')).toBeVisible();
});
