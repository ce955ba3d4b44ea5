import { useSyncExternalStore } from 'react';
import type { Order } from '@/core/api/types/orders';
import { signal } from '@/core/helpers/signal';
import { useNavigator } from '@/core/navigation/routes';
import { isTaken } from './bonus/orderTaken';
import type { OrderAnswer } from './changeOrder';
import { errorMessage, useOrderFailureToast } from './orderFailures';

/** What is being sent about an order. `submitting` accepts it, sends its changes or moves it on. */
export type OrderOperation = 'submitting' | 'cancelling' | 'self delivery' | 'keep searching';

interface OrderNews {
  orderId: number;
  operation: OrderOperation;
  answer: OrderAnswer;
}

/** Told when an operation on an order has ended, for every page that shows the order or its row by then. */
export const orderNews = signal<OrderNews>();

/**
 * By order, not by page: a page that is closed and opened again during an operation shows that it goes on, and can't
 * send it a second time.
 */
const running = new Map<number, OrderOperation>();
const runningChanges = signal();

function setRunning(orderId: number, operation: OrderOperation | null) {
  if (operation) running.set(orderId, operation);
  else running.delete(orderId);
  runningChanges.tell();
}

/** The operations on one order, one at a time. They run to their end, wherever the retailer goes meanwhile. */
export function useOrderOperations(orderId: number) {
  const navigator = useNavigator();
  const tellFailure = useOrderFailureToast(orderId);
  const operation = useSyncExternalStore(runningChanges.listen, () => running.get(orderId) ?? null);

  /** Whether the retailer still has the page before them that began the operation. */
  const isInFront = () => navigator.isFocused();

  /** Returns the order as the operation left it; or null when nothing was done, and the retailer knows why. */
  async function run(
    name: OrderOperation,
    send: () => Promise<OrderAnswer>,
    messageOf = errorMessage,
  ): Promise<Order | null> {
    if (running.has(orderId)) return null;
    setRunning(orderId, name);
    let answer: OrderAnswer;
    try {
      answer = await send();
    } finally {
      setRunning(orderId, null);
    }
    orderNews.tell({ orderId, operation: name, answer });
    if (answer.ok) return answer.data.data;
    // That another shop has taken the order, its page says by itself.
    if (!isTaken(answer.failure) || !isInFront()) tellFailure(messageOf(answer.failure), false);
    return null;
  }

  return { running: operation, run, isInFront };
}
