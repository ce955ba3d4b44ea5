import { outsideClient, type TrackingRecord } from './outsideClient';

const ads = outsideClient('adsEvents');

export function setUserID(id: string | number | undefined) {
  ads.setUser(id);
}

export function logEvent(name: string, parameters?: TrackingRecord) {
  ads.report('event', name, parameters);
}

/** Customers were imported or one was added. */
export const logAdsContactEvent = () => logEvent('Contact');

/** The onboarding and KYC form was submitted. */
export const logAdsSubmitApplication = () => logEvent('SubmitApplication');

/** The owner launched the shop. */
export const logAdsCompletedRegistration = () =>
  logEvent('CompletedRegistration', { registrationMethod: 'facebook' });

/** A phone number was submitted on the sign-in screen. */
export const logAdsAchieveLevel = () => logEvent('AchievedLevel');

/** An approved KYC was marked completed. */
export const logAdsAddPaymentInfo = () => logEvent('AddedPaymentInfo');
