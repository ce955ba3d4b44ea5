import { useEffect, useRef } from 'react';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { useIsInFront } from '@/ui/useIsInFront';

/** Leaves the screen once. While another lies on top it waits, as going back would close that one. */
export function useLeave(isDone: boolean) {
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!isDone || !isInFront || !navigator.isFocused() || hasLeft.current) return;
    hasLeft.current = true;
    backHandler(navigator);
  }, [isDone, isInFront, navigator]);
}
