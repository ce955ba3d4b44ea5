import type { Profile } from '@/core/api/types/account';
import * as attributionTracking from '@/core/services/attributionTracking';
import * as engagementTracking from '@/core/services/engagementTracking';
import { attributionEvents, engagementEvents, screenNames } from '@/core/services/eventNames';
import { marketingLogEvent } from '@/core/services/marketingClient';
import type { TrackingRecord } from '@/core/services/outsideClient';
import type { Details, PictureField } from './details';

/**
 * Events of the form for the tracking services. They never carry document numbers, or the addresses of
 * pictures that show people or documents.
 */

export function trackField(profile: Profile, event: string, answer: TrackingRecord = {}) {
  const data = {
    Store_id: profile.code,
    Mobile_Number: profile.phoneNumber,
    Screen_Name: screenNames.KYC,
    ...answer,
  };
  engagementTracking.logEvent(event, data);
  marketingLogEvent(event, data);
}

/** Reports an uploaded picture. Pass its address as `uploadText` only if the picture is public. */
export function trackPicture(profile: Profile, field: PictureField, uploadText?: string) {
  const upload = { Upload_Type: field, ...(uploadText && { uploadText }) };
  const picture = { Store_id: profile.code, Phone_Number: profile.phoneNumber, ...upload };
  engagementTracking.logEvent(engagementEvents.UPLOAD_IMAGE_PROOF, {
    Screen_Name: screenNames.KYC,
    ...picture,
  });
  marketingLogEvent(engagementEvents.UPLOAD_IMAGE_PROOF, { Page: screenNames.KYC, ...picture });
  attributionTracking.logEvent(attributionEvents.UPLOAD_IMAGE_PROOF, upload);
}

/** The fields that the events of all document checks share. */
export const checkData = (profile: Profile, details: Details) => ({
  Page: screenNames.KYC,
  Store_id: profile.code,
  Mobile_Number: profile.phoneNumber,
  WhatsApp_Number: details.whatsappNumber,
  Shop_Name: details.shopName,
});
