import { findUnheard } from './heard';
import { expect, test } from './play';
import { frontOf } from './views';

const PRODUCTS = 'products/atta-rice-dal';
const ORDER = 'orders/:order';

for (const [what, link, shown, ...buttons] of [
  ['the products', PRODUCTS, 'Atta & Flours'],
  ['the prices of a product', PRODUCTS, 'Update Product', 'Edit'],
  ['an order', ORDER, 'Bill Details'],
  ['the price of a product in an order', ORDER, 'UPDATE', 'Edit Price', 'CONTINUE'],
  ['the offers', 'products/offers', /^₹/],
  ['the bank account', 'bank-details', 'Bank Account Number'],
] as const)
  test(`a screen reader leaves out nothing of ${what}`, async ({ startPhone }) => {
    const phone = await startPhone({ link });
    for (const button of buttons) await phone.tap(button);
    await phone.see(shown);
    expect(findUnheard(frontOf(phone.views.roots))).toEqual([]);
  });
