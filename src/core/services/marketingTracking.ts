import { marketingLogEvent, weLogScreenLoad } from './marketingClient';
import type { TrackingRecord } from './outsideClient';

export type MarketingButtonEvent = TrackingRecord & { BUTTON: string; Page?: string };
export type MarketingScreenEvent = TrackingRecord & { SCREEN: string };

/** Reports a press under the name of its button. */
export function weLogEvent(event: MarketingButtonEvent) {
  marketingLogEvent(event.BUTTON, { ...event });
}

/** Reports a view of a screen under its name. */
export function weScreenLoad(event: MarketingScreenEvent) {
  weLogScreenLoad(event.SCREEN, { ...event });
}
