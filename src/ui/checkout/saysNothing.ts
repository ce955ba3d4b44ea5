import { isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';

/** These responses refuse the request itself and say nothing about the payment. */
const NOT_ASKED = [401, 408, 429];

/** Whether a failed payment check leaves open if the payment was made. The retailer must not pay again then. */
export const saysNothing = (failure: Failure) => mayHaveBeenDone(failure) || isRefusal(failure, ...NOT_ASKED);
