import type { Order } from '@/core/api/types/orders';
import type { TextKey } from '@/core/texts';
import { changesOf, hasUnpricedItems, type OrderDraft } from '../lines/orderLines';
import { isNewOrder, isPickup, isUnpaid, isWaitingForCustomer } from '../orderStatus';

/** What stands under an order for the retailer to do. */
export type StatusAction =
  | {
      kind: 'decide';
      /** Null when nothing is left to confirm. */
      confirm: { label: TextKey; isBlocked: boolean } | null;
    }
  /** It is somebody else's turn. */
  | { kind: 'wait'; label: TextKey }
  /** An accepted order: it goes on, or its changes go to the customer first. */
  | { kind: 'ready'; label: TextKey }
  | { kind: 'step'; label: TextKey }
  | { kind: 'closed'; label: TextKey };

export function statusAction(order: Order, draft: OrderDraft): StatusAction | null {
  if (isNewOrder(order)) {
    const { allLinesRemoved, hasChanges } = changesOf(order, draft);
    const label = hasChanges ? 'SUBMIT_CHANGES' : 'CONFIRM_ORDER';
    return {
      kind: 'decide',
      confirm: allLinesRemoved ? null : { label, isBlocked: hasUnpricedItems(draft) },
    };
  }
  if (isWaitingForCustomer(order)) return { kind: 'wait', label: 'AWAITING_APPROVAL' };
  switch (order.status) {
    case 'READY TO SHIP':
      return readyAction(order, draft);
    case 'PACKED':
      return { kind: 'step', label: 'CLICK_TO_MARK_PICKED_UP' };
    case 'OUT FOR DELIVERY':
      return { kind: 'step', label: 'CLICK_TO_MARK_DELIVERED' };
    case 'PICKED UP':
    case 'DELIVERED':
      return { kind: 'closed', label: 'SUCCESSFULLY_DELIVERED' };
    case 'CANCELLED':
      return { kind: 'closed', label: 'ORDER_CANCELLED_STR' };
    default:
      return null;
  }
}

/** Whoever it waits for: changes of the lines can be sent as long as there is a way to make them. */
function readyAction(order: Order, draft: OrderDraft): StatusAction {
  const { allLinesRemoved, needsApproval } = changesOf(order, draft);
  if (allLinesRemoved) return { kind: 'ready', label: 'REJECT' };
  if (needsApproval) return { kind: 'ready', label: 'SUBMIT_CHANGES' };
  if (isUnpaid(order)) return { kind: 'wait', label: 'WAITING_FOR_PAYMENT' };
  return { kind: 'ready', label: isPickup(order) ? 'CLICK_TO_MARK_PACKED' : 'CLICK_TO_DISPATCH' };
}
