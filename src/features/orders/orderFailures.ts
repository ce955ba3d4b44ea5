import { getSOAErrorTexts } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { currentText } from '@/core/texts/currentText';
import { useText } from '@/ui/useText';

/** The server's messages about a failed order request, or a general one. Changes of an outdated order aren't sent. */
export const errorMessage = (failure: Failure) =>
  failure.kind === 'cancelled'
    ? currentText('ORDER_HAS_CHANGED')
    : getSOAErrorTexts(failure).join(', ') || currentText('OOPS_SOMETHING_WENT_WRONG');

/** Shows a toast about a failed order request. If another page is open by then, the toast names the order. */
export function useOrderFailureToast(orderId: number) {
  const text = useText();
  return useFailureToast(`${text('ORDER')} #${orderId}`);
}
