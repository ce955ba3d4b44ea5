import { useFlashSaleLoad } from '@/core/hooks/useFlashSaleLoad';

/** When the flash sales were last reloaded because one had ended. */
let askedAt = 0;

/**
 * Returns how to reload the flash sales when one has ended: once, however many timers show that sale. If the server
 * still lists it, because its clock differs from the phone's, there is no second reload.
 */
export function useEndOfSale() {
  const loadFlashSale = useFlashSaleLoad();

  return (end: number) => {
    if (askedAt >= end) return;
    askedAt = Date.now();
    void loadFlashSale();
  };
}
