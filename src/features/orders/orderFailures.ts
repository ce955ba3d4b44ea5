import { getSOAErrorTexts } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { currentText } from '@/core/texts/currentText';
import { useText } from '@/ui/useText';

/** Why an order request failed: in the server's words, or that something went wrong. */
export const errorMessage = (failure: Failure) =>
  getSOAErrorTexts(failure).join(', ') || currentText('OOPS_SOMETHING_WENT_WRONG');

/** Tells that something went wrong with an order. Over another page the toast names the order. */
export function useOrderFailureToast(orderId: number) {
  const text = useText();
  return useFailureToast(`${text('ORDER')} #${orderId}`);
}
