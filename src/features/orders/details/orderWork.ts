import type { DeliveryPartnerDetails, MonolithOrder, Order } from '@/core/api/types/orders';
import { draftOf, modificationOf, type OrderDraft } from '../lines/orderLines';
import { isAccepted, isNewOrder } from '../orderStatus';

/** What lies over the page. There is one at a time. */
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
  /** The search for a product, in place of the line at a position or as a new one (-1). */
  | { kind: 'product search'; position: number }
  | { kind: 'price'; position: number; isNewlyAdded: boolean }
  | { kind: 'custom item'; id: number };

/** An order on the retailer's desk. */
export interface OrderWork {
  /** As the server has it. */
  order: Order;
  /** What the retailer changed and did not send yet; null: nothing. */
  edits: OrderDraft | null;
  dialog: OrderDialog | null;
}

export const draftIn = ({ order, edits }: OrderWork) => edits ?? draftOf(order);

/** Whether nothing happened to the order that matters to who works on it. */
export const hasSameLines = (one: Order, other: Order) =>
  one.status === other.status &&
  JSON.stringify(modificationOf(draftOf(one))) === JSON.stringify(modificationOf(draftOf(other)));

/** Whether the order has the changes already: they were sent, and only the answer got lost. */
export function hasArrived(edits: OrderDraft, order: Order): boolean {
  // Once the customer has agreed, removed lines are gone and written items stand among the others.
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

/** Lays a freshly loaded order on the desk. Unsent changes stay as long as they are changes of that order. */
export function withLoaded(work: OrderWork | null, order: Order): OrderWork {
  const isSame = work !== null && hasSameLines(work.order, order);
  if (isSame && (work.edits || work.dialog)) return { ...work, order };
  if (work?.edits) {
    const isToApprove = order.status === 'IN MODIFICATION' && hasArrived(work.edits, order);
    const kind = isToApprove ? 'customer approval' : 'order changed';
    return { order, edits: null, dialog: { kind } };
  }
  const hasCustomItems = isNewOrder(order) && Boolean(order.custom_products?.length);
  return { order, edits: null, dialog: hasCustomItems ? { kind: 'custom items' } : null };
}

/** The answer to a change need not repeat what the customer sent along: that stays as it was loaded. */
export function asAnswered(work: OrderWork | null, answered: Order): Order {
  const { specialInstructions, isPrescription, prescriptions } = work?.order ?? answered;
  return { ...answered, specialInstructions, isPrescription, prescriptions };
}

/** What the delivery partner's service answers is laid over what was known. */
export function withPartner(order: Order, partner: DeliveryPartnerDetails): Order {
  const { deliveryDetails } = order;
  const deliveryPartnerDetails = { ...deliveryDetails?.deliveryPartnerDetails, ...partner };
  return { ...order, deliveryDetails: { ...deliveryDetails, deliveryPartnerDetails } };
}

/** The server keeps the picture of a custom item at once, so it is no unsent change. */
export function withItemPicture(work: OrderWork, id: number, url: string): OrderWork {
  const draw = <Item extends { retailerProductId: number }>(items?: Item[] | null) =>
    (items ?? []).map((item) => (item.retailerProductId === id ? { ...item, url } : item));
  return {
    ...work,
    order: { ...work.order, custom_products: draw(work.order.custom_products) },
    edits: work.edits && { ...work.edits, customOrderItems: draw(work.edits.customOrderItems) },
  };
}

/** Turns the main service's form of an order into the usual one. */
export function orderOf(answer: MonolithOrder): Order {
  const { orderItems, customOrderItems, deliveryPartnerDetails, ...order } = answer;
  return {
    ...order,
    retailer_products: orderItems,
    custom_products: customOrderItems,
    deliveryDetails: order.deliveryDetails && { ...order.deliveryDetails, deliveryPartnerDetails },
  };
}
