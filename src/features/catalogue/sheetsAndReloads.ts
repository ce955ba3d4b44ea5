import { useEffect } from 'react';
import { watchSession } from '@/core/session/watchSession';

/**
 * A list that loads anew may lose the row whose sheet is open, and with it what is being typed there. So reloads, and
 * whatever else takes rows away, wait while the sheet of any row is open.
 */

let openSheets = 0;
const waiting = new Map<unknown, () => void>();

function runUnlessOpen() {
  if (openSheets > 0) return;
  const actions = [...waiting.values()];
  waiting.clear();
  for (const action of actions) action();
}

/** For a row with a sheet. */
export function useHoldsReloads(isSheetOpen: boolean) {
  useEffect(() => {
    if (!isSheetOpen) return;
    openSheets += 1;
    return () => {
      openSheets -= 1;
      runUnlessOpen();
    };
  }, [isSheetOpen]);
}

/** Runs the action as soon as no sheet is open: once for all that waits under the same key. */
export function afterSheets(key: unknown, action: () => void) {
  const { isSameShop } = watchSession();
  waiting.set(key, () => isSameShop() && action());
  runUnlessOpen();
}

/** For an answer that takes the place of the rows: a sheet may have been opened while it was on its way. */
export function onceSheetsAreClosed<T>(answer: T) {
  return new Promise<T>((resolve) => afterSheets({}, () => resolve(answer)));
}
