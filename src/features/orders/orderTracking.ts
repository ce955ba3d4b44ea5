import type { Profile } from '@/core/api/types/account';
import type { Order } from '@/core/api/types/orders';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { logButtonClick, logEvent } from '@/core/services/engagementTracking';
import { attributionEvents, buttonNames, funnelEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';

const screen = screenNames.ORDER_DETAILS;

const contextOf = ({ orderId, status, customer, payment }: Order) => ({
  orderId,
  deliveryStatus: status,
  customerDetail: customer,
  paymentDetail: payment,
});

/** Reports a press on the order page, with the order's state at that moment. */
export function trackOrderTap(button: string, order: Order, more: Record<string, unknown> = {}) {
  trackTap({ button, screen, ...contextOf(order), ...more });
}

/** Reports the confirmation of a new order. `wasWarned` says whether a warning came first. */
export function trackConfirmation(order: Order, hasChanges: boolean, wasWarned: boolean) {
  const totalBill = order.totalBill ?? 0;
  const value = { Order_Value: totalBill };
  appAnalytics.logEvent(funnelEvents.ORDER_ACCEPTED, value);
  if (wasWarned) attributionTracking.logEvent(attributionEvents.ORDER_ACCEPTED, value);
  else attributionTracking.logAttributionRevenueEvent(attributionEvents.ORDER_ACCEPTED, 'INR', totalBill);
  trackOrderTap(hasChanges ? buttonNames.SUBMIT_CHANGES : buttonNames.CONFIRM_ORDER, order);
}

/** Reports that the shop moved the order to its next status. */
export function trackStep(order: Order) {
  const isDispatch = order.status === 'READY TO SHIP';
  const name = isDispatch ? 'MARKED_AS_DISPATCHED' : 'MARK_AS_DELIVERED';
  const button = buttonNames[name];
  trackOrderTap(button, order);
  attributionTracking.logEvent(attributionEvents[name], { button, screen, ...contextOf(order) });
  if (isDispatch) return;
  const value = { Order_Value: order.totalBill };
  appAnalytics.logEvent(funnelEvents.ORDER_DELIVERED, value);
  attributionTracking.logEvent(attributionEvents.ORDER_DELIVERED, value);
}

export function trackCancellation(order: Order) {
  const value = { Order_Value: order.totalBill };
  appAnalytics.logEvent(funnelEvents.ORDER_CANCELLED, value);
  attributionTracking.logEvent(attributionEvents.ORDER_CANCELLED, value);
}

/** Reports a rejection because of products that are out of stock. */
export function trackMissingProducts(order: Order, missing: number[], more: Record<string, unknown>) {
  const tap = {
    BUTTON: buttonNames.ORDER_REJECT,
    Page: screen,
    orderId: order.orderId,
    itemCount: order.productCount,
    marked_OOSitemCount: missing.length,
    OOS_retailerproductIDs: missing.map((id) => `${id}, `).join(''),
    deliveryStatus: order.status,
    ...more,
  };
  logButtonClick(tap);
  weLogEvent(tap);
}

/** Reports an event of the order page under its own name, instead of as a press. */
export function trackOrderEvent(
  event: string,
  order: Order,
  profile: Profile | null,
  more: Record<string, unknown> = {},
) {
  const context = {
    orderId: order.orderId,
    Store_Id: profile?.code,
    Store_Name: profile?.displayName,
    ...more,
  };
  logEvent(event, { screen, ...context });
  weLogEvent({ BUTTON: event, Page: screen, ...context });
}
