import type { Profile } from '@/core/api/types/account';
import { isInReview, isReadyToLaunch, setupStage, setupSteps } from './setupStage';

const everything = {
  businessDetail: true,
  deliveryDetail: true,
  bankDetail: true,
  productAdd: true,
  customerAdd: true,
};
const verified = { status: 'COMPLETED' } as const;

test.each<[shop: string, Partial<Profile>, stage: string | null, steps: number, canLaunch: boolean]>([
  ['a new shop', {}, 'ADD_IMPORTANT_DETAILS', 0, false],
  [
    'delivery still to be set up',
    { setupStages: { businessDetail: true } },
    'ADD_IMPORTANT_DETAILS',
    1,
    false,
  ],
  [
    'no products, whoever its customers are',
    { setupStages: { ...everything, productAdd: false } },
    'ADD_PRODUCTS',
    4,
    false,
  ],
  [
    'no customers',
    { setupStages: { ...everything, customerAdd: false }, kyc: verified },
    'ADD_CUSTOMERS',
    5,
    false,
  ],
  ['no bank details', { setupStages: { ...everything, bankDetail: false } }, null, 4, false],
  ['everything there', { setupStages: everything, kyc: verified }, null, 6, true],
  ['launched', { setupStages: everything, kyc: verified, setupCompleted: true }, null, 6, false],
])('a shop with %s', (_, fields, stage, steps, canLaunch) => {
  const shop = { code: 1, ...fields };
  expect([setupStage(shop), setupSteps(shop), isReadyToLaunch(shop)]).toEqual([stage, steps, canLaunch]);
});

test('a shop is in review from its launch until customers can order', () => {
  expect(isInReview({ code: 1 })).toBe(false);
  expect(isInReview({ code: 1, setupCompleted: true, setupStages: {} })).toBe(true);
  expect(isInReview({ code: 1, setupCompleted: true, onHomeDelivery: true })).toBe(false);
});
