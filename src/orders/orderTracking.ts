import { logEvent } from '@/core/services/engagementTracking';
import { screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import type { Profile } from '@/core/state/types';
import type { Order } from './types';

const screen = screenNames.ORDER_DETAILS;

/** Reports a press on the order page, with the order as it was then. */
export function trackOrderTap(button: string, order: Order, more: Record<string, unknown> = {}) {
  const { orderId, status: deliveryStatus, customer: customerDetail, payment: paymentDetail } = order;
  trackTap({ button, screen, orderId, deliveryStatus, customerDetail, paymentDetail, ...more });
}

/** Reports an event of the order page that has a name of its own. */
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
