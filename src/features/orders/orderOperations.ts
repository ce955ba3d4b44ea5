import type { Order } from '@/core/api/types/orders';
import { signal } from '@/core/helpers/signal';
import { useNavigator } from '@/core/navigation/routes';
import { oneWrite, runningWrite, useRunningWrite } from '@/core/session/oneWrite';
import { hideNotificationsTo } from '@/platform/notifications';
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

const writeOf = (orderId?: number) => `order ${orderId}`;

/** The operation that is running for the order, or null. */
export const useRunningOperation = (orderId?: number) =>
  useRunningWrite(writeOf(orderId)) as OrderOperation | null;

/**
 * Takes the notifications of an order away once the retailer has opened it or takes its next step. One that went on
 * announcing the order would look like another new one.
 */
export const hideNotificationsOf = (orderId: number) =>
  void hideNotificationsTo(new RegExp(`orders/${orderId}\\b`)).catch(() => undefined);

/**
 * Runs the operations of an order, one at a time. They run to their end even if the retailer leaves the page.
 */
export function useOrderOperations(orderId: number) {
  const navigator = useNavigator();
  const tellFailure = useOrderFailureToast(orderId);
  const key = writeOf(orderId);
  const running = useRunningOperation(orderId);

  /** Whether the page that started the operation is still in front. */
  const isInFront = () => navigator.isFocused();

  /** Returns the changed order. Returns null if the operation failed; the retailer has been told then. */
  async function run(
    name: OrderOperation,
    send: () => Promise<OrderAnswer>,
    messageOf = errorMessage,
  ): Promise<Order | null> {
    if (runningWrite(key)) return null;
    // Now and not with the answer: what comes in between is news.
    hideNotificationsOf(orderId);
    const answer = await oneWrite(key, send, name);
    orderNews.tell({ orderId, operation: name, answer });
    if (answer.ok) return answer.data.data;
    // The page in front shows by itself that another shop has taken the order, or why its changes weren't sent.
    const isUnsent = name === 'submitting' && answer.failure.kind === 'cancelled';
    const isShown = isTaken(answer.failure) || isUnsent;
    if (!isShown || !isInFront()) tellFailure(messageOf(answer.failure), false);
    return null;
  }

  return { running, run, isInFront };
}
