import { useEffect, useRef } from 'react';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import { useIsInFront } from './useIsInFront';

/**
 * Goes back once, when `isDone`. While another screen covers this one it waits, or it would close that screen.
 * If there is no previous page, it opens `fallback`.
 */
export function useLeave(isDone: boolean, fallback?: RouteName) {
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!isDone || !isInFront || !navigator.isFocused() || hasLeft.current) return;
    hasLeft.current = true;
    backHandler(navigator, fallback);
  }, [isDone, isInFront, navigator, fallback]);
}
