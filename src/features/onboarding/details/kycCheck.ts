import { kycVerification } from '@/core/api/apiClient';
import type { Answer, Query } from '@/core/api/http';
import { pickFrom } from '@/core/state/requests';

/** Why the details don't agree with a document. */
export interface KycReason {
  /** The field of the form that the reason is about. */
  id: string;
  reason: string;
}

export interface KycCheckResult {
  isCompletelyVerified: boolean;
  errorMapping: KycReason[];
}

/** Lets the server compare the form with a document. */
export async function kycCheck(query: Query, signal: AbortSignal): Promise<Answer<KycCheckResult>> {
  const answer = await kycVerification<Partial<KycCheckResult>>('GET', query, undefined, signal);
  return pickFrom(answer, ({ isCompletelyVerified, errorMapping }) => ({
    isCompletelyVerified: isCompletelyVerified === true,
    errorMapping: errorMapping ?? [],
  }));
}
