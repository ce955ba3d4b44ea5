import type { TextKey } from '@/core/texts';

/** The steps of the registration, in order. */
export const registrationSteps: TextKey[] = [
  'MOBILE_NUMBER_VALIDATION',
  'KYC_VERIFICATION',
  'DETAILS_UNDER_VERIFICATION',
];
