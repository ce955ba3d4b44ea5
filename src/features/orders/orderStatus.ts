import type { Order, OrderStatus } from '@/core/api/types/orders';
import type { TextKey } from '@/core/texts';

const NEW: OrderStatus[] = ['READY FOR ORDER CREATION', 'PENDING'];
const WAITS_FOR_CUSTOMER: OrderStatus[] = ['AWAITING PAYMENT', 'IN MODIFICATION'];
const EDITABLE: OrderStatus[] = ['PENDING', 'READY TO SHIP'];
const CLOSED: OrderStatus[] = ['PICKED UP', 'DELIVERED', 'CANCELLED'];

/** Waits for the shop to accept, change or reject it. */
export const isNewOrder = ({ status }: Pick<Order, 'status'>) => NEW.includes(status);
/** The shop has said yes to it, with or without changes. */
export const isAccepted = (order: Order) => !isNewOrder(order) && order.status !== 'CANCELLED';
/** It has left the shop's shelves or is over: from then on nobody can reject it. */
export const isPastRejection = ({ status }: Order) =>
  status === 'PACKED' || status === 'OUT FOR DELIVERY' || CLOSED.includes(status);
export const isWaitingForCustomer = ({ status }: Order) => WAITS_FOR_CUSTOMER.includes(status);
export const isEditable = ({ status }: Pick<Order, 'status'>) => EDITABLE.includes(status);
/** The customer collects the order at the shop. */
export const isPickup = ({ productTransferMode }: Order) => productTransferMode === 'STORE PICKUP';
export const isUnpaid = ({ payment }: Order) => payment?.mode === 'DIGITAL' && payment.status !== 'PAID';

/** Accepted and paid, so that the delivery partner moves it on and not the shop. */
export const isWithPartner = (order: Order) =>
  order.deliveryDetails?.isDeliveredByPartner === true &&
  !isNewOrder(order) &&
  !isWaitingForCustomer(order) &&
  !isUnpaid(order);

/** Accepted, paid and to be brought by the delivery partner, who has not been asked yet. */
export function needsPartner(order: Order): boolean {
  const { isDeliveredByPartner, deliveryPartnerDetails } = order.deliveryDetails ?? {};
  const isReady = ['READY TO SHIP', 'CHANGES ACCEPTED', 'CHANGES_ACCEPTED'].includes(
    order.deliveryStatus ?? '',
  );
  const isNotAsked = deliveryPartnerDetails != null && !deliveryPartnerDetails.status;
  return isReady && isDeliveredByPartner === true && isNotAsked && !isUnpaid(order);
}

/** The delivery partner looks for a rider, or has found one. */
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

/** How far the order is. A closed one has no steps any more. */
export function progressSteps(order: Order): ProgressStep[] {
  if (CLOSED.includes(order.status)) return [];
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

/** Where the shop moves the order next, and what the retailer reads once it is there. */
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
