import { useEffect, useRef } from 'react';

/** Whether the screen is still there: its `current` is for answers that come when the retailer may have left. */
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
