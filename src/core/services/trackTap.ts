import { logButtonClick, logScreenLoad } from './engagementTracking';
import { weLogEvent, weScreenLoad } from './marketingTracking';
import type { TrackingRecord } from './outsideClient';

/** Reports a press to the services that want to know of every one, with whatever else belongs to it. */
export function trackTap({
  button,
  screen,
  ...context
}: TrackingRecord & { button: string; screen: string }) {
  logButtonClick({ button, screen, ...context });
  weLogEvent({ BUTTON: button, Page: screen, ...context });
}

/** Reports a screen that came into view to the same services. */
export function trackScreenLoad(screen: string, context: TrackingRecord = {}) {
  logScreenLoad({ screen, ...context });
  weScreenLoad({ SCREEN: screen, ...context });
}
