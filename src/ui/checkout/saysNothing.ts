import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';

/** Refusals of the question, not of the payment. */
const NOT_ASKED = [401, 408, 429];

/** Whether asking about a payment has brought neither a yes nor a no. Then nobody may be let pay again. */
export const saysNothing = (failure: Failure) => mayHaveBeenDone(failure) || isRefusal(failure, ...NOT_ASKED);
