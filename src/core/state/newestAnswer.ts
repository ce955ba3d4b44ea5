import type { Answer } from '@/core/api/http';
import type { RequestContext } from './requests';

/** Picks the record from the store's state. */
type PickRecord = (state: ReturnType<RequestContext['getState']>) => unknown;

/**
 * Loads or changes a record that other requests load and change at the same time. Answers may overtake each other
 * on the way: when the store has got another record since the request, the answer may be older than that one, and
 * the record is loaded again.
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
  // A change that was made is no failure, whatever becomes of the load after it.
  return newest.ok || !change ? newest : answer;
}
