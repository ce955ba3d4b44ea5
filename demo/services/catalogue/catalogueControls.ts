/*
 * Lets tests and the control panel move a shop's catalogue on by hand: custom products leave
 * review and running jobs end when told to. The panel's buttons send to the same two POST routes
 * that tests can call, with the shop's code in the body. A GET shows the resulting state of the
 * shops.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { act, controlledShop, oneOf } from '../../controls/acts';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import type { Html } from '../../outside/page';
import type { Shop, World } from '../../worlds/world';
import { inReviewOf, onSale, outOfStock, releaseCustomProducts } from './catalogue';
import { placeOf } from './categories';
import { endJob, type Job, runningJobs } from './jobs';

export const catalogueControls = new Hono<Demo>();

/**
 * No id means no restriction to one job. Text that isn't a number becomes NaN, which equals no
 * job's id.
 */
const idIn = ({ id }: Record<string, unknown>) => (id === undefined ? undefined : Number(id));

catalogueControls.post('/catalogue/release', (c) =>
  c.json(releaseCustomProducts(controlledShop(c), idIn(c.get('body')))),
);

catalogueControls.post('/catalogue/jobs', (c) => {
  const shop = controlledShop(c);
  const status = oneOf(c.get('body').status ?? 'COMPLETED', ['COMPLETED', 'FAILED']);
  const id = idIn(c.get('body'));
  const jobs = runningJobs(shop).filter((job) => id === undefined || job.id === id);
  if (jobs.length === 0) throw new Refusal(404, 'No such job is running');
  // The list is a filtered copy, so ending jobs doesn't disturb the loop. It holds the same job
  // objects, so the answer shows their new status.
  for (const job of jobs) endJob(shop, job, status);
  return c.json(jobs);
});

/** The state of each shop's catalogue, for tests. */
catalogueControls.get('/catalogue', (c) =>
  c.json(
    c.get('world').shops.map((shop) => ({
      code: shop.profile.code,
      products: shop.products,
      inReview: inReviewOf(shop),
      runningJobs: runningJobs(shop),
    })),
  ),
);

function titleOf(job: Job): string {
  // This case goes first because such a job has no category to name.
  if (job.kind === 'add all') return 'Adding all popular products';
  return `${job.kind === 'discount' ? 'A discount' : 'A removal'} in ${placeOf(job.categoryId)?.primaryCategory}`;
}

export function cataloguePanel(world: World, shop: Shop): Html {
  // A button that sends no status ends its job as COMPLETED, the default of the route.
  const button = (label: string, path: string, body: object) =>
    act(label, world, `/catalogue/${path}`, { shop: shop.profile.code, ...body });
  return html`<h3>Products</h3>
    <p>${onSale(shop).length} in the shop, ${outOfStock(shop).length} out of stock</p>
    ${inReviewOf(shop).map(
      ({ id, displayName }) =>
        html`<p>“${displayName}” is in review ${button('Release it', 'release', { id })}</p>`,
    )}
    ${runningJobs(shop).map(
      (job) => html`<p>
        ${titleOf(job)} ${button('End the job', 'jobs', { id: job.id })}
        ${button('Let it fail', 'jobs', { id: job.id, status: 'FAILED' })}
      </p>`,
    )}`;
}
