import { Hono } from 'hono';
import { html } from 'hono/html';
import { act, controlledShop, oneOf } from '../../controls/acts';
import type { Demo } from '../../http/context';
import type { Service } from '../service';
import { paymentApi } from './paymentApi';
import { settlementApi, statements } from './settlementApi';

/** Plays the marketplace's reviewer, who approves or refuses a bank account. */
const controls = new Hono<Demo>().post('/bank-review', (c) => {
  const { profile } = controlledShop(c);
  const bankAccountStatus = oneOf(c.get('body').status, ['APPROVED', 'DENIED']);
  profile.account = { ...profile.account, bankAccountStatus, autoApproved: false };
  return c.json(profile);
});

export const settlements: Service = {
  api: [paymentApi, settlementApi],
  pages: [statements],
  controls,
  shopPanel: (world, { profile }) => html`<h3>Bank account</h3>
    ${act('Approve the account', world, '/bank-review', { shop: profile.code, status: 'APPROVED' })}
    ${act('Refuse the account', world, '/bank-review', { shop: profile.code, status: 'DENIED' })}
    <p class="quiet">An account number that ends in 0 fails the automatic check. Any name@bank is a UPI id.</p>`,
};
