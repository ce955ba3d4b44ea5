import * as adsAppEvents from './adsAppEvents';
import * as appAnalytics from './appAnalytics';
import { endAttributionSession } from './attributionTracking';
import { onUserLogout } from './engagementTracking';
import { weUserLogout } from './marketingClient';
import { stopPushMessaging } from './pushMessages';
import { resetUser } from './supportChat';

/** At the sign-out: whoever signs in next gets none of the last retailer's messages, and isn't taken for them. */
export function forgetUser() {
  stopPushMessaging();
  weUserLogout();
  onUserLogout();
  resetUser();
  adsAppEvents.setUserID(undefined);
  appAnalytics.setUserID(undefined);
  endAttributionSession();
}
