import type { DiscountJob } from '@/core/api/types/catalogue';

export type DiscountSummary =
  | { kind: 'none' }
  | { kind: 'pending'; message: string }
  /** Every sub-category has the same. */
  | { kind: 'common'; discount: number | string }
  /** Every sub-category has one, but they differ. */
  | { kind: 'all' }
  | { kind: 'some'; count: number };

/** What the card says of the discounts of a category with so many sub-categories. */
export function discountSummary(job: DiscountJob, subCategoryCount: number): DiscountSummary {
  if (job.overall_status === 'NOT_CREATED_YET') return { kind: 'none' };
  if (job.overall_status === 'PENDING') return { kind: 'pending', message: job.message ?? '' };
  const amounts = Object.values(job.subCategories ?? {}).map(({ discount_amount }) => discount_amount);
  const [first] = amounts;
  if (first === undefined || amounts.length !== subCategoryCount)
    return { kind: 'some', count: amounts.length };
  const isCommon = amounts.every((amount) => Number(amount) === Number(first));
  return isCommon ? { kind: 'common', discount: first } : { kind: 'all' };
}
