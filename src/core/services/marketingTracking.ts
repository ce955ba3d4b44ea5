import { marketingLogEvent, weLogScreenLoad } from './marketingClient';
import type { TrackingRecord } from './outsideClient';

/** A press, under the name of its button. */
export function weLogEvent(event: TrackingRecord & { BUTTON: string }) {
  marketingLogEvent(event.BUTTON, { ...event });
}

/** A screen that came into view, under its own name. */
export function weScreenLoad(event: TrackingRecord & { SCREEN: string }) {
  weLogScreenLoad(event.SCREEN, { ...event });
}
