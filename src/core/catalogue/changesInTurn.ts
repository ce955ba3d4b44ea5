import { useSyncExternalStore } from 'react';
import type {
  FullVariantPatch,
  StoreProduct,
  StoreProductVariant,
  VariantPatch,
} from '@/core/api/types/catalogue';
import { signal } from '@/core/helpers/signal';
import { stateStore } from '@/core/state/store';
import { withPatches } from './withPatches';

/**
 * The changes of the shop's products that have no answer yet: one list and one queue for the whole app, since the
 * same product stands in many rows, on several pages. A change sends the prices and the stock of all packs, so it
 * must begin from what was last asked for, and never overtake an earlier one.
 */

export type Patches = (VariantPatch | FullVariantPatch)[];

const nothingAsked = (signOuts: number) => ({
  signOuts,
  unanswered: [] as Patches[],
  /** By pack: settles once its last change has its answer. */
  turns: new Map<number, Promise<unknown>>(),
});

let asked = nothingAsked(0);
const moved = signal();

/** What the retailer has asked for who is signed in. */
function askedByRetailer() {
  const { signOuts } = stateStore.getState().main;
  if (asked.signOuts !== signOuts) asked = nothingAsked(signOuts);
  return asked;
}

/**
 * Sends a change once all earlier ones of these packs have their answers. It shows everywhere at once, until it has
 * its own answer. After a sign-out nothing that waits is sent, and the promise stays open.
 */
export function changeInTurn<T>(patches: Patches, send: () => Promise<T>): Promise<T> {
  const mine = askedByRetailer();
  const earlier = Promise.all(patches.map(({ id }) => mine.turns.get(id)));
  const answer = earlier
    .then(() => (askedByRetailer() === mine ? send() : new Promise<never>(() => {})))
    .finally(() => {
      mine.unanswered = mine.unanswered.filter((each) => each !== patches);
      moved.tell();
    });
  const isOver = answer.catch(() => undefined);
  for (const { id } of patches) mine.turns.set(id, isOver);
  mine.unanswered = [...mine.unanswered, patches];
  moved.tell();
  return answer;
}

/** Answers how a product will be once all that was asked for is done. */
export function useAskedFor() {
  const unanswered = useSyncExternalStore(moved.listen, () => askedByRetailer().unanswered);
  return <Product extends StoreProductVariant & Pick<StoreProduct, 'variants'>>(product: Product) =>
    withPatches(product, unanswered.flat());
}
