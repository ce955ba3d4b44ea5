/*
 * Counts the pages in front that ask for a white or black strip, and lets components subscribe to
 * whether there are any. Pages change the shared counts through an effect, and each change
 * notifies the subscribers.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { useIsInFront } from './useIsInFront';

/**
 * Counts rather than flags: if two pages overlap, one leaving takes 2 to 1 and the strip stays.
 */
const pagesIn = { WHITE: 0, BLACK: 0 };
type Strip = keyof typeof pagesIn;
const listeners = new Set<() => void>();

function count(strip: Strip, change: 1 | -1) {
  pagesIn[strip] += change;
  for (const tell of listeners) tell();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function useStrip(strip: Strip, isAsked: boolean) {
  const isWanted = useIsInFront() && isAsked;
  useEffect(() => {
    if (!isWanted) return;
    count(strip, 1);
    return () => count(strip, -1);
  }, [strip, isWanted]);
}

/** Asks for a white strip behind the phone's clock while the page is in front. The root screen paints it. */
export const useWhiteStatusBar = (isWhite: boolean) => useStrip('WHITE', isWhite);
export const useBlackStatusBar = () => useStrip('BLACK', true);

export const useIsStatusBarWhite = () => useSyncExternalStore(subscribe, () => pagesIn.WHITE > 0);
export const useIsStatusBarBlack = () => useSyncExternalStore(subscribe, () => pagesIn.BLACK > 0);
