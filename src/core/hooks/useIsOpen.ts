import { useEffect, useRef } from 'react';

/** A ref that says whether the component is still mounted, for answers that arrive late. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
