import { useEffect, useSyncExternalStore } from 'react';
import { useIsInFront } from './useIsInFront';

let pagesInWhite = 0;
const listeners = new Set<() => void>();

function count(change: 1 | -1) {
  pagesInWhite += change;
  for (const tell of listeners) tell();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Asks for a white strip behind the phone's clock while the page is in front. The root screen paints it. */
export function useWhiteStatusBar(isWhite: boolean) {
  const isWanted = useIsInFront() && isWhite;
  useEffect(() => {
    if (!isWanted) return;
    count(1);
    return () => count(-1);
  }, [isWanted]);
}

export const useIsStatusBarWhite = () => useSyncExternalStore(subscribe, () => pagesInWhite > 0);
