import { useState } from 'react';
import { kycVerification } from '@/core/api/accountApi';
import { isLost, isServerFailure } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import type { VerificationPage } from '@/core/api/types/account';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import type { OwnerProof } from './ownerCheck';

type AadhaarCheck =
  | { kind: 'none' }
  /** Asking for a page of the identity service. */
  | { kind: 'opening' }
  | { kind: 'open'; page: VerificationPage }
  /** Without a page there was nothing that the retailer could have done. */
  | { kind: 'no page'; page?: VerificationPage }
  /** The page is closed; asking how it went. */
  | { kind: 'verifying' }
  /** Nobody knows how it went. With its page the next press asks again, for what was done there still counts. */
  | { kind: 'unknown'; page?: VerificationPage }
  | { kind: 'failed' };

/** Proves who the owner is on a page of the identity service, which tells its result to the server alone. */
export function useAadhaarCheck(onPassed: (proof: OwnerProof) => void) {
  const [check, setCheck] = useState<AadhaarCheck>({ kind: 'none' });
  const latest = useLatestRequest();

  function showKYCVerificationModal() {
    if (check.kind === 'unknown' && check.page) return verify(check.page);
    setCheck({ kind: 'opening' });
    latest.ask(
      (signal) => kycVerification('GET', { action: 'FETCHURL' }, undefined, signal),
      (answer) => setCheck(answer.ok ? { kind: 'open', page: answer.data } : { kind: 'no page' }),
    );
  }

  /** The page was there, but broke off: what was done on it still counts. */
  function losePage() {
    setCheck((current) => (current.kind === 'open' ? { ...current, kind: 'no page' } : current));
  }

  function closeKYCVerificationModal() {
    const page = check.kind === 'open' || check.kind === 'no page' ? check.page : undefined;
    if (page) return verify(page);
    latest.cancel();
    setCheck({ kind: 'none' });
  }

  function verify(page: VerificationPage) {
    setCheck({ kind: 'verifying' });
    const query = { action: 'VERIFYAADHAAR', requestId: page.requestId };
    latest.ask(
      (signal) => kycVerification('GET', query, undefined, signal),
      (answer) => {
        if (answer.ok) onPassed({ method: 'AADHAR_CARD', photo: answer.data?.photo });
        else setCheck(outcomeOf(answer.failure, page));
      },
    );
  }

  return { check, showKYCVerificationModal, losePage, closeKYCVerificationModal };
}

/** A server in trouble may never find this page again, so the next press opens another. */
function outcomeOf(failure: Failure, page: VerificationPage): AadhaarCheck {
  if (isLost(failure)) return { kind: 'unknown', page };
  return { kind: isServerFailure(failure) ? 'unknown' : 'failed' };
}

export type AadhaarKyc = ReturnType<typeof useAadhaarCheck>;
