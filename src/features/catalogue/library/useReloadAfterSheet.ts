import { useEffect, useId } from 'react';

/** The reloads that wait for the sheet to close, by the row that wants them. */
const waiting = new Map<string, () => void>();
let openSheets = 0;

function reloadUnlessOpen() {
  if (openSheets > 0) return;
  const reloads = [...waiting.values()];
  waiting.clear();
  for (const reload of reloads) reload();
}

function holdReloads() {
  openSheets += 1;
  return () => {
    openSheets -= 1;
    reloadUnlessOpen();
  };
}

/**
 * Reloads the list of a row that has changed the shop. The reload builds all rows anew, so it waits while the sheet
 * of any row is open, and holds prices that are not saved.
 */
export function useReloadAfterSheet(isSheetOpen: boolean, reloadList?: () => void) {
  const row = useId();
  useEffect(() => (isSheetOpen ? holdReloads() : undefined), [isSheetOpen]);

  return () => {
    waiting.set(row, () => reloadList?.());
    reloadUnlessOpen();
  };
}
