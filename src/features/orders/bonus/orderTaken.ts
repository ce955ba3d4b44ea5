import { errorCode } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';

const ORDER_TAKEN = 4001;

/** Whether a request failed because another shop has taken the bonus order. */
export const isTaken = (failure: Failure) => errorCode(failure) === ORDER_TAKEN;
