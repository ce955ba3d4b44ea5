/*
 * Drives the discount card and the sub-category removal of one category page, from the press to
 * the prices and rows that come of it. The tests of jobs start in openCategory, which signs in
 * with holdJobs, so a posted job stays pending until act('/catalogue/jobs') runs it and pullDown
 * makes the page look again. A fault has to be set before the press that it should hit. The log of
 * requests then tells how many jobs were really posted.
 */
import { button, holdBack, pullDown } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';

/**
 * Tests spread this and add the kind of failure. With times: 1 the fault is used up by one POST,
 * so the next press gets through to the marketplace.
 */
const JOB = { path: '/*/retailercataloguingjob/', method: 'POST', times: 1 };
const products = [
  { name: 'Village Flour', category: 'atta-flours' },
  { name: 'Village Rice', category: 'rice-poha' },
];

// Shows both sub-categories without scrolling, which would hide the strip's labels and move the rows.
test.use({ viewport: { width: 360, height: 1100 } });

/**
 * One field for both sub-categories: filling in 10 here also puts 10 into 'Rice & Poha (%)'.
 */
const allRows = (page: Page) => page.getByLabel('Apply Discount (Percentage)');
const discountCard = (page: Page) => button(page, /^Atta, Rice/);

async function openCategory(page: Page) {
  const world = await signIn(page, { products, holdJobs: true });
  await page.goto('/products/atta-rice-dal');
  // The card stays disabled until the discounts have arrived, so a test that went on earlier would
  // press too soon.
  await expect(discountCard(page)).toBeEnabled();
  return world;
}

test('the products stay in their place when the discounts arrive', async ({ page }) => {
  // Set before the page opens. Otherwise the discounts could arrive before the place of the row is
  // measured.
  const release = await holdBack(page, '**/retailercataloguingjob/**');
  await signIn(page, { products });
  await page.goto('/products/atta-rice-dal');
  const flour = page.getByRole('group', { name: 'Village Flour' });
  // A trial click presses nothing, but waits until the row is visible and no longer moving. Only
  // then is its box worth measuring.
  await flour.click({ trial: true });
  const place = await flour.boundingBox();
  await expect(discountCard(page)).toBeDisabled();
  release();
  await expect(discountCard(page)).toBeEnabled();
  expect(await flour.boundingBox()).toEqual(place);
});

test('a discount is refused, then runs as a job, changes the prices and can be edited', async ({ page }) => {
  const { act, fault, requests } = await openCategory(page);
  await fault({ ...JOB, status: 400, body: { server_response: 'Prices are locked today' } });
  await discountCard(page).click();
  await expect(button(page, 'Apply Discount')).toBeDisabled();
  await allRows(page).fill('-5');
  await expect(page.getByText('Percentage should be less than or equal to 50%')).toBeVisible();
  await allRows(page).fill('10');

  await button(page, 'Apply Discount').click();
  await expect(page.getByText('Error Occurred: Prices are locked today')).toBeVisible();
  // The typed percentage outlives the refusal, so the next press can send it again.
  await expect(page.getByLabel('Rice & Poha (%)')).toHaveValue('10');
  // A double press must post one job. The list of bodies below would have a fourth entry if it
  // posted two.
  await button(page, 'Apply Discount').dblclick();
  await expect(discountCard(page)).toContainText('Your discount is being applied');

  // The held job runs now, but the page learns of it only when it is pulled down. 10% off ₹100
  // gives the ₹90 expected below.
  await act('/catalogue/jobs');
  await pullDown(discountCard(page));
  await expect(page.getByText('10% Off')).toHaveCount(2);
  await expect(page.getByRole('group', { name: 'Village Flour' })).toContainText('₹90₹100');

  await discountCard(page).click();
  // Unticking Rice & Poha leaves one discounted sub-category, so the edit job names atta-flours
  // alone.
  await page.getByRole('checkbox', { name: 'Rice & Poha', exact: true }).click();
  await button(page, 'Apply Discount').click();
  await expect(discountCard(page)).toContainText('Your discount is being applied');
  const both = ['atta-flours', 'rice-poha'].map((categoryCode) => ({ categoryCode, discountAmount: '10' }));
  // The refused POST is in the log too, as the first entry. The amounts differ in type: the typed
  // one goes out as the string '10', the one left untouched in the edit as the number 10.
  expect((await requests('/retailercataloguingjob/', 'POST')).map(({ body }) => body)).toMatchObject([
    { action: 'SUB_CATEGORY_DISCOUNT_ADD', body: both },
    { action: 'SUB_CATEGORY_DISCOUNT_ADD', body: both },
    { action: 'SUB_CATEGORY_DISCOUNT_EDIT', body: [{ categoryCode: 'atta-flours', discountAmount: 10 }] },
  ]);

  await act('/catalogue/jobs');
  await pullDown(discountCard(page));
  await discountCard(page).click();
  // This unticks the last discounted sub-category, and the card goes back to offering a discount.
  await page.getByRole('checkbox', { name: 'Atta & Flours', exact: true }).click();
  await button(page, 'Apply Discount').click();
  await expect(discountCard(page)).toContainText('APPLY DISCOUNT');
  await act('/catalogue/jobs');
  await pullDown(discountCard(page));
  await expect(page.getByRole('group', { name: 'Village Flour' })).not.toContainText('₹90');
  await expect(page.getByText('% Off')).toHaveCount(0);
});

test('a discount that hangs ends in a message; one whose answer is lost is found running', async ({
  page,
}) => {
  await page.clock.install();
  const { fault, requests } = await openCategory(page);
  await fault({ ...JOB, hang: true });
  await discountCard(page).click();
  await allRows(page).fill('10');
  await button(page, 'Apply Discount').click();
  // The request must have left before the clock is moved. Otherwise its time limit would only
  // start afterwards, and no message would come.
  await expect.poll(() => requests('/retailercataloguingjob/', 'POST')).toHaveLength(1);
  await page.clock.fastForward(31_000);
  await expect(page.getByText('Error Occurred')).toBeVisible();

  await fault({ ...JOB, breakOff: true });
  await button(page, 'Apply Discount').click();
  await expect(discountCard(page)).toContainText('Your discount is being applied');
  // One POST hung and one lost its answer. A third would mean that the page had sent the job again
  // instead of finding it running.
  expect(await requests('/retailercataloguingjob/', 'POST')).toHaveLength(2);
});

test('a sub-category is removed by a job, also when the answer is lost; a second job is refused', async ({
  page,
}) => {
  const { act, fault } = await openCategory(page);
  await fault({ ...JOB, breakOff: true });
  await button(page, 'Remove: Rice & Poha').click();
  await button(page, 'Yes, delete it').click();
  await expect(page.getByText('These products are being removed')).toBeVisible();
  await expect(button(page, 'Remove: Rice & Poha')).toBeHidden();

  // The first removal is still held at this point, so the marketplace refuses a second one.
  await button(page, /^Remove: Atta/).click();
  await button(page, 'Yes, delete it').click();
  await expect(page.getByText(/Error Occurred: Your last change is still being applied/)).toBeVisible();

  await act('/catalogue/jobs');
  await pullDown(discountCard(page));
  // A list of one pattern also demands that exactly one row is left.
  await expect(page.getByRole('group')).toHaveText([/Village Flour/]);
});
