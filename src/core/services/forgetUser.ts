import * as adsAppEvents from './adsAppEvents';
import * as appAnalytics from './appAnalytics';
import { endAttributionSession } from './attributionTracking';
import { onUserLogout } from './engagementTracking';
import { weUserLogout } from './marketingClient';
import { stopPushMessaging } from './pushMessages';
import { resetUser } from './supportChat';

/**
 * Ends the user's session at the outside services, so that the next retailer on this phone gets none of the
 * last one's messages.
 */
export function forgetUser() {
  stopPushMessaging();
  weUserLogout();
  onUserLogout();
  resetUser();
  adsAppEvents.setUserID(undefined);
  appAnalytics.setUserID(undefined);
  endAttributionSession();
}
