import { useFailureToast } from '@/core/hooks/useFailureToast';

/** Tells that something went wrong with an offer. Over another page the toast says with which one. */
export function useOfferFailure() {
  const tellFailure = useFailureToast();
  return (name?: string | null) => tellFailure('', true, name);
}
