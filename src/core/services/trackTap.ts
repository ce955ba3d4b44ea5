import { logButtonClick, logScreenLoad } from './engagementTracking';
import { weLogEvent, weScreenLoad } from './marketingTracking';
import type { TrackingRecord } from './outsideClient';

/** Reports a press to the engagement service and the marketing service. */
export function trackTap({
  button,
  screen,
  ...context
}: TrackingRecord & { button: string; screen: string }) {
  logButtonClick({ button, screen, ...context });
  weLogEvent({ BUTTON: button, Page: screen, ...context });
}

/** Reports a view of a screen to the same two services. */
export function trackScreenLoad(screen: string, context: TrackingRecord = {}) {
  logScreenLoad({ screen, ...context });
  weScreenLoad({ SCREEN: screen, ...context });
}
