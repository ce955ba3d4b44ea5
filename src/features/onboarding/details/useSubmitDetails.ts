import { useState } from 'react';
import { clientMessage } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import type { KycReason, Profile } from '@/core/api/types/account';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useNavigator } from '@/core/navigation/routes';
import * as adsAppEvents from '@/core/services/adsAppEvents';
import * as appAnalytics from '@/core/services/appAnalytics';
import * as attributionTracking from '@/core/services/attributionTracking';
import * as engagementTracking from '@/core/services/engagementTracking';
import { attributionEvents, funnelEvents } from '@/core/services/eventNames';
import { marketingLogEvent } from '@/core/services/marketingClient';
import { updateUser } from '@/core/services/supportChat';
import { currentShop } from '@/core/session/shop';
import { routeOf } from '@/core/session/shopSession';
import { profileLoadRequest } from '@/core/state/actions';
import { useAsk } from '@/core/state/ask';
import { useText } from '@/ui/useText';
import { useMoveOn } from '../useMoveOn';
import { isHandedIn, profileOf } from './details';
import { kycCheck } from './kycCheck';
import { type OwnerProof, ownerMethods, ownerQuery } from './ownerCheck';
import { checkData } from './trackDetails';
import type { BusinessKyc } from './useBusinessCheck';
import type { DetailsForm } from './useDetailsForm';

type Submission =
  | { kind: 'none' }
  /** The server compares the owner's name with the document. */
  | { kind: 'checking' }
  /** The document doesn't match the owner. The retailer can fix the form, or send it for a manual review. */
  | { kind: 'doubtful'; reasons: KycReason[]; send: () => void }
  | { kind: 'sending' }
  /** The server's message, or an empty text. */
  | { kind: 'failed'; message: string };

/**
 * Checks and sends the whole form. It sends the values that were checked, even if the retailer types
 * meanwhile.
 */
export function useSubmitDetails(
  form: DetailsForm,
  business: BusinessKyc,
  proof: OwnerProof | null,
  isLicenceNeeded: boolean,
) {
  const { profile, details } = form;
  const navigator = useNavigator();
  const tellFailure = useFailureToast(useText()('BUSINESS_DETAILS'));
  const latest = useLatestRequest();
  const ask = useAsk();
  const [submission, setSubmission] = useState<Submission>({ kind: 'none' });
  // Opens the page again, which then shows the KYC status of the new profile.
  const moveOn = useMoveOn((name: 'UserDetails') => navigator.reset({ routes: [{ name }] }));

  function validateKYCAndSubmitDetails() {
    setSubmission({ kind: 'none' });
    const { drugLicenseNumber, drugLicenseImage } = details;
    // In the order of the page, which scrolls to the first error.
    const isReady = form.check({
      shopName: details.shopName,
      ownerName: details.ownerName,
      category: details.category,
      pinCode: details.pinCode,
      whatsappNumber: details.whatsappNumber,
      businessKycType: details.businessKycType,
      businessKycId: details.businessKycId,
      isBusinessAutoKYCVerified: business.standing === 'added' || business.standing === 'verified',
      alternatePhoneNumber: details.alternatePhoneNumber,
      ...(isLicenceNeeded && { drugLicenseNumber, drugLicenseImage }),
      deliveryRadius: details.deliveryRadius,
      ownerImage: details.ownerImage,
      insideShopImage: details.insideShopImage,
      outsideShopImage: details.outsideShopImage,
      isKYCVerifiedSuccessfully: proof !== null,
    });
    if (!isReady || !proof) return;

    const query = ownerQuery(proof, details);
    if (!query) {
      trackOwnerCheck('Upload_Personal_KYC_Image', proof, false);
      return onSubmit(false);
    }
    setSubmission({ kind: 'checking' });
    latest.ask(
      (signal) => kycCheck(query, signal),
      (answer) => {
        if (!answer.ok) return setSubmission({ kind: 'failed', message: clientMessage(answer.failure) });
        const { isCompletelyVerified, errorMapping } = answer.data;
        trackOwnerCheck('Validate_Personal_KYC', proof, isCompletelyVerified);
        if (isCompletelyVerified) void onSubmit(true);
        else setSubmission({ kind: 'doubtful', reasons: errorMapping ?? [], send: () => onSubmit(false) });
      },
    );
  }

  function trackOwnerCheck(event: string, { method }: OwnerProof, isVerified: boolean) {
    marketingLogEvent(event, {
      ...checkData(profile, details),
      Personal_Kyc_Type: ownerMethods[method].trackedAs,
      Personal_Kyc_Fully_verified: isVerified ? 'YES' : 'NO',
    });
  }

  async function onSubmit(isOwnerVerified: boolean) {
    setSubmission({ kind: 'sending' });
    // If another phone has opened the shop meanwhile, the page leaves the form as soon as it knows.
    const shop = await ask<Profile, Failure>(profileLoadRequest);
    if (shop.ok && routeOf(shop.data) === 'Store') return;
    const status = isOwnerVerified && business.standing === 'verified' ? 'APPROVED' : 'PENDING';
    const saved = await form.saveLast(profileOf(details, status), (found) =>
      isHandedIn(found, details, status, profile),
    );
    if (saved) {
      trackSubmission(saved);
      moveOn('UserDetails');
    } else {
      setSubmission({ kind: 'failed', message: '' });
      tellFailure();
    }
  }

  return {
    submission,
    validateKYCAndSubmitDetails,
    closeReasons: () => setSubmission({ kind: 'none' }),
  };
}

function trackSubmission(saved: Profile) {
  const event = {
    Shop_Name: saved.displayName,
    Store_id: saved.code,
    WhatsApp_Number: saved.whatsappNumber,
    submitted_timestamp: new Date().toISOString(),
    Kyc_Status: saved.kyc?.status,
  };
  // The support chat is about the shop that is open now.
  if (currentShop() === String(saved.code)) updateUser(saved);
  adsAppEvents.logAdsSubmitApplication();
  adsAppEvents.logEvent(funnelEvents.BASIC_DETAILS_SUBMITTED, event);
  appAnalytics.logEvent(funnelEvents.BASIC_DETAILS_SUBMITTED, event);
  attributionTracking.logEvent(attributionEvents.BASIC_DETAILS_SUBMITTED, event);
  adsAppEvents.logEvent(funnelEvents.KYC_SUBMITTED, event);
  appAnalytics.logEvent(funnelEvents.KYC_SUBMITTED, event);
  attributionTracking.logEvent(attributionEvents.KYC_SUBMITTED, event);
  marketingLogEvent(funnelEvents.KYC_SUBMITTED, event);
  engagementTracking.logEvent(funnelEvents.KYC_SUBMITTED, event);
}
