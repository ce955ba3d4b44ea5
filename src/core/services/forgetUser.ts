import { onUserLogout } from './engagementTracking';
import { weUserLogout } from './marketingClient';
import { stopPushMessaging } from './pushMessages';
import { resetUser } from './supportChat';

/** At the sign-out: whoever signs in next on this phone gets none of the last retailer's messages. */
export function forgetUser() {
  stopPushMessaging();
  weUserLogout();
  onUserLogout();
  resetUser();
}
