import type { DiscountJob } from '@/core/api/types/catalogue';
import { showsJob } from './cataloguingJobs';
import { entriesOf, isPercentage, rowsOf, withAllToggled } from './discountRows';
import { discountSummary } from './discountSummary';

const IDS = ['atta', 'rice', 'dal'];

const completed = (...amounts: (number | string)[]): DiscountJob => ({
  overall_status: 'COMPLETED',
  subCategories: Object.fromEntries(
    amounts.map((discount_amount, index) => [IDS[index], { discount_amount, status: 'COMPLETED' }]),
  ),
});

test.each([
  [['', '6', '50', ' 7.5 ', '12.', '.5'], true],
  [['0', '0.0', '-5', '51', '50.01', '1,5', 'ten', '1e1', '0x10', ' ', '.'], false],
])('%j may stand as a percentage: %s', (texts, mayStand) => {
  expect(texts.filter((text) => isPercentage(text) !== mayStand)).toEqual([]);
});

test('only checked rows with an amount are sent; selecting all keeps the amounts, and unselecting clears them', () => {
  const subCategories = IDS.map((categoryId) => ({ categoryId, displayName: categoryId }));
  const rows = rowsOf(subCategories, completed(10, 20).subCategories);
  const atta = { categoryCode: 'atta', discountAmount: 10 };

  expect(entriesOf(rows.map((row) => ({ ...row, checked: row.categoryId !== 'rice' })))).toEqual([atta]);
  expect(entriesOf(withAllToggled(rows))).toEqual([atta, { categoryCode: 'rice', discountAmount: 20 }]);
  expect(withAllToggled(withAllToggled(rows))).toEqual(rowsOf(subCategories, null));
});

test.each([
  [completed(10, '10', 10), { kind: 'common', discount: 10 }],
  [completed(10, 20, 10), { kind: 'all' }],
  [completed(10, 10), { kind: 'some', count: 2 }],
])('the card sums up three sub-categories (%#)', (job, summary) => {
  expect(discountSummary(job, 3)).toEqual(summary);
});

test.each([
  [completed(10), true],
  [completed(20), false],
  // The second discount is still there, so the job that removes it has not arrived.
  [completed(10, 10), false],
  [null, false],
])(
  'after a lost answer, the status tells whether 10 per cent on one sub-category arrived (%#)',
  (job, arrived) => {
    const body = [{ categoryCode: 'atta', discountAmount: '10' }];
    expect(showsJob({ SUB_CATEGORY_DISCOUNT_ADD: job }, { action: 'SUB_CATEGORY_DISCOUNT_EDIT', body })).toBe(
      arrived,
    );
  },
);
