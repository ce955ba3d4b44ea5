import { productsOverview, retailerCataloguingJobs } from '@/core/api/catalogueApi';
import { clientMessage, isRefusal, lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { CataloguingJobRequest, CataloguingJobStatus } from '@/core/api/types/catalogue';
import { watchSession } from '@/core/session/watchSession';

export const loadJobStatus = (categoryId: string, signal?: AbortSignal) =>
  retailerCataloguingJobs('GET', { primaryCategoryCode: categoryId }, undefined, signal);

/** Whether a category's status shows that the server has taken this job. */
export function showsJob(status: CataloguingJobStatus, job: CataloguingJobRequest): boolean {
  if (job.action === 'SUB_CATEGORY_PRODUCT_DELETE') {
    const removals = status.SUB_CATEGORY_PRODUCT_DELETE?.subCategories;
    return job.body.every(({ categoryCode }) => removals?.[categoryCode]?.status === 'PENDING');
  }
  const discounts = status.SUB_CATEGORY_DISCOUNT_ADD?.subCategories ?? {};
  return (
    Object.keys(discounts).length === job.body.length &&
    job.body.every(
      (entry) => Number(discounts[entry.categoryCode]?.discount_amount) === Number(entry.discountAmount),
    )
  );
}

/** Starts a job on sub-categories of the category and answers whether it runs. */
export async function startJob(
  categoryId: string,
  job: CataloguingJobRequest,
  tellFailure: (message: string) => void,
): Promise<boolean> {
  const { isSameShop } = watchSession();
  const written = await retailerCataloguingJobs('POST', { primaryCategoryCode: categoryId }, job);
  // The other shop has a category of that name too.
  if (!isSameShop()) return false;
  let answer: Answer<unknown> = await lookIfUnsure(
    written,
    () => loadJobStatus(categoryId),
    (status) => showsJob(status, job),
  );
  // A removal that has ended by now is in no status any more.
  if (job.action === 'SUB_CATEGORY_PRODUCT_DELETE') {
    const removed = job.body.map(({ categoryCode }) => String(categoryCode));
    answer = await lookIfUnsure(
      answer,
      () => productsOverview('GET', categoryId),
      ({ results }) => !results.some((part) => removed.includes(String(part.categoryId))),
    );
  }
  if (!answer.ok) tellFailure(isRefusal(answer.failure, 400) ? clientMessage(answer.failure) : '');
  return answer.ok;
}
