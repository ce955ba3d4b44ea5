import { useState } from 'react';
import { clientMessage } from '@/core/api/failures';
import type { KycReason } from '@/core/api/types/account';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import * as engagementTracking from '@/core/services/engagementTracking';
import { funnelEvents } from '@/core/services/eventNames';
import { marketingLogEvent } from '@/core/services/marketingClient';
import { type BusinessCheck, businessQuery, needsState, standingOf } from './businessCheck';
import { kycOf } from './details';
import { kycCheck } from './kycCheck';
import { checkData } from './trackDetails';
import type { DetailsForm } from './useDetailsForm';

/** Verifies the business by the number of one of its documents. */
export function useBusinessCheck({ profile, details, sections, check: checkFields }: DetailsForm) {
  // A verified document can't be edited. One without a number must not count as verified, or the form could
  // never be completed.
  const [check, setCheck] = useState<BusinessCheck>(() =>
    kycOf(profile).isBusinessAutoKYCVerified && details.businessKycType && details.businessKycId
      ? { kind: 'answered', of: details, isCompletelyVerified: true }
      : { kind: 'none' },
  );
  const [reasons, setReasons] = useState<KycReason[] | null>(null);
  const latest = useLatestRequest();
  const standing = standingOf(check, details);

  function validateBusinessKYC() {
    const { shopName, ownerName, category, pinCode, whatsappNumber, businessKycType, businessKycId } =
      details;
    const isReady = checkFields({
      shopName,
      ownerName,
      category,
      pinCode,
      whatsappNumber,
      businessKycType,
      ...(needsState(details) && { state: details.state?.id }),
      businessKycId,
    });
    setReasons(null);
    if (!isReady) return setCheck({ kind: 'none' });

    setCheck({ kind: 'loading', of: details });
    latest.ask(
      (signal) => kycCheck(businessQuery(details), signal),
      (answer) => {
        if (!answer.ok) {
          sections.scrollTo('businessKycId');
          return setCheck({ kind: 'failed', of: details, message: clientMessage(answer.failure) });
        }
        const { isCompletelyVerified, errorMapping } = answer.data;
        setCheck({ kind: 'answered', of: details, isCompletelyVerified });
        if (!isCompletelyVerified) setReasons(errorMapping);
        const event = {
          ...checkData(profile, details),
          Business_Kyc_Type: businessKycType,
          ...(needsState(details) && { state: details.state?.displayName }),
          Business_Kyc_Fully_verified: isCompletelyVerified ? 'YES' : 'NO',
        };
        marketingLogEvent(funnelEvents.VALIDATE_BUSINESS_KYC, event);
        engagementTracking.logEvent(funnelEvents.VALIDATE_BUSINESS_KYC, event);
      },
    );
  }

  return {
    standing,
    problem: standing === 'failed' && check.kind === 'failed' ? check : null,
    reasons: standing === 'added' ? reasons : null,
    closeReasons: () => setReasons(null),
    validateBusinessKYC,
  };
}

export type BusinessKyc = ReturnType<typeof useBusinessCheck>;
