import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/ui/testing';
import { OfferPushCard } from './OfferPushCard';
import { OfferShareCard } from './OfferShareCard';

const combo = {
  offerType: 'BOGO_OFFER',
  profile: { displayName: 'Sharma Stores' },
  primaryProduct: { displayName: 'Ghee', mrp: 99.9 },
  secondaryProduct: { displayName: 'Salt', mrp: 20.2 },
} as const;

test.each([
  [OfferShareCard, '99', ['₹99', 'SAVE', '₹21.1', 'MRP ₹120.1']],
  [OfferPushCard, 99.5, ['₹99.5', 'SAVE ₹20.6', 'MRP ₹120.1']],
])(
  'a combo’s poster has its price as given, and sums with two decimals at most: %#',
  (Card, price, words) => {
    renderInApp(<Card {...combo} offerPrice={price} />);
    for (const each of [...words, 'SHARMA STORES']) expect(screen.getByText(each)).toBeOnTheScreen();
  },
);

test.each([OfferShareCard, OfferPushCard])('a combo at the sum of its MRPs claims no saving: %#', (Card) => {
  renderInApp(<Card {...combo} offerPrice={120.1} />);
  expect(screen.getByText('OUR COMBO PRICE')).toBeOnTheScreen();
  expect(screen.queryByText(/SAVE|MRP ₹120/)).toBeNull();
});
