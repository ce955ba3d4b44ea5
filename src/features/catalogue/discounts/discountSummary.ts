import type { DiscountJob } from '@/core/api/types/catalogue';

export type DiscountSummary =
  | { kind: 'none' }
  | { kind: 'pending'; message: string }
  /** All sub-categories have the same discount. */
  | { kind: 'common'; discount: number | string }
  /** All sub-categories have a discount, but the amounts differ. */
  | { kind: 'all' }
  | { kind: 'some'; count: number };

/** Summarises the discounts of a category for its card. */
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
