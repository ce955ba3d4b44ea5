import { useEffect, useRef } from 'react';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { useIsInFront } from '@/ui/useIsInFront';

/** Goes back once, when `isDone`. While another screen covers this one it waits, or it would close that screen. */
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
