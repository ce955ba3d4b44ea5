import * as customerApi from '@/core/api/customerApi';
import { getSOAErrorText, isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import type { Id } from '@/core/api/services';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { loadCustomer } from '../common/loadCustomer';

const NOT_SENT = 'Something went wrong.';
/** How far the phone's clock may be ahead of the server's. */
const CLOCK_SLACK_MS = 5 * 60_000;

type Outcome = { kind: 'sent' } | { kind: 'unknown' } | { kind: 'failed'; message: string };

/** Asks once and never again: where the answer gets lost, the customer's last contact tells whether it went out. */
export async function sendMessage(
  customer: DashboardCustomer,
  templateId: Id,
  storeId?: Id,
): Promise<Outcome> {
  const { phoneNumber } = customer;
  const earliest = Date.now() - CLOCK_SLACK_MS;
  const answer = await customerApi.sendWATemplates('GET', { phoneNumber, templateId, storeId });
  if (answer.ok) return answer.status === 200 ? { kind: 'sent' } : { kind: 'failed', message: NOT_SENT };

  const { failure } = answer;
  if (mayHaveBeenDone(failure)) {
    const found = await loadCustomer(phoneNumber);
    if (!found.ok) return { kind: 'unknown' };
    const lastContact = found.data.data.lastCommunicatedOn;
    // It has to be recent too: the customer on the screen may have been loaded before an earlier contact.
    const isNew = lastContact !== customer.lastCommunicatedOn && Date.parse(lastContact ?? '') >= earliest;
    if (isNew) return { kind: 'sent' };
  }
  return { kind: 'failed', message: (isRefusal(failure, 400) && getSOAErrorText(failure)) || NOT_SENT };
}
