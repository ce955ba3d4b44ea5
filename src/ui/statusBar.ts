import { useEffect, useSyncExternalStore } from 'react';
import { signal } from '@/core/helpers/signal';
import { useIsInFront } from './useIsInFront';

type Color = 'WHITE' | 'BLACK';

/** How many of the pages in front want each colour. */
const pagesIn = { WHITE: 0, BLACK: 0 };
const pagesChanged = signal();

function count(color: Color, change: 1 | -1) {
  pagesIn[color] += change;
  pagesChanged.tell();
}

function colorInFront() {
  if (pagesIn.WHITE > 0) return 'WHITE';
  return pagesIn.BLACK > 0 ? 'BLACK' : 'BLUE_DARK';
}

/** Asks for a colour behind the phone's clock while the page is in front. Null: the usual blue will do. */
export function useStatusBar(color: Color | null) {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!color || !isInFront) return;
    count(color, 1);
    return () => count(color, -1);
  }, [color, isInFront]);
}

/** For the root screen, which paints it. */
export const useStatusBarColor = () => useSyncExternalStore(pagesChanged.listen, colorInFront);
