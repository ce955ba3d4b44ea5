/**
 * Runs the changes of each product one after the other. Side by side, an older one that is tried again, or whose
 * answer comes late, would undo a newer one.
 */
export function changesInTurn() {
  const last = new Map<number, Promise<void>>();
  return function inTurn(productId: number, change: () => Promise<void>) {
    const before = last.get(productId) ?? Promise.resolve();
    last.set(productId, before.then(change, change));
  };
}
