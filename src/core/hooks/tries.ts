import type { Answer } from '@/core/api/http';

type Outcome = boolean | Answer<unknown>;

const isOver = (outcome: Outcome) =>
  typeof outcome === 'boolean' ? outcome : outcome.ok || outcome.failure.kind === 'cancelled';

/**
 * Attempts one after another until one succeeds, and the outcome of the last: `await tries(3, () => load())`.
 * An attempt succeeds with true or with an answer that is ok. Never for what spends or orders.
 */
export async function tries<T extends Outcome>(times: number, attempt: () => Promise<T>): Promise<T> {
  const outcome = await attempt();
  return isOver(outcome) || times <= 1 ? outcome : tries(times - 1, attempt);
}
