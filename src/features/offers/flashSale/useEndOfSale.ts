import { useFlashSaleLoad } from './useFlashSaleLoad';

/** When the list was last asked for because a sale had ended. */
let askedAt = 0;

/**
 * Asks for the list when a sale has ended: once, however many timers show that sale. A list that keeps it all
 * the same, by a clock that differs from the phone's, isn't asked for again.
 */
export function useEndOfSale() {
  const loadFlashSale = useFlashSaleLoad();

  return (end: number) => {
    if (askedAt >= end) return;
    askedAt = Date.now();
    void loadFlashSale();
  };
}
