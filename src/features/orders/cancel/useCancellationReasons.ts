import { type Answer, NO_ANSWER } from '@/core/api/http';
import { type RequestState, useRequest } from '@/core/hooks/useRequest';
import { type CancellationReason, getCancellationReasons } from '@/core/services/remoteConfig';

export type Reasons = RequestState<CancellationReason[]>;

async function load(): Promise<Answer<CancellationReason[]>> {
  const known = await getCancellationReasons();
  if (known.length === 0) return NO_ANSWER;
  return { ok: true, status: 200, data: [...known].sort((one, other) => one.id - other.id) };
}

/** The reasons that the marketplace accepts for a rejection. */
export function useCancellationReasons() {
  const { state, retry } = useRequest({ load });
  return { reasons: state, retry };
}
