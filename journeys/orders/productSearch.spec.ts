import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

const teas = Array.from({ length: 18 }, (_, index) => ({ name: `Hill Tea ${index + 10}` }));

test('the search field keeps the focus while its list scrolls and jumps back to its top', async ({
  page,
}) => {
  await signIn(page, { products: [...teas, { name: 'Rock Candy' }], orders: [{ orderId: 7 }] });
  await page.goto('/orders/7');
  await button(page, 'Replace').first().click();
  const search = page.getByRole('dialog');
  await search.getByRole('textbox').fill('Hill Tea');
  const rows = search.getByRole('group', { name: /Hill Tea/ });
  await expect(rows.first()).toBeVisible();
  await rows.last().evaluate(
    (row) =>
      new Promise((scrolled) => {
        document.addEventListener('scroll', () => setTimeout(scrolled), { capture: true, once: true });
        row.scrollIntoView();
      }),
  );
  await expect(search.getByRole('textbox')).toBeFocused();

  await search.getByRole('textbox').fill('Rock');
  await expect(search.getByRole('group', { name: 'Rock Candy' })).toBeVisible();
  await expect(search.getByRole('textbox')).toBeFocused();
});
