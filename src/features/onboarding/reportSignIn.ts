import * as appApi from '@/core/api/appApi';
import { CLIENT_CODE } from '@/core/api/requestHeaders';
import type { Shop } from '@/core/api/types/signIn';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';
import { getUTMLeadId } from '@/core/storage/appStorage';
import { androidId } from '@/platform/device';

/** Reports a sign-in to the tracking services. It runs in the background, and a failure changes nothing. */
export function reportSignIn(phoneNumber: string, shops: Shop[]) {
  const code = String(shops[0]?.code ?? '');
  void appApi.deviceLog('POST', { deviceId: androidId(), consumerId: code, platform: CLIENT_CODE });
  void updateReferralUTMLead(code);

  const signUp = { retailer_signed_number: phoneNumber, submitted_timestamp: new Date().toISOString() };
  adsAppEvents.logEvent(funnelEvents.SIGNED_UP, signUp);
  appAnalytics.logEvent(funnelEvents.SIGNED_UP, signUp);
  attributionTracking.logEvent(attributionEvents.SIGNED_UP, signUp);
}

/** Marks the referral that brought this retailer as signed up. */
async function updateReferralUTMLead(code: string) {
  const leadId = await getUTMLeadId();
  if (leadId) await appApi.utmLeads('PATCH', {}, { event: 'SIGN_UP', meta: { id: code } }, leadId);
}
