import { useEffect } from 'react';
import { watchSession } from '@/core/session/watchSession';

/**
 * A reload may remove the row whose edit sheet is open, and the text typed there with it. So reloads, and
 * everything else that removes rows, wait until no row has an open sheet.
 */

let openSheets = 0;
const waiting = new Map<unknown, () => void>();

function runUnlessOpen() {
  if (openSheets > 0) return;
  const actions = [...waiting.values()];
  waiting.clear();
  for (const action of actions) action();
}

/** Delays the reloads while the row's sheet is open. */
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

/**
 * Runs the action as soon as no sheet is open. Of several waiting actions with the same key, only the last runs.
 */
export function afterSheets(key: unknown, action: () => void) {
  const { isSameShop } = watchSession();
  waiting.set(key, () => isSameShop() && action());
  runUnlessOpen();
}

/** Delays an answer that replaces the rows, because a sheet may have been opened since the request. */
export function onceSheetsAreClosed<T>(answer: T) {
  return new Promise<T>((resolve) => afterSheets({}, () => resolve(answer)));
}
