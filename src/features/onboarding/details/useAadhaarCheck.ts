import { useState } from 'react';
import { kycVerification } from '@/core/api/accountApi';
import { isLost, isServerFailure } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import type { VerificationPage } from '@/core/api/types/account';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import type { OwnerProof } from './ownerCheck';

type AadhaarCheck =
  | { kind: 'none' }
  /** Requesting the address of the identity service's page. */
  | { kind: 'opening' }
  | { kind: 'open'; page: VerificationPage }
  /**
   * The page could not be opened or broke off. If `page` is set, the retailer may have finished the check on
   * it.
   */
  | { kind: 'no page'; page?: VerificationPage }
  /** The retailer has closed the page, and the app asks the server for the result. */
  | { kind: 'verifying' }
  /** The request for the result failed. If `page` is set, the next press asks for the result again. */
  | { kind: 'unknown'; page?: VerificationPage }
  | { kind: 'failed' };

/**
 * Verifies the owner's Aadhaar number on a page of the identity service. Only the server learns the result
 * from it.
 */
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

  /** The page failed to load. Its address is kept, since the retailer may have finished the check on it. */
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

/**
 * After a lost answer the same page can be asked about again. After a server error the next press opens a new
 * page.
 */
function outcomeOf(failure: Failure, page: VerificationPage): AadhaarCheck {
  if (isLost(failure)) return { kind: 'unknown', page };
  return { kind: isServerFailure(failure) ? 'unknown' : 'failed' };
}

export type AadhaarKyc = ReturnType<typeof useAadhaarCheck>;
