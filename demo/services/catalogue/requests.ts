import type { DemoContext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { recordsIn } from '../../worlds/world';

/** The response to a write that returns no data. */
export const DONE = { status: true };

/** How many products of each sub-category an overview contains. */
export const FIRST_FEW = 3;

export function idsIn(c: DemoContext, field: string): number[] {
  const list = c.get('body')[field];
  if (!Array.isArray(list)) throw new Refusal(400, `${field} is missing`);
  return list.map(Number);
}

export const rowsIn = <T>(c: DemoContext, field: string) => recordsIn<T>(c.get('body')[field], field);

/** A name matches if it contains all words of the search, in any order. */
export function matching(c: DemoContext) {
  const words = (c.req.query('searchText') ?? '').toLowerCase().split(/\s+/);
  return ({ displayName }: { displayName: string }) =>
    words.every((word) => displayName.toLowerCase().includes(word));
}
