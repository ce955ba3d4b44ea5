import { getSOAErrorTexts } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { currentText } from '@/core/texts/currentText';

/** Tells why an order request failed: in the server's words, or that something went wrong. */
export function showError(failure: Failure, withPrefix = false) {
  const message = getSOAErrorTexts(failure).join(', ');
  errorToast(message || currentText('OOPS_SOMETHING_WENT_WRONG'), withPrefix);
}
