import type { TextKey } from '@/core/texts';

/** What stands between a new retailer and the shop. */
export const registrationSteps: TextKey[] = [
  'MOBILE_NUMBER_VALIDATION',
  'KYC_VERIFICATION',
  'DETAILS_UNDER_VERIFICATION',
];
