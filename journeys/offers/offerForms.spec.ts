/*
 * Takes the forms for value offers, spend offers and combos from a link or button to the created
 * or edited offer in its list. `openShop` starts each test and returns the shop, through which the
 * tests cause faults and read what was sent. An edit creates a new offer that takes the old one's
 * place, so `created` counts edits as well. Faults and hold-backs are set before the click they
 * are meant for. Several tests end by counting cards, which shows that a repeated request has not
 * made an offer twice.
 */
import { REQUEST_TIMEOUT_MS } from '../../src/core/api/http';
import { button, holdBack } from '../controls';
import { openLink } from '../links';
import { expect, test } from '../play';
import {
  BAD_DAYS,
  card,
  combo,
  discount,
  errorToast,
  expectShared,
  field,
  OFFERS,
  openShop,
  openTab,
  search,
  throughBadDays,
  UPLOAD,
} from './shop';

const VALUE_FORM = '/products/offers/add-value-offer';
const FIFTY_OFF = `${VALUE_FORM}?offerType=VALUE_OFFER&spendAmount=500&discountAmount=50`;
/**
 * The server chooses the rest of the address, so only this part can be compared.
 */
const uploaded = expect.stringContaining('/uploads/');

test('a refused offer keeps its values, and the changed one never carries the old poster', async ({
  page,
}) => {
  const shop = await openShop(page, FIFTY_OFF);
  await shop.fault({ path: OFFERS, status: 400, times: 1 });
  await button(page, 'Create Offer').click();
  await expect(errorToast(page)).toBeVisible();
  await expect(field(page, 'Customer Spends')).toHaveValue('500');

  await field(page, 'Flat Discount').fill('60');
  // The first picture upload after the change fails. If the offer then named a poster all the
  // same, it would be the one drawn for ₹50.
  await shop.fault({ path: UPLOAD, status: 500, times: 1 });
  await button(page, 'Create Offer').click();
  await button(page, 'SHARE ON WHATSAPP').waitFor();
  // The list holds both attempts in order, the refused one with 50 included.
  expect(await shop.created()).toMatchObject([
    { discountAmount: '50', offerShareImageUrl: uploaded },
    { name: 'Spend ₹500 & Get ₹60 OFF!', offerShareImageUrl: '', pushNotificationImage: uploaded },
  ]);

  await button(page, 'LATER').click();
  await expect(page.getByRole('tab', { name: 'My Combo Offers' })).toBeVisible();
  // One step back leaves the offers altogether and does not return to the form that has been sent.
  await button(page, 'Back').click();
  await expect(page).not.toHaveURL(/offers/);
});

test('a combo is held to its MRPs, is shared once created, and stays off after a restart', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const shop = await openShop(page, '/products/offers');
  await button(page, 'Create Combo Offer').click();
  await button(page, 'Create Now').click();
  await search(page, 'First Product', 'Village Ghee');
  await search(page, 'Second Product', 'Rock Candy');
  // On this small screen the whole price field must be in view once both products are chosen.
  await expect(field(page, 'Offer Price')).toBeInViewport({ ratio: 1 });
  // The MRPs add up to ₹119.9. A price of 120 lies above that, and 115 takes off only ₹4.9 where
  // ₹6 is the least. The 99 used afterwards takes off ₹20.9 and passes.
  for (const [price, note] of [
    ['120', 'Should not exceed ₹119.9 '],
    ['115', 'The minimum discount must be ₹6'],
  ] as const) {
    await field(page, 'Offer Price').fill(price);
    await expect(page.getByRole('alert')).toContainText(note);
    await expect(button(page, 'Create Offer')).toBeDisabled();
  }
  await field(page, 'Offer Price').fill('99');
  await button(page, 'Create Offer').click();
  await button(page, 'SHARE ON WHATSAPP').click();
  await expectShared(page, /^image\/png \*EXCLUSIVE COMBO OFFER[\s\S]*utm_campaign=combo_offer/);

  const listed = card(page, 'Village Ghee (1kg) + Rock Candy (1kg)');
  // The offer price and the sum of the MRPs stand side by side with no space in the text.
  await expect(listed).toContainText('₹99₹119.9');
  await listed.getByRole('switch').click();
  // The switch must have reached the server before the reload, which could otherwise cut the
  // request short.
  await expect
    .poll(() => shop.requests('/search/retailerproductvariant/', 'PATCH'))
    .toMatchObject([{ status: 200 }]);
  await page.reload();
  // DELETE on the card is the sign of an offer that is switched off.
  await expect(button(listed, 'DELETE')).toBeVisible();
});

test('a link fills the form or says why not, and creates nothing', async ({ page }) => {
  const gift = (id: unknown, amount: string) =>
    `${VALUE_FORM}?offerType=SPEND_OFFER&retailerProductId=${id}&spendAmount=${amount}`;
  const shop = await openShop(page, gift(1, '700'));
  await expect(page.getByText('Error Occurred: Product Not Found')).toBeVisible();
  // The wait is set up before the search that triggers the response. The response supplies the id
  // of a product that exists, which the links below need.
  const found = page.waitForResponse('**/search/retailerproductvariant?*');
  await search(page, 'Free Product', 'Rock Candy');
  const [{ id }] = (await (await found).json()).data;

  // The product is right this time, but an amount with decimals is refused, and the field stays
  // empty instead of taking a rounded value.
  await page.goto(gift(id, '12.5'));
  await expect(page.getByText('Error Occurred: Invalid Amount')).toBeVisible();
  await expect(field(page, 'Customer Spends')).toHaveValue('');
  // A second link while the form is open replaces its values.
  await field(page, 'Customer Spends').fill('5');
  await openLink(page, gift(id, '700'));
  await expect(card(page, 'Free Product')).toContainText('1kg · ₹20Rock Candy');
  await expect(field(page, 'Customer Spends')).toHaveValue('700');
  expect(await shop.created()).toEqual([]);
});

test('a spend offer holds the chosen variant, and waits for its photo with the form locked', async ({
  page,
}) => {
  await page.clock.install();
  const shop = await openShop(page, VALUE_FORM);
  await button(page, 'Create Now').click();
  await field(page, 'Customer Spends').fill('3000');
  await search(page, 'Free Product', 'Hill Honey');
  await page.getByRole('radio', { name: /2kg/ }).click();
  await button(page, /Add Product/i).click();

  const photo = button(page, /Upload Photo/);
  async function choosePhoto() {
    await photo.click();
    // Listening begins before the click, because the file chooser may open at once.
    const choosing = page.waitForEvent('filechooser');
    await button(page, 'Choose from Gallery').click();
    await (await choosing).setFiles('src/assets/icon.png');
  }
  // After each failed upload the retailer sees an error, and the product keeps its old photo.
  for (const [before, fault] of BAD_DAYS.entries()) {
    await shop.fault({ path: UPLOAD, times: 1, ...fault });
    await choosePhoto();
    await expect.poll(() => shop.requests(UPLOAD)).toHaveLength(before + 1);
    // A hanging upload never answers, so the clock is moved on until the app gives up by itself.
    if (fault.hang) await page.clock.fastForward('02:00');
    await expect(errorToast(page)).toBeVisible();
    await expect(photo.locator('img')).toHaveAttribute('src', /pictures/);
    await page.clock.fastForward('00:03');
  }

  const letUpload = await holdBack(page, `**${UPLOAD}`);
  await choosePhoto();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // The offer is requested while the photo is still on its way. The form stays locked until
  // `letUpload`, and the created offer must carry the uploaded photo.
  await button(page, 'Create Offer').click();
  await expect(field(page, 'Customer Spends')).not.toBeEditable();
  letUpload();

  await button(page, 'LATER').click();
  expect(await shop.created()).toMatchObject([
    {
      name: 'Spend ₹3000 & Get Hill Honey (2kg) worth ₹280 FREE!',
      image: uploaded,
      offerShareImageUrl: uploaded,
    },
  ]);
  await openTab(page, 'My Value Offers');
  // The form for the edit is filled from the stored offer, so this shows that the 2kg variant was
  // saved and not just displayed.
  await button(page, 'EDIT').click();
  await expect(card(page, 'Free Product')).toContainText('2kg · ₹280');
});

test('a price with decimals is deleted key by key, and on bad days the edit replaces its combo once', async ({
  page,
}) => {
  await page.clock.install();
  const shop = await openShop(page, '/products/offers', [combo]);
  await button(page, 'EDIT').click();
  const price = field(page, 'Offer Price');
  await price.press('End');
  await price.press('5');
  await expect(price).toHaveValue('99.5');
  // The value goes from 99.5 to "99.", "99" and "9", and the last key makes it 90. The decimal
  // point takes a key press of its own.
  for (const key of ['Backspace', 'Backspace', 'Backspace', '0']) await price.press(key);
  await throughBadDays(page, shop, {
    method: 'POST',
    path: OFFERS,
    ask: (tap) => button(page, 'Save').click(tap),
    isAsBefore: () => expect(price).toHaveValue('90'),
    // A list with one pattern also demands exactly one card, so a second combo made by a repeated
    // request would fail here.
    isDone: () => expect(card(page, /Village Ghee/)).toHaveText([/₹90₹119.9/]),
  });
  await expect(card(page, combo.name)).toBeHidden();
});

test('"Create New Offer" leaves the old offer alone, and back from its dialog leads to both', async ({
  page,
}) => {
  const shop = await openShop(page, '/products/offers?offerType=freeGift', [discount]);
  await button(page, 'EDIT').click();
  await field(page, 'Flat Discount').fill('75');
  await button(page, 'Save').click();
  // Saving only opens the question. GO BACK returns to the form, and saving again asks once more,
  // so nothing has been created up to the choice below.
  await button(page, 'GO BACK').click();
  await button(page, 'Save').click();
  expect(await shop.created()).toEqual([]);
  await button(page, 'CREATE NEW OFFER').click();
  // The dialog reacts to the Escape key only once it has faded in.
  await expect(button(page.getByRole('dialog'), 'LATER')).toBeVisible();
  await page.keyboard.press('Escape');
  // The changed offer stands beside the old one, which keeps its ₹50.
  for (const name of ['₹75 OFF', '₹50 OFF']) await expect(card(page, name)).toBeVisible();
});

test('an offer that is switched off stays off when it is edited', async ({ page }) => {
  const shop = await openShop(page, '/products/offers', [combo, discount]);
  // Both kinds of offer go through the same steps, since each has its own form and its own tab.
  for (const { tab, offer, term, value, edited } of [
    { tab: 'My Combo Offers', offer: combo, term: 'Offer Price', value: '98', edited: /Village Ghee/ },
    { tab: 'My Value Offers', offer: discount, term: 'Flat Discount', value: '40', edited: /₹40 OFF/ },
  ]) {
    await openTab(page, tab);
    await card(page, offer.name).getByRole('switch').click();
    await button(page, 'EDIT').click();
    await field(page, term).fill(value);
    await button(page, 'Save').click();
    // The tab is opened again after saving, so that the card is looked for in the list and not in
    // the form.
    await openTab(page, tab);
    await expect(card(page, edited).getByRole('switch')).not.toBeChecked();
  }
  // One creation for each edit. The new offers must take over the switched-off state, as they do
  // not share a record with the old ones.
  expect(await shop.created()).toHaveLength(2);
  // After a reload the state can only come from the server, not from what the page remembered.
  await page.reload();
  await openTab(page, 'My Combo Offers');
  await expect(card(page, /Village Ghee/).getByRole('switch')).not.toBeChecked();
});

test('a picture server that hangs holds up a new offer for half a minute', async ({ page }) => {
  await page.clock.install();
  const shop = await openShop(page, FIFTY_OFF);
  // Without `times` the fault stays, so any further upload would hang as well.
  await shop.fault({ path: UPLOAD, hang: true });
  await button(page, 'Create Offer').click();
  // The upload must be under way before the clock jumps. Otherwise its timeout would start after
  // the jump and never run out.
  await expect.poll(() => shop.requests(UPLOAD)).toHaveLength(1);
  await page.clock.fastForward(REQUEST_TIMEOUT_MS);
  await button(page, 'LATER').click();
  // After one timeout no other upload is tried, so the wait lasts for a single timeout, and the
  // offer is created all the same.
  expect(await shop.requests(UPLOAD)).toHaveLength(1);
  expect(await shop.created()).toMatchObject([{ offerShareImageUrl: '', pushNotificationImage: '' }]);
});

test('an edit is finished though the retailer leaves the form, and its card waits for it', async ({
  page,
}) => {
  await openShop(page, '/products/offers?offerType=freeGift', [discount]);
  await button(page, 'EDIT').click();
  await field(page, 'Flat Discount').fill('40');
  const letCreate = await holdBack(page, `**${OFFERS}*`);
  await button(page, 'Save').click();
  // This waits for the list to load anew while the creation is still held back. The card below
  // therefore comes from a fresh list that knows nothing of the edit.
  const reloaded = page.waitForResponse(/SPECIAL_SPEND_OFFER/);
  await button(page, 'Back').first().click();
  await reloaded;
  await expect(card(page, discount.name)).toContainText('Saving changes');
  // Until the edit is answered the old card can be neither edited nor switched, which would
  // collide with its replacement.
  await expect(button(page, 'EDIT')).toBeDisabled();
  await expect(page.getByRole('switch')).toBeDisabled();
  letCreate();
  // Exactly one card is left: the new offer has replaced the old one, not joined it.
  await expect(card(page, /^Spend/)).toHaveText([/₹40 OFF/]);
});

test('a new offer joins the list that the retailer has opened meanwhile', async ({ page }) => {
  await openShop(page, FIFTY_OFF, [discount]);
  const letCreate = await holdBack(page, `**${OFFERS}*`);
  await button(page, 'Create Offer').click();
  await openLink(page, '/products/offers?offerType=freeGift');
  // Only the offer from the setup is listed while the new one is held back, so the count of 2
  // below must come from the late answer.
  await expect(card(page, /^Spend/)).toHaveCount(1);
  letCreate();
  await expect(card(page, /^Spend/)).toHaveCount(2);
});

test('on bad days a new offer keeps its values, and is made once', async ({ page }) => {
  await page.clock.install();
  const shop = await openShop(page, FIFTY_OFF);
  await throughBadDays(page, shop, {
    method: 'POST',
    path: OFFERS,
    ask: (tap) => button(page, 'Create Offer').click(tap),
    isAsBefore: () => expect(field(page, 'Flat Discount')).toHaveValue('50'),
    // LATER belongs to the dialog that follows a created offer, so being able to press it proves
    // the success.
    isDone: () => button(page, 'LATER').click(),
  });
  await openTab(page, 'My Value Offers');
  await expect(card(page, /^Spend/)).toHaveText([/₹50 OFF/]);
});

test('a create whose answer gets lost, and the look for it too, makes one offer', async ({ page }) => {
  const shop = await openShop(page, FIFTY_OFF);
  await shop.fault({ path: OFFERS, breakOff: true });
  // After a lost answer the app asks this list whether the offer exists. That fails once too, so
  // the first attempt ends in an error without knowing the result, and the second must still end
  // with a single card.
  await shop.fault({ path: '/*/retailershopfundedoffers/', status: 500, times: 1 });
  await button(page, 'Create Offer').click();
  await expect(errorToast(page)).toBeVisible();
  await button(page, 'Create Offer').click();
  await button(page, 'LATER').click();
  await openTab(page, 'My Value Offers');
  await expect(card(page, /^Spend/)).toHaveText([/₹50 OFF/]);
});
