import { kycVerification } from '@/core/api/accountApi';
import { type Answer, NO_ANSWER, type Query } from '@/core/api/http';
import type { KycCheckResult } from '@/core/api/types/account';
import { pickFrom } from '@/core/state/requests';

/** Asks the server to check a document against the form. */
export async function kycCheck(query: Query, signal: AbortSignal): Promise<Answer<KycCheckResult>> {
  const answer = await kycVerification('GET', query, undefined, signal);
  if (answer.ok && !answer.data) return NO_ANSWER;
  return pickFrom(answer, (result) => ({
    isCompletelyVerified: result?.isCompletelyVerified === true,
    // The dialog numbers the reasons, and one without a text would be an empty line.
    errorMapping: result?.errorMapping?.filter(({ reason }) => reason) ?? [],
  }));
}
