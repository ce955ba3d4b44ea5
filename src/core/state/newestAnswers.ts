import type { Answer } from '@/core/api/http';

/**
 * A record that is loaded and changed side by side. Answers may overtake each other on the way: one that comes
 * in after that to a change may not hold the change yet, so the record is asked for again.
 */
export function newestAnswers<Data>(ask: () => Promise<Answer<Data>>) {
  let answeredChanges = 0;

  async function load(): Promise<Answer<Data>> {
    const before = answeredChanges;
    const answer = await ask();
    return answer.ok && answeredChanges !== before ? load() : answer;
  }

  async function change(write: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
    const before = answeredChanges;
    const changed = await write();
    if (!changed.ok) return changed;
    const isOvertaken = answeredChanges !== before;
    answeredChanges += 1;
    const newest = isOvertaken ? await load() : changed;
    return newest.ok ? newest : changed;
  }

  return { load, change };
}
