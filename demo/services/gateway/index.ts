import type { Service } from '../service';
import { checkoutPage } from './checkoutPage';
import { gatewayOf } from './payments';

declare module '../service' {
  interface WorldWish {
    /** While this is true, what is paid at the checkout stays unconfirmed. */
    holdsPayments?: boolean;
    /** What the marketplace calls such a payment for a plan. */
    heldStatus?: string;
  }
}

/** The payment gateway, through which shops pay for their plan and for the brands' goods. */
export const gateway: Service = {
  api: [],
  pages: [checkoutPage],
  changeWorld(world, { holdsPayments, heldStatus }) {
    if (holdsPayments !== undefined) gatewayOf(world).holdsPayments = Boolean(holdsPayments);
    if (heldStatus !== undefined) gatewayOf(world).heldStatus = String(heldStatus);
  },
};
