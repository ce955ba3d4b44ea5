import { wantedTab } from './offersTabs';

test.each([
  [{}, 'bogo'],
  [{ offerType: 'coupon' }, 'coupon'],
  [{ offerType: 'VALUE_OFFER' }, 'bogo'],
  [{ addingOffer: true }, 'ADD_BOGO_OFFER'],
  [{ addingOffer: true, offerType: 'SPEND_OFFER' }, 'ADD_SPEND_OFFER'],
  [{ addingOffer: true, offerType: 'freeGift' }, 'ADD_BOGO_OFFER'],
])('%j opens the tab %s', (params, key) => {
  expect(wantedTab(params).key).toBe(key);
});
