import { useSyncExternalStore } from 'react';
import type { Order } from '@/core/api/types/orders';
import { signal } from '@/core/helpers/signal';
import { useNavigator } from '@/core/navigation/routes';
import { isTaken } from './bonus/orderTaken';
import type { OrderAnswer } from './changeOrder';
import { errorMessage, useOrderFailureToast } from './orderFailures';

/**
 * The request that is running for an order. `submitting` accepts the order, sends its changes, or moves it to
 * the next status.
 */
export type OrderOperation = 'submitting' | 'cancelling' | 'self delivery' | 'keep searching';

interface OrderNews {
  orderId: number;
  operation: OrderOperation;
  answer: OrderAnswer;
}

/** Tells every open page about an operation that has ended. */
export const orderNews = signal<OrderNews>();

/**
 * The running operation of each order. It is kept outside the page: a page that is closed and opened again
 * still shows it, and can't send it twice.
 */
const running = new Map<number, OrderOperation>();
const runningChanges = signal();

function setRunning(orderId: number, operation: OrderOperation | null) {
  if (operation) running.set(orderId, operation);
  else running.delete(orderId);
  runningChanges.tell();
}

async function runAlone(orderId: number, operation: OrderOperation, send: () => Promise<OrderAnswer>) {
  setRunning(orderId, operation);
  try {
    return await send();
  } finally {
    setRunning(orderId, null);
  }
}

/**
 * Runs the operations of an order, one at a time. They run to their end even if the retailer leaves the page.
 */
export function useOrderOperations(orderId: number) {
  const navigator = useNavigator();
  const tellFailure = useOrderFailureToast(orderId);
  const operation = useSyncExternalStore(runningChanges.listen, () => running.get(orderId) ?? null);

  /** Whether the page that started the operation is still in front. */
  const isInFront = () => navigator.isFocused();

  /** Returns the changed order. Returns null if the operation failed; the retailer has been told then. */
  async function run(
    name: OrderOperation,
    send: () => Promise<OrderAnswer>,
    messageOf = errorMessage,
  ): Promise<Order | null> {
    if (running.has(orderId)) return null;
    const answer = await runAlone(orderId, name, send);
    orderNews.tell({ orderId, operation: name, answer });
    if (answer.ok) return answer.data.data;
    // The page in front reports by itself that another shop has taken the order.
    if (!isTaken(answer.failure) || !isInFront()) tellFailure(messageOf(answer.failure), false);
    return null;
  }

  return { running: operation, run, isInFront };
}
