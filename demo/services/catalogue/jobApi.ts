/*
 * Starts the background jobs of a shop and reports on them. Starting one answers at once with its
 * status, and the app learns the outcome by asking again, by category for discounts and removals
 * or by request id for adding all products. The jobs themselves live in the shop's job record,
 * which these routes read.
 */
import { Hono } from 'hono';
import type {
  AddAllProductsOffer,
  BulkAddRequest,
  BulkRequestStatus,
  CataloguingJobStatus,
} from '@/core/api/types/catalogue';
import { type Demo, MAIN, sendingShop, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import type { Shop } from '../../worlds/world';
import { libraryFor } from './catalogue';
import { jobStatus, jobsOf, startAddAll, startCategoryJob } from './jobs';
import { libraries } from './products';

/** Jobs in the background: discounts, removals and adding all popular products. */
export const jobApi = new Hono<Demo>();

jobApi.get(`${MAIN}/retailercataloguingjob/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  return c.json(jobStatus(shop, c.req.query('primaryCategoryCode') ?? '') satisfies CataloguingJobStatus);
});

jobApi.post(`${MAIN}/retailercataloguingjob/`, (c) => {
  const { status } = startCategoryJob(
    sendingShop(c),
    c.req.query('primaryCategoryCode') ?? '',
    c.get('body'),
  );
  return c.json({ status });
});

/**
 * The offer hands out this name and the bulk add accepts no other, so both must build it here.
 */
const groupOf = ({ kind }: Shop) => `popular-${kind}`;

/** The count stays after the products were added, because the app shows "Products Added" only with a count. */
jobApi.get(`${MAIN}/addallproducts/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const { popular } = libraries[shop.kind];
  // Only a completed job counts. While one is pending or after it failed, the offer still counts
  // what libraryFor returns.
  const isTaken = jobsOf(shop).jobs.some(({ kind, status }) => kind === 'add all' && status === 'COMPLETED');
  return c.json({
    productCount: (isTaken ? popular : libraryFor(shop, popular)).length,
    applicableCuratedProductGroupId: groupOf(shop),
  } satisfies AddAllProductsOffer);
});

jobApi.post(`${MAIN}/groupproductbulkadd/`, (c) => {
  const shop = sendingShop(c);
  if (c.get('body').groupName !== groupOf(shop)) throw new Refusal(400, 'There is no such group of products');
  // Asking again while such a job runs returns the same request id.
  const { id, status } = startAddAll(shop);
  return c.json({ requestId: id, status } satisfies BulkAddRequest);
});

jobApi.get(`${MAIN}/bulkuploadrequest/:id`, (c) => {
  // The request names no shop, so the jobs of all shops are searched. Ids are compared as text.
  const jobs = c.get('world').shops.flatMap((shop) => jobsOf(shop).jobs);
  const job = jobs.find(({ id }) => String(id) === c.req.param('id'));
  if (!job) throw new Refusal(404, 'There is no such request');
  return c.json({ status: job.status } satisfies BulkRequestStatus);
});
