import type { ComboOffer, ValueOffer } from '@/core/api/types/offers';
import {
  amountIn,
  comboPriceNote,
  isSoundDiscount,
  mayStand,
  outgrowsCombo,
  outgrowsValueOffer,
} from './formRules';

const worth = (mrp: number) => ({ displayName: 'Tea', libraryProductId: 1, mrp });

test.each([
  ['12', '125', true],
  ['12', '12.', false],
  ['12', '12a', false],
  ['149.5', '149.', true],
  ['149.5', '49.5', true],
  ['149.5', '149.55', false],
  ['149.5', '7.5', false],
])('after %s, %s may stand: %s', (before, typed, stands) => {
  expect(mayStand('offerPrice', typed, before)).toBe(stands);
});

test.each([
  ['149.5', '149.5'],
  ['149.', '149'],
  ['.5', '0.5'],
  ['.', ''],
  ['050', '50'],
  ['100000000000000000000000', '100000000000000000000000'],
])('%s is sent as "%s"', (text, sent) => {
  expect(amountIn(text)).toBe(sent);
});

test.each([
  ['99', '100', true],
  ['100', '100', false],
  ['00', '100', false],
  ['5', '', false],
])('₹%s off ₹%s: %s', (discount, spend, isSound) => {
  expect(isSoundDiscount(discount, spend)).toBe(isSound);
});

test.each([
  ['', 100, 100, 'OFFER_PRICE_NOTE', 200, false],
  ['190', 100, 100, 'OFFER_PRICE_NOTE', 200, false],
  ['191', 100, 100, 'MIN_OFFER_PRICE_NOTE', 10, true],
  ['200', 100, 100, 'MIN_OFFER_PRICE_NOTE', 10, true],
  ['201', 100, 100, 'OFFER_PRICE_NOTE', 200, true],
  ['121', 99.9, 20.2, 'OFFER_PRICE_NOTE', 120.1, true],
  ['115', 99.9, 20.2, 'MIN_OFFER_PRICE_NOTE', 7, true],
])('a price of "%s" for MRPs of %d and %d', (offerPrice, first, second, key, price, isError) => {
  expect(comboPriceNote(offerPrice, worth(first), worth(second))).toEqual({ key, price, isError });
});

const discount: ValueOffer = {
  id: 1,
  name: '',
  offerType: 'SPECIAL_VALUE_OFFER',
  spendAmount: 500,
  discountAmount: 50,
  activeStatus: true,
};
const gift: ValueOffer = { ...discount, offerType: 'SPECIAL_SPEND_OFFER', offerRetailerProduct: worth(7.3) };

test.each([
  [discount, '599', '74', 0, false],
  [discount, '600', '50', 0, true],
  [discount, '500', '75', 0, true],
  [discount, '100', '1', 0, false],
  [gift, '500', '', 32.2, false],
  [gift, '500', '', 32.3, true],
  [{ ...gift, offerRetailerProduct: null }, '500', '', 900, false],
])(
  'whether an edit of a value offer is another offer: %#',
  (stored, spendAmount, discountAmount, mrp, isOther) => {
    expect(outgrowsValueOffer(stored, { spendAmount, discountAmount, product: worth(mrp) })).toBe(isOther);
  },
);

test.each([
  [100, 74, false],
  [100, 75, true],
  [199, 50, false],
  [200, 50, true],
])('a combo of 100 and 50, edited to %d and %d, is another: %s', (first, second, isOther) => {
  const stored: ComboOffer = {
    id: 1,
    name: '',
    offerType: 'SPECIAL_BOGO_OFFER',
    primaryRetailerProduct: worth(100),
    offerRetailerProduct: worth(50),
  };
  expect(outgrowsCombo(stored, worth(first), worth(second))).toBe(isOther);
});
