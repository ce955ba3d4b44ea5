import { findUnheard } from './heard';
import { expect, test } from './play';
import { frontOf } from './views';

// `links.play.ts` looks at the pages themselves.
for (const [what, link, ...buttons] of [
  ['the sheet with the prices of a product', 'products/atta-rice-dal', 'Edit'],
  ['the price of a product in an order', 'orders/:order', 'Edit Price', 'CONTINUE'],
] as const)
  test(`a screen reader leaves out nothing of ${what}`, async ({ startPhone }) => {
    const phone = await startPhone({ link });
    for (const button of buttons) await phone.tap(button);
    await phone.see(/^UPDATE/i);
    expect(findUnheard(frontOf(phone.views.roots))).toEqual([]);
  });
