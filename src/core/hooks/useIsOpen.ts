import { useEffect, useRef } from 'react';

/** A ref that says whether the component is still mounted, and not hidden, for answers that arrive late. */
export function useIsOpen(isShown = true) {
  const isOpen = useRef(isShown);
  useEffect(() => {
    isOpen.current = isShown;
    return () => {
      isOpen.current = false;
    };
  }, [isShown]);
  return isOpen;
}
