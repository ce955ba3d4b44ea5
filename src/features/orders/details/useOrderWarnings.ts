import { useEffect, useState } from 'react';
import { getOrderManagementPopupsCount, setOrderManagementPopupsCount } from '@/core/storage/appStorage';

/** How many times this phone has shown each warning. */
interface OrderPopupCounts {
  orderConfirmDialog: number;
  orderModifyDialog: number;
}
type Warning = keyof OrderPopupCounts;

const SHOWINGS: OrderPopupCounts = { orderConfirmDialog: 3, orderModifyDialog: 1 };

async function readOrderPopupCounts(): Promise<OrderPopupCounts> {
  return { orderConfirmDialog: 0, orderModifyDialog: 0, ...(await getOrderManagementPopupsCount()) };
}

/**
 * The warnings before an order is confirmed or modified. Each appears at most once a visit, and only a few
 * times in total.
 */
export function useOrderWarnings() {
  const [counts, setCounts] = useState<OrderPopupCounts | null>(null);
  const [shown, setShown] = useState<Warning[]>([]);

  useEffect(() => {
    let isOpen = true;
    void readOrderPopupCounts().then((stored) => {
      if (isOpen) setCounts(stored);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  function updatePopupCount(warning: Warning) {
    if (!counts) return;
    const updated = { ...counts, [warning]: counts[warning] + 1 };
    setCounts(updated);
    setShown([...shown, warning]);
    void setOrderManagementPopupsCount(updated);
  }

  return {
    isDue: (warning: Warning) =>
      counts !== null && counts[warning] < SHOWINGS[warning] && !shown.includes(warning),
    updatePopupCount,
  };
}

export type OrderWarnings = ReturnType<typeof useOrderWarnings>;
