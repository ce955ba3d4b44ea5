import { useSyncExternalStore } from 'react';
import { signal } from '@/core/helpers/signal';
import { stateStore } from '@/core/state/store';

/**
 * Writes that go on when their page is closed, one at a time for each key. A page that is opened again meanwhile still
 * shows that the write is running, and can't send it twice.
 */
const running = new Map<string, { name: string; outcome: Promise<unknown> }>();
const changes = signal();

/** The same record of another shop, or of another retailer, is another one. */
function keyHere(key: string) {
  const { signOuts, profile } = stateStore.getState().main;
  return [signOuts, profile?.code, key].join();
}

/**
 * Runs the write, unless one is running for this key: then that one's outcome is returned. `name` tells the page which
 * of several writes it is.
 */
export function oneWrite<Outcome>(key: string, write: () => Promise<Outcome>, name = 'running') {
  const place = keyHere(key);
  const known = running.get(place);
  if (known) return known.outcome as Promise<Outcome>;
  const outcome = write().finally(() => {
    running.delete(place);
    changes.tell();
  });
  running.set(place, { name, outcome });
  changes.tell();
  return outcome;
}

/** The name of the write that is running for this key, or null. */
export const runningWrite = (key: string) => running.get(keyHere(key))?.name ?? null;

export function useRunningWrite(key: string) {
  return useSyncExternalStore(changes.listen, () => runningWrite(key));
}
