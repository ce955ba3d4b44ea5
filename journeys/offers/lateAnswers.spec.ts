/*
 * Follows offers whose answer comes only after the retailer has left for another shop or page.
 * `openFirstShop` signs in a retailer with two shops, and `sendOffer` sends a request and keeps
 * its response back. Each test moves away, lets the answer come, and checks that what follows
 * still belongs to the shop or offer where it began.
 */
import { button, holdBack } from '../controls';
import { openLink, switchShop } from '../links';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { card, discount, field, OFFERS } from './shop';

const VALUE_LIST = '/products/offers?offerType=freeGift';
const quiet = { orders: [], orderCounts: { tatBreached: 0 } };

/** Opens a page in the first of the retailer's two shops. */
async function openFirstShop(page: Page, path: string) {
  const shops = [{ ...quiet, offers: [discount] }, quiet];
  const world = await signIn(page, { sample: 'two shops', shops });
  await page.goto(path);
  return { ...world, firstShop: String(world.shops[0]?.code) };
}

/** Sends an offer and holds the response back until the returned function is called. */
async function sendOffer(page: Page, send: () => Promise<void>) {
  const letAnswer = await holdBack(page, `**${OFFERS}*`);
  // The wait starts before `send`, or a quick request could slip by. Awaiting it afterwards makes
  // sure that the request has left before the test moves on.
  const sent = page.waitForRequest((request) => request.url().includes(OFFERS));
  await send();
  await sent;
  return letAnswer;
}

test('an offer that was off stays off, though its edit is answered in another shop', async ({ page }) => {
  const world = await openFirstShop(page, VALUE_LIST);
  await card(page, discount.name).getByRole('switch').click();
  await button(page, 'DELETE').waitFor();
  await button(page, 'EDIT').click();
  await field(page, 'Flat Discount').fill('40');
  const letAnswer = await sendOffer(page, () => button(page, 'Save').click());
  await switchShop(page);
  letAnswer();
  // The first PATCH is the switch from the start of the test. The second follows the held answer,
  // so it needs polling; it must name the first shop and keep the offer off.
  await expect
    .poll(() => world.requests(OFFERS, 'PATCH'))
    .toMatchObject([
      { status: 200 },
      { status: 200, path: expect.stringContaining(world.firstShop), body: { activeStatus: false } },
    ]);
});

test('coins for a recommended offer go to its shop, wherever the retailer is by then', async ({ page }) => {
  const world = await openFirstShop(page, '/products/offers/add-value-offer');
  const letAnswer = await sendOffer(page, () =>
    button(page, /ADD DISCOUNT/)
      .first()
      .click(),
  );
  await switchShop(page);
  letAnswer();
  // The coins are redeemed after the offer is answered. By then the second shop is open, yet the
  // path must hold the code of the first.
  await expect
    .poll(() => world.requests('/wallet/redeem/'))
    .toMatchObject([{ status: 200, path: expect.stringContaining(world.firstShop) }]);
});

test('a switch that is refused late says over another page which offer it was for', async ({ page }) => {
  const world = await openFirstShop(page, VALUE_LIST);
  await world.fault({ path: OFFERS, method: 'PATCH', status: 400 });
  const letAnswer = await sendOffer(page, () => card(page, discount.name).getByRole('switch').click());
  await openLink(page, '/knowledge-center');
  // The new page must be open before the answer is released, or the message could appear while the
  // list is still there.
  await expect(page).toHaveURL(/knowledge/);
  letAnswer();
  await expect(page.getByRole('status')).toHaveText(`Error Occurred: ${discount.name}`);
});
