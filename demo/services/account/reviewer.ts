import { Hono } from 'hono';
import { html } from 'hono/html';
import { act, controlledShop, oneOf } from '../../controls/acts';
import type { Demo } from '../../http/context';
import type { Shop, World } from '../../worlds/world';
import { KYC_RULES } from './kycChecks';

/** Plays the marketplace's reviewer, who approves or refuses a shop's documents and makes it live. */
export const reviewer = new Hono<Demo>().post('/review', (c) => {
  const { status, live } = c.get('body');
  const { profile } = controlledShop(c);
  if (status !== undefined) {
    profile.kyc = { ...profile.kyc, status: oneOf(status, ['PENDING', 'APPROVED', 'DENIED', 'WAITLIST']) };
  }
  if (live !== undefined) Object.assign(profile, { onHomeDelivery: live, isDelivering: live });
  return c.json(profile);
});

export function reviewPanel(world: World, { profile }: Shop) {
  const { code, kyc, setupCompleted = false, onHomeDelivery } = profile;
  const review = (label: string, body: object, isNext?: boolean) =>
    act(label, world, '/review', { shop: code, ...body }, isNext);
  if (kyc?.status !== 'COMPLETED')
    return html`<h3>Papers</h3>
      ${review('Approve papers', { status: 'APPROVED' }, kyc?.status === 'PENDING')}
      ${review('Refuse papers', { status: 'DENIED' })} ${review('Put on the waitlist', { status: 'WAITLIST' })}`;
  return html`<h3>Papers</h3>
    <p>Approved</p>
    ${!onHomeDelivery && review('Make the shop live', { live: true }, setupCompleted)}`;
}

export const kycRulesPanel = () => html`<h2>How the checks of documents decide</h2>
  <ul>
    ${KYC_RULES.map((rule) => html`<li>${rule}</li>`)}
  </ul>`;
