import { kycVerification } from '@/core/api/accountApi';
import { type Answer, NO_ANSWER, type Query } from '@/core/api/http';
import type { KycCheckResult } from '@/core/api/types/account';
import { pickFrom } from '@/core/state/requests';

/** Lets the server compare the form with a document. */
export async function kycCheck(query: Query, signal: AbortSignal): Promise<Answer<KycCheckResult>> {
  const answer = await kycVerification('GET', query, undefined, signal);
  if (answer.ok && !answer.data) return NO_ANSWER;
  return pickFrom(answer, (result) => ({
    isCompletelyVerified: result?.isCompletelyVerified === true,
    // A reason without words would be a number with nothing behind it.
    errorMapping: result?.errorMapping?.filter(({ reason }) => reason) ?? [],
  }));
}
