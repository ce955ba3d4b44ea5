import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react';

function waitingReloads() {
  const byRow = new Map<string, () => void>();
  let openSheets = 0;

  function reloadUnlessOpen() {
    if (openSheets > 0) return;
    const reloads = [...byRow.values()];
    byRow.clear();
    for (const reload of reloads) reload();
  }

  return {
    /** For a row whose sheet opens. Answers what to do when it closes. */
    hold() {
      openSheets += 1;
      return () => {
        openSheets -= 1;
        reloadUnlessOpen();
      };
    },
    ask(row: string, reload: () => void) {
      byRow.set(row, reload);
      reloadUnlessOpen();
    },
  };
}

const WaitingReloads = createContext(waitingReloads());

/**
 * Stands around a list whose rows have sheets. A reload builds all rows anew, so it waits while the sheet of any
 * row is open, and holds prices that are not saved.
 */
export function RowSheets({ children }: { children: ReactNode }) {
  const [reloads] = useState(waitingReloads);
  return <WaitingReloads value={reloads}>{children}</WaitingReloads>;
}

/** For a row in `RowSheets` that has changed the shop: reloads its list as soon as no sheet is open. */
export function useReloadAfterSheet(isSheetOpen: boolean, reloadList?: () => void) {
  const row = useId();
  const reloads = useContext(WaitingReloads);
  useEffect(() => (isSheetOpen ? reloads.hold() : undefined), [isSheetOpen, reloads]);
  return () => reloads.ask(row, () => reloadList?.());
}
