import type { DemoContext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { recordsIn } from '../../worlds/world';

/** The answer of a write that has nothing to tell. */
export const DONE = { status: true };

/** How many products an overview gives of each sub-category. */
export const FIRST_FEW = 3;

export function idsIn(c: DemoContext, field: string): number[] {
  const list = c.get('body')[field];
  if (!Array.isArray(list)) throw new Refusal(400, `${field} is missing`);
  return list.map(Number);
}

export const rowsIn = <T>(c: DemoContext, field: string) => recordsIn<T>(c.get('body')[field], field);

/** A name matches when it holds every word of the search, in whichever order. */
export function matching(c: DemoContext) {
  const words = (c.req.query('searchText') ?? '').toLowerCase().split(/\s+/);
  return ({ displayName }: { displayName: string }) =>
    words.every((word) => displayName.toLowerCase().includes(word));
}
