import type { DeliveryPartnerDetails, MonolithOrder, Order } from '@/core/api/types/orders';
import { draftOf, modificationOf, type OrderDraft } from '../lines/orderLines';
import { isAccepted, isNewOrder } from '../orderStatus';

/** The dialog or sheet that is open over the order page. Only one is open at a time. */
export type OrderDialog =
  | {
      kind:
        | 'reject'
        | 'confirm warning'
        | 'modify warning'
        | 'customer approval'
        | 'order taken'
        | 'order changed'
        | 'custom items'
        | 'free sample'
        | 'platform fee'
        | 'delivery fee'
        | 'value offer'
        | 'total earning'
        | 'flash sale';
    }
  /** The product search. `position` is the line to replace, or -1 for a new line. */
  | { kind: 'product search'; position: number }
  | { kind: 'price'; position: number; isNewlyAdded: boolean }
  | { kind: 'custom item'; id: number };

/** An order with the retailer's unsent changes. */
export interface OrderWork {
  /** The order as last received from the server. */
  order: Order;
  /** The unsent changes, or null if there are none. */
  edits: OrderDraft | null;
  dialog: OrderDialog | null;
}

const WITH_FIELDS: (OrderDialog['kind'] | undefined)[] = ['price', 'custom item', 'product search'];

/** Whether the page holds something that the retailer has entered and the server doesn't know yet. */
export const hasInput = ({ edits, dialog }: OrderWork) =>
  edits !== null || WITH_FIELDS.includes(dialog?.kind);

export const draftIn = ({ order, edits }: OrderWork) => edits ?? draftOf(order);

/** Whether two versions of an order have the same status and the same lines. */
export const hasSameLines = (one: Order, other: Order) =>
  one.status === other.status &&
  JSON.stringify(modificationOf(draftOf(one))) === JSON.stringify(modificationOf(draftOf(other)));

/**
 * Whether the server's order already contains the changes. Then they were sent, and only the answer got lost.
 */
export function hasArrived(edits: OrderDraft, order: Order): boolean {
  // After the customer's approval the server drops removed lines and lists custom items among the others.
  const linesOf = ({ orderItems, newlyAddedProducts, customOrderItems }: OrderDraft) =>
    [...orderItems, ...newlyAddedProducts, ...customOrderItems]
      .filter(({ quantity }) => quantity > 0)
      .map(({ retailerProductId, quantity, sellingPrice }) =>
        [retailerProductId, quantity, sellingPrice].join(),
      )
      .sort()
      .join(' ');
  return isAccepted(order) && linesOf(edits) === linesOf(draftOf(order));
}

/**
 * Takes over a newly loaded order. Unsent changes are kept if the order's status and lines are still the
 * same.
 */
export function withLoaded(work: OrderWork | null, order: Order): OrderWork {
  // The retailer may be away from the phone, and has to learn that what they typed wasn't sent.
  if (work?.dialog?.kind === 'order changed') return { ...work, order };
  const isSame = work !== null && hasSameLines(work.order, order);
  if (isSame && (work.edits || work.dialog)) return { ...work, order };
  if (work && hasInput(work)) {
    const isToApprove = order.status === 'IN MODIFICATION' && hasArrived(draftIn(work), order);
    const kind = isToApprove ? 'customer approval' : 'order changed';
    return { order, edits: null, dialog: { kind } };
  }
  const hasCustomItems = isNewOrder(order) && Boolean(order.custom_products?.length);
  return { order, edits: null, dialog: hasCustomItems ? { kind: 'custom items' } : null };
}

/** Takes over an order with the same lines that was loaded behind the page. A voice note that is playing goes on. */
export function withLook(work: OrderWork, order: Order): OrderWork {
  const { specialInstructions } = work.order;
  const hasSameNote = JSON.stringify(specialInstructions) === JSON.stringify(order.specialInstructions);
  return { ...work, order: hasSameNote ? { ...order, specialInstructions } : order };
}

/**
 * The answer to a change may lack the special instructions and prescriptions, so they are kept from the
 * loaded order.
 */
export function asAnswered(work: OrderWork | null, answered: Order): Order {
  const { specialInstructions, isPrescription, prescriptions } = work?.order ?? answered;
  return { ...answered, specialInstructions, isPrescription, prescriptions };
}

/** Merges the delivery partner's latest data into the order. */
export function withPartner(order: Order, partner: DeliveryPartnerDetails): Order {
  const { deliveryDetails } = order;
  const deliveryPartnerDetails = { ...deliveryDetails?.deliveryPartnerDetails, ...partner };
  return { ...order, deliveryDetails: { ...deliveryDetails, deliveryPartnerDetails } };
}

/** Sets the picture of a custom item. The server has stored it already, so it isn't an unsent change. */
export function withItemPicture(work: OrderWork, id: number, url: string): OrderWork {
  const draw = <Item extends { retailerProductId: number }>(items?: Item[] | null) =>
    (items ?? []).map((item) => (item.retailerProductId === id ? { ...item, url } : item));
  return {
    ...work,
    order: { ...work.order, custom_products: draw(work.order.custom_products) },
    edits: work.edits && { ...work.edits, customOrderItems: draw(work.edits.customOrderItems) },
  };
}

/** Converts an order from the format of the main server to that of the order service. */
export function orderOf(answer: MonolithOrder): Order {
  const { orderItems, customOrderItems, deliveryPartnerDetails, ...order } = answer;
  return {
    ...order,
    retailer_products: orderItems,
    custom_products: customOrderItems,
    deliveryDetails: order.deliveryDetails && { ...order.deliveryDetails, deliveryPartnerDetails },
  };
}
