import { useEffect } from 'react';
import { watchSession } from '@/core/session/watchSession';

/**
 * A list that loads anew may lose the row whose sheet is open, and with it what is being typed there. So reloads, and
 * whatever else takes rows away, wait while the sheet of any row is open.
 */

let openSheets = 0;
const waiting = new Map<string | number, () => void>();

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
export function afterSheets(key: string | number, action: () => void) {
  const { isSameShop } = watchSession();
  waiting.set(key, () => isSameShop() && action());
  runUnlessOpen();
}
