import type { Answer } from '@/core/api/http';

type Outcome = boolean | Answer<unknown>;

const isOver = (outcome: Outcome) =>
  typeof outcome === 'boolean' ? outcome : outcome.ok || outcome.failure.kind === 'cancelled';

/**
 * Repeats an attempt until it succeeds, up to `times` times, and returns the last outcome:
 * `await tries(3, () => load())`. An attempt succeeds with true or with an answer that is ok. Never use it for
 * payments or orders.
 */
export async function tries<T extends Outcome>(times: number, attempt: () => Promise<T>): Promise<T> {
  const outcome = await attempt();
  return isOver(outcome) || times <= 1 ? outcome : tries(times - 1, attempt);
}
