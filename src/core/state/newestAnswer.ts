import type { Answer } from '@/core/api/http';
import type { RequestContext } from './requests';

/** Selects the record in the store. */
type PickRecord = (state: ReturnType<RequestContext['getState']>) => unknown;

/**
 * Loads or changes a record that other requests may change at the same time. If the store has received
 * another version since the request began, this answer may be older, so the record is loaded again.
 */
export async function newestAnswer<Data>(
  context: RequestContext,
  record: PickRecord,
  load: () => Promise<Answer<Data>>,
  change?: () => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const held = record(context.getState());
  const answer = await (change ?? load)();
  const isOvertaken = context.isCurrent() && record(context.getState()) !== held;
  if (!answer.ok || !isOvertaken) return answer;
  const newest = await newestAnswer(context, record, load);
  // The change itself has succeeded, even if the load after it fails.
  return newest.ok || !change ? newest : answer;
}
