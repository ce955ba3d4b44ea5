import type { OfferProduct } from '@/core/api/types/offers';
import { createBody, type OfferDraft, offerTitle } from './offerDraft';

const sugar = { displayName: ' Sugar ', unit: 1, uom: 'KGs', mrp: 45, libraryProductId: 7 };
const tea = { displayName: 'Tea', unit: 250, uom: 'GMs', mrp: 120, libraryProductId: 8 };
const gift = (product: OfferProduct): OfferDraft => ({
  offerType: 'SPEND_OFFER',
  spendAmount: '500',
  product,
  image: 'i',
});
const posters = { offerShareImageUrl: 's', pushNotificationImage: 'p' };

test.each([
  [sugar, 'Spend ₹500 & Get Sugar (1kg) worth ₹45 FREE!'],
  [{ ...sugar, uom: null }, 'Spend ₹500 & Get Sugar worth ₹45 FREE!'],
  [{ ...sugar, unit: 2, uom: 'dozen' }, 'Spend ₹500 & Get Sugar (2dozen) worth ₹45 FREE!'],
  [{ ...sugar, mrp: 0 }, 'Spend ₹500 & Get Sugar (1kg) FREE!'],
])('a gift of %j is titled %s', (product, title) => {
  expect(offerTitle(gift(product))).toBe(title);
});

test.each<[OfferDraft, string, object]>([
  [
    gift(sugar),
    'Spend ₹500 & Get Sugar (1kg) worth ₹45 FREE!',
    { spendAmount: '500', image: 'i', productPrice: 45, libraryProductId: 7 },
  ],
  [
    { offerType: 'VALUE_OFFER', spendAmount: 499, discountAmount: 50, image: '' },
    'Spend ₹499 & Get ₹50 OFF!',
    { spendAmount: 499, discountAmount: 50, image: '' },
  ],
  [
    {
      offerType: 'BOGO_OFFER',
      offerPrice: '99',
      primaryProduct: sugar,
      secondaryProduct: tea,
      productImage1: 'a',
      productImage2: '',
    },
    'Sugar (1kg) + Tea (250g)',
    {
      sellingPrice: '99',
      productImage1: 'a',
      productImage2: '',
      unit: '1',
      uom: 'Units',
      libraryProductId1: 7,
      libraryProductId2: 8,
    },
  ],
])('each kind is sent with its own fields and no others: %#', (draft, name, fields) => {
  expect(createBody(draft, posters)).toEqual({
    offerType: draft.offerType,
    name,
    description: name,
    ...posters,
    ...fields,
  });
});
