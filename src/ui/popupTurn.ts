import { useEffect, useState, useSyncExternalStore } from 'react';
import { signal } from '@/core/helpers/signal';
import { useIsSeen } from '@/core/hooks/focus';

/** How many sheets and dialogs are open on the whole phone, popups included. */
let openModals = 0;
const changed = signal();

function count(change: 1 | -1) {
  openModals += change;
  changed.tell();
}

/** Called by `AppModal`. */
export function useCountsAsOpen(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    count(1);
    return () => count(-1);
  }, [isOpen]);
}

/**
 * Returns a function that says whether the screen is in front, without a sheet or dialog over it. For a page that leaves
 * by itself once it is saved: it would take a sheet along, with what is typed there.
 */
export function useIsUncovered() {
  const isSeen = useIsSeen();
  return () => isSeen() && openModals === 0;
}

/**
 * Whether a popup may show that the app opens by itself. It waits until the retailer has closed every sheet and dialog,
 * and then stays until it is no longer due.
 */
export function usePopupTurn(isDue: boolean): boolean {
  const isFree = useSyncExternalStore(changed.listen, () => openModals === 0);
  const [isShown, setIsShown] = useState(false);
  if (isDue !== isShown && (isFree || !isDue)) setIsShown(isDue);
  return isShown;
}
