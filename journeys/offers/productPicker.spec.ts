import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';
import { card, errorToast } from './shop';

const SEARCH = '/search/retailerproductvariant';
const teas = Array.from({ length: 24 }, (_, index) => ({ name: `Hill Tea ${index + 10}`, mrp: 60 }));

test('the picker narrows its search, and asks again for a second page that failed', async ({ page }) => {
  const world = await signIn(page, { orders: [], products: [...teas, { name: 'Rock Candy', mrp: 20 }] });
  await page.goto('/products/offers/add-value-offer');
  await button(page, 'Create Now').click();
  await button(card(page, 'Free Product'), 'CHOOSE PRODUCT').click();
  const picker = page.getByRole('dialog');
  await picker.getByRole('textbox').fill('no such thing');
  await expect(picker.getByText('No Products Found')).toBeVisible();

  await world.fault({ path: `${SEARCH}?*page=2*`, status: 400, times: 1 });
  await picker.getByRole('textbox').fill('Hill Tea');
  const rows = picker.getByRole('group', { name: /Hill Tea/ });
  await expect(rows).toHaveCount(20);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(errorToast(page)).toBeVisible();
  await expect(rows).toHaveCount(20);
  await button(picker, /retry/i).click();
  await expect(rows).toHaveCount(24);

  const pages = (await world.requests(SEARCH, 'GET'))
    .map(({ path }) => new URL(path, 'http://x').searchParams)
    .filter((query) => query.get('searchText') === 'Hill Tea')
    .map((query) => query.get('page'));
  expect(pages).toEqual(['1', '2', '2']);

  // The list jumps back to its top for a new search, and the typing goes on.
  await picker.getByRole('textbox').fill('Rock');
  await expect(card(page, 'Rock Candy')).toBeVisible();
  await expect(picker.getByRole('textbox')).toBeFocused();
});
