/*
 * Runs slow changes to a shop's catalogue as jobs: discounts, removals and adding all popular
 * products. A request is checked and stored as a pending job, and nothing in the shop changes
 * until the job ends, by its timer, by a control or when a hold is lifted. All three go through
 * endJob, which applies the change once. The discounts in effect are kept per category beside the
 * jobs, for the status report and for the next change.
 */
import type { CataloguingJobRequest, CataloguingJobStatus } from '@/core/api/types/catalogue';
import { oneOf } from '../../controls/acts';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import { recordsIn, type Shop } from '../../worlds/world';
import { onSale, setPacks, takeAll } from './catalogue';
import { bySubCategory, partOf } from './categories';
import { libraries, packsOf } from './products';

/** Long enough to see that a job runs, short enough to wait for it. */
export const JOB_MS = 8_000;
const MOST_DISCOUNT = 50;

/** The discounts in per cent, by sub-category. */
type Discounts = Record<string, number>;

type Task =
  | { kind: 'discount'; categoryId: string; discounts: Discounts }
  | { kind: 'delete'; categoryId: string; parts: string[] }
  | { kind: 'add all' };

export type Job = Task & { id: number; status: 'PENDING' | 'COMPLETED' | 'FAILED' };

export const jobsOf = kept((_: Shop) => ({
  jobs: [] as Job[],
  /** If true, jobs run until a control ends them. */
  areHeld: false,
  /** The discounts in effect, by category. */
  discounts: new Map<string, Discounts>(),
}));

export const runningJobs = (shop: Shop) => jobsOf(shop).jobs.filter(({ status }) => status === 'PENDING');

function start(shop: Shop, task: Task): Job {
  const job: Job = { ...task, id: nextNumber(), status: 'PENDING' };
  jobsOf(shop).jobs.push(job);
  setTimeout(() => {
    // The hold is checked when the timer fires, not when the job starts, so it also catches jobs
    // already running. A held job gets no second timer. The unref keeps a waiting job from holding
    // the process open.
    if (!jobsOf(shop).areHeld) endJob(shop, job, 'COMPLETED');
  }, JOB_MS).unref();
  return job;
}

/** Ends a running job. A failed job changes nothing. */
export function endJob(shop: Shop, job: Job, status: 'COMPLETED' | 'FAILED') {
  // A control may have ended the job before its timer fires. Without this check the change would
  // be applied twice, or a failed job would still succeed.
  if (job.status !== 'PENDING') return;
  job.status = status;
  if (status === 'FAILED') return;
  if (job.kind === 'add all') takeAll(shop, libraries[shop.kind].popular);
  else if (job.kind === 'discount') applyDiscounts(shop, job.categoryId, job.discounts);
  else removeParts(shop, job.categoryId, job.parts);
}

export function holdJobs(shop: Shop, areHeld: boolean) {
  jobsOf(shop).areHeld = areHeld;
  if (!areHeld) for (const job of runningJobs(shop)) endJob(shop, job, 'COMPLETED');
}

/** Replaces the category's earlier discounts. Products that lose their discount are sold at their MRP. */
function applyDiscounts(shop: Shop, categoryId: string, discounts: Discounts) {
  const earlier = jobsOf(shop).discounts.get(categoryId) ?? {};
  for (const product of onSale(shop)) {
    const part = partOf(product);
    // Products with neither an old nor a new discount keep the selling price they have.
    if (!discounts[part] && !earlier[part]) continue;
    const percent = 100 - (discounts[part] ?? 0);
    // Multiplying by the percentage and dividing after rounding gives whole hundredths: an MRP of
    // 99.99 at 15% off is 99.99 × 85 = 8499.15, rounded to 8499, so 84.99. A lost discount gives
    // 100 per cent, the MRP.
    setPacks(
      product,
      packsOf(product).map((pack) => ({ ...pack, sellingPrice: Math.round(pack.mrp * percent) / 100 })),
    );
  }
  jobsOf(shop).discounts.set(categoryId, discounts);
}

function removeParts(shop: Shop, categoryId: string, parts: string[]) {
  shop.products = shop.products.filter((product) => !parts.includes(partOf(product)));
  // If the discount stayed, the status would report it again once the sub-category had products on
  // sale.
  for (const part of parts) delete jobsOf(shop).discounts.get(categoryId)?.[part];
}

/** Returns the running job if there is one. */
export const startAddAll = (shop: Shop) =>
  runningJobs(shop).find(({ kind }) => kind === 'add all') ?? start(shop, { kind: 'add all' });

const partsOf = (shop: Shop, categoryId: string) =>
  bySubCategory(categoryId, onSale(shop)).map((part) => part.categoryId);

export function startCategoryJob(
  shop: Shop,
  categoryId: string,
  request: Partial<CataloguingJobRequest>,
): Job {
  const action = oneOf(request.action, [
    'SUB_CATEGORY_DISCOUNT_ADD',
    'SUB_CATEGORY_DISCOUNT_EDIT',
    'SUB_CATEGORY_PRODUCT_DELETE',
  ]);
  // A shop has one discount or removal at a time, whatever its category. Adding all products
  // neither blocks these nor is blocked by them.
  if (runningJobs(shop).some(({ kind }) => kind !== 'add all')) {
    throw new Refusal(400, 'Your last change is still being applied. Please try again in a few minutes');
  }
  const entries = recordsIn<{ categoryCode: unknown; discountAmount?: unknown }>(request.body, 'body');
  const parts = entries.map(({ categoryCode }) => String(categoryCode));
  const known = partsOf(shop, categoryId);
  // Since new discounts replace the earlier ones, an edit without entries takes all discounts off
  // the category.
  const mayBeEmpty = action === 'SUB_CATEGORY_DISCOUNT_EDIT';
  if ((parts.length === 0 && !mayBeEmpty) || !parts.every((part) => known.includes(part))) {
    throw new Refusal(400, 'Your shop has no products in this category');
  }
  if (action === 'SUB_CATEGORY_PRODUCT_DELETE') return start(shop, { kind: 'delete', categoryId, parts });

  const discounts = Object.fromEntries(
    entries.map(({ categoryCode, discountAmount }) => [String(categoryCode), Number(discountAmount)]),
  );
  // A missing or unreadable amount becomes NaN and fails both comparisons, so it is refused like 0
  // or 51. If a sub-category is named twice, its last amount counts.
  if (!Object.values(discounts).every((discount) => discount > 0 && discount <= MOST_DISCOUNT)) {
    throw new Refusal(400, `A discount is above 0% and at most ${MOST_DISCOUNT}%`);
  }
  return start(shop, { kind: 'discount', categoryId, discounts });
}

export function jobStatus(shop: Shop, categoryId: string): CataloguingJobStatus {
  const job = runningJobs(shop).find((each) => each.kind !== 'add all' && each.categoryId === categoryId);
  const coming = job?.kind === 'discount' ? job.discounts : undefined;
  // The figures of a running discount job hide those in effect until it ends. If it fails, the
  // earlier ones show again, since they were never replaced.
  const discounts = coming ?? jobsOf(shop).discounts.get(categoryId) ?? {};
  const status = coming ? 'PENDING' : 'COMPLETED';
  const discounted = partsOf(shop, categoryId).flatMap((part) => {
    const discount_amount = discounts[part];
    return discount_amount ? [[part, { discount_amount, status }] as const] : [];
  });
  const removal = { status: 'PENDING', message: 'These products are being removed from your shop.' } as const;
  return {
    SUB_CATEGORY_DISCOUNT_ADD: {
      message: coming ? 'Your discount is being applied. The new prices will show in a few minutes.' : '',
      overall_status: discounted.length > 0 ? status : 'NOT_CREATED_YET',
      subCategories: Object.fromEntries(discounted),
    },
    SUB_CATEGORY_PRODUCT_DELETE: {
      subCategories: Object.fromEntries(
        job?.kind === 'delete' ? job.parts.map((part) => [part, removal]) : [],
      ),
    },
  };
}
