import en from '../src/core/texts/en.json';
import { expect, test } from './play';

const combos = {
  products: [
    { name: 'Village Ghee', mrp: 99.9 },
    { name: 'Rock Candy', mrp: 20 },
  ],
  offers: [{ name: 'Ghee + Candy', products: ['Village Ghee', 'Rock Candy'], sellingPrice: 99.5 }],
};

for (const { what, tab, wish, words } of [
  { what: 'a coupon', tab: 'My Kirovo Offers', wish: {}, words: /^Apply \w+/ },
  { what: 'a combo', tab: 'My Combo Offers', wish: combos, words: /EXCLUSIVE COMBO OFFER/ },
]) {
  test(`${what} goes to WhatsApp with its poster`, async ({ startPhone }) => {
    const phone = await startPhone({ link: 'products/offers', wish });
    await phone.tap(tab);
    await phone.tap(en.SHARE_ON_WHATSAPP);
    await phone.wait(3000);
    const shared = phone.asked.filter((asked) => asked.what === 'share').flatMap(({ given }) => given);
    const message = expect.stringMatching(words);
    expect(shared).toMatchObject([{ social: 'whatsapp', message, url: expect.stringMatching(/^file:/) }]);
  });
}

test('what goes to Facebook leaves its words to be pasted', async ({ startPhone }) => {
  const phone = await startPhone({ link: 'products/offers', wish: combos });
  await phone.tap(/^SHARE/);
  await phone.tap('Facebook');
  await phone.wait(3000);
  const copied = phone.asked.find(({ what }) => what === 'copy')?.given;
  expect(copied).toEqual([expect.stringMatching(/EXCLUSIVE COMBO OFFER/)]);
});
