import { button, pullDown } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { card, openDetails, queriesOf, watchSharing } from './dashboard';

const MAIN = '/homedelivery/v1';

test('a kind of offer that fails is left out, and only all three failing make the error block', async ({
  page,
}) => {
  const world = await signIn(page, {});
  const fail = (kind: string) =>
    world.fault({ path: `${MAIN}/${kind}offerperformance/*`, times: 1, status: 500 });
  const headings = page.getByRole('region').getByRole('heading');
  await fail('combo');
  await openDetails(page, 'Shop Offers Performance', 'DETAILS');
  await expect(headings).toHaveText(['Value Offer', 'Instant Discount']);
  await expect(card(page, 'Value Offer')).toContainText('FREE!');
  await expect(card(page, 'Instant Discount')).toContainText('Get ₹50 OFF!');
  expect(await queriesOf(world, '/spendofferperformance/')).toEqual(
    (await queriesOf(world, '/shopoffers/')).slice(-1),
  );

  await fail('spend');
  await fail('value');
  await pullDown(headings.first());
  await expect(headings).toHaveText(['Combo Offer', 'Value Offer', 'Instant Discount']);
  await expect
    .poll(() => world.requests('offerperformance/'))
    .toMatchObject(Array(6).fill({ status: expect.any(Number) }));

  for (const kind of ['combo', 'spend', 'value']) await fail(kind);
  await pullDown(headings.first());
  await button(page, 'RETRY').click();
  await expect(headings).toHaveCount(3);
});

test('an offer is shared with its picture, without one, or says that the picture is missing', async ({
  page,
}) => {
  await watchSharing(page);
  await signIn(page, {});
  const picture = new URL('/pictures/card/2b2ba0/Combo.png', test.info().project.use.baseURL).href;
  const offers = [
    { offerId: 1, offerName: 'Tea and sugar', activeStatus: true, offerShareImageUrl: picture },
    { offerId: 2, offerName: 'Rice and dal', activeStatus: true },
    { offerId: 3, offerName: 'Oil and ghee', activeStatus: false },
  ];
  await page.route(/comboofferperformance/, (route) => route.fulfill({ json: { offers } }));
  await openDetails(page, 'Shop Offers Performance', 'DETAILS');
  const share = (name: string) => button(page.getByRole('listitem').filter({ hasText: name }), 'SHARE');

  await page.route(picture, (route) => route.abort(), { times: 1 });
  await share('Tea and sugar').click();
  await expect(page.getByText('Error Occurred')).toBeVisible();
  await expect(page).not.toHaveTitle(/OFFER/);
  await share('Tea and sugar').click();
  await expect(page).toHaveTitle(
    /^image\/.* \*EXCLUSIVE COMBO OFFER\* at Shree Ganesh Kirana Tea and sugar .*analytics_combo_offer/,
  );
  await share('Rice and dal').click();
  await expect(page).toHaveTitle(/^text .* Rice and dal /);
  await share('Get ₹50 OFF!').click();
  await expect(page).toHaveTitle(/^image\/.* \*EXCLUSIVE VALUE OFFER\* .*analytics_value_offer/);

  await expect(share('Oil and ghee')).toBeHidden();
  await button(page, 'View More').click();
  await expect(share('Oil and ghee')).toBeDisabled();
});

test('the marketplace’s offers stand without their coupons, which a pull brings', async ({ page }) => {
  await watchSharing(page);
  const { fault } = await signIn(page, {});
  await fault({ path: `${MAIN}/kirovoofferdetail/*`, times: 1, status: 500 });
  await fault({ path: `${MAIN}/shopcouponperformance/*`, times: 2, status: 500 });
  const coupons = card(page, 'Kirovo Coupon').getByRole('listitem');
  const couponsFail = () => page.waitForResponse(/shopcouponperformance/);
  await Promise.all([couponsFail(), openDetails(page, 'Kirovo Offers', 'View Details')]);
  await Promise.all([couponsFail(), button(page, 'RETRY').click()]);
  await expect(card(page, 'Scratch Cards')).toBeVisible();
  await expect(coupons).toHaveCount(0);

  await pullDown(page.getByRole('heading', { name: 'Overall Contribution' }));
  await expect(coupons).toHaveCount(2);
  await button(page, 'View More').click();
  await button(coupons.nth(2), 'SHARE').click();
  await expect(page).toHaveTitle(/^text Apply PEHLA25 and ₹25 off your order/);
  await button(card(page, 'Flash Sales'), 'Share Shop Link').click();
  await button(page, 'Others').click();
  await expect(page).toHaveTitle(/^text I am online/);
});
