import type { Profile } from '@/core/api/types/account';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import { startAttributionSession } from '@/core/services/attributionTracking';
import { onUserLogin } from '@/core/services/engagementTracking';
import { funnelEvents } from '@/core/services/eventNames';
import { weSetProfile, weUserLogin } from '@/core/services/marketingClient';
import { initiatePushMessaging } from '@/core/services/pushMessages';
import { initiateRemoteConfig } from '@/core/services/remoteConfig';
import { updateUser } from '@/core/services/supportChat';

/** Reports the current shop to the outside services, in the background. */
export function introduceShop(profile: Profile) {
  const { code } = profile;
  startAttributionSession(profile);
  weUserLogin(code);
  weSetProfile(profile);
  for (const service of [adsAppEvents, appAnalytics]) {
    service.setUserID(code);
    service.logEvent(funnelEvents.SET_USER_ID, { id: String(code) });
  }
  updateUser(profile);
  void initiateRemoteConfig();
  onUserLogin({ identity: code });
  void initiatePushMessaging(code);
}
