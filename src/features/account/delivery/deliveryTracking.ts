import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { trackTap } from '@/core/services/trackTap';

type ButtonName = keyof typeof buttonNames;

export const trackDeliveryTap = (button: ButtonName) =>
  trackTap({ button: buttonNames[button], screen: screenNames.DELIVERY_SETTINGS });

/** Reports the chosen settings, to the marketing service only. */
export const trackDeliverySetting = (button: ButtonName, values: TrackingRecord) =>
  weLogEvent({ BUTTON: buttonNames[button], Page: screenNames.DELIVERY_SETTINGS, ...values });
