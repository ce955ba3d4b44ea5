import { readValueOfferLink } from './offerLinks';

const gift = { offerType: 'SPEND_OFFER', retailerProductId: 7, spendAmount: '500' };
const discount = { offerType: 'VALUE_OFFER', spendAmount: '1234567', discountAmount: '50' };

test.each([
  [gift, 'gift'],
  [{ ...gift, spendAmount: '' }, 'gift'],
  [{ ...gift, spendAmount: '12.5' }, 'invalid amount'],
  [{ ...gift, spendAmount: undefined }, 'no offer'],
  [{ ...gift, retailerProductId: -7 }, 'no offer'],
  [{ ...gift, retailerProductId: 7.5 }, 'no offer'],
  [{ ...gift, retailerProductId: Number.NaN }, 'no offer'],
  [discount, 'discount'],
  [{ ...discount, discountAmount: '1e1' }, 'invalid amount'],
  [{ ...discount, discountAmount: '-5' }, 'no offer'],
  [{ ...discount, offerType: undefined }, 'no offer'],
])('%j is read as: %s', (link, kind) => {
  expect(readValueOfferLink(link).kind).toBe(kind);
});
