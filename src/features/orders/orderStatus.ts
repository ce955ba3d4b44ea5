import type { Order, OrderStatus } from '@/core/api/types/orders';
import type { TextKey } from '@/core/texts';

const NEW: OrderStatus[] = ['READY FOR ORDER CREATION', 'PENDING'];
const WAITS_FOR_CUSTOMER: OrderStatus[] = ['AWAITING PAYMENT', 'IN MODIFICATION'];
const EDITABLE: OrderStatus[] = ['PENDING', 'READY TO SHIP'];
const CLOSED: OrderStatus[] = ['PICKED UP', 'DELIVERED', 'CANCELLED'];

/** The order waits for the shop to accept, change or reject it. */
export const isNewOrder = ({ status }: Pick<Order, 'status'>) => NEW.includes(status);
/** The shop has accepted the order, with or without changes. */
export const isAccepted = (order: Order) => !isNewOrder(order) && order.status !== 'CANCELLED';
export const isClosed = ({ status }: Order) => CLOSED.includes(status);
/** The order is packed, on its way or closed, and can't be rejected any more. */
export const isPastRejection = (order: Order) =>
  order.status === 'PACKED' || order.status === 'OUT FOR DELIVERY' || isClosed(order);
export const isWaitingForCustomer = ({ status }: Order) => WAITS_FOR_CUSTOMER.includes(status);
export const isEditable = ({ status }: Pick<Order, 'status'>) => EDITABLE.includes(status);
/** The customer collects the order at the shop. */
export const isPickup = ({ productTransferMode }: Order) => productTransferMode === 'STORE PICKUP';
export const isUnpaid = ({ payment }: Order) => payment?.mode === 'DIGITAL' && payment.status !== 'PAID';

/**
 * The order is accepted and paid and goes with a delivery partner, who updates its status instead of the
 * shop.
 */
export const isWithPartner = (order: Order) =>
  order.deliveryDetails?.isDeliveredByPartner === true &&
  !isNewOrder(order) &&
  !isWaitingForCustomer(order) &&
  !isUnpaid(order);

/** The order is ready for a delivery partner, but none has been requested yet. */
export function needsPartner(order: Order): boolean {
  const { isDeliveredByPartner, deliveryPartnerDetails } = order.deliveryDetails ?? {};
  const isReady = ['READY TO SHIP', 'CHANGES ACCEPTED', 'CHANGES_ACCEPTED'].includes(
    order.deliveryStatus ?? '',
  );
  const isNotAsked = deliveryPartnerDetails != null && !deliveryPartnerDetails.status;
  return isReady && isDeliveredByPartner === true && isNotAsked && !isUnpaid(order);
}

/** A search for a rider is running or has succeeded. */
export const isPartnerSought = ({ deliveryDetails }: Order) =>
  ['IN_PROGRESS', 'SEARCHING_FOR_RIDER', 'SUCCESS'].includes(
    deliveryDetails?.deliveryPartnerDetails?.status ?? '',
  );

export interface ProgressStep {
  id: number;
  label: TextKey;
  isPrev: boolean;
  isCurr: boolean;
}

const STEPS_DONE: Partial<Record<OrderStatus, number>> = {
  'READY TO SHIP': 1,
  PACKED: 2,
  'OUT FOR DELIVERY': 2,
};

/** The steps of the order's progress. A closed order has none. */
export function progressSteps(order: Order): ProgressStep[] {
  if (isClosed(order)) return [];
  const done = STEPS_DONE[order.status] ?? 0;
  const labels: TextKey[] = isPickup(order)
    ? ['ACCEPTED', 'PACKED', 'PICKEDUP']
    : ['ACCEPTED', 'DISPATCHED', 'DELIVERED'];
  return labels.map((label, index) => ({
    id: index + 1,
    label,
    isPrev: index < done,
    isCurr: index === done,
  }));
}

/** The next status that the shop can set, and the message that confirms it. */
export function nextStep(order: Order): { status: OrderStatus; toast: TextKey } | null {
  switch (order.status) {
    case 'READY TO SHIP':
      return isPickup(order)
        ? { status: 'PACKED', toast: 'ORDER_PACKED' }
        : { status: 'OUT FOR DELIVERY', toast: 'ORDER_DISPATCHED' };
    case 'PACKED':
    case 'OUT FOR DELIVERY':
      return isPickup(order)
        ? { status: 'PICKED UP', toast: 'PICKEDUP' }
        : { status: 'DELIVERED', toast: 'ORDER_DELIVERED' };
    default:
      return null;
  }
}
