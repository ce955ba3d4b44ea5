import { showToast } from '@/platform/toast';
import { isLost, mayHaveBeenDone } from '../api/failures';
import type { Failure } from '../api/http';
import { currentText } from '../texts/currentText';

/** The toast for a failure: "Error Occurred" with an optional message, or the message alone. */
export function errorToast(message = '', withPrefix = true) {
  const prefix = withPrefix && currentText('ERROR_OCCURRED');
  showToast([prefix, message].filter(Boolean).join(': '));
}

/**
 * The toast for a failed write whose result can't be looked up. If the write may have succeeded, the toast
 * says `unsure`.
 */
export function unsureToast(failure: Failure, unsure: string) {
  errorToast(mayHaveBeenDone(failure) ? unsure : '', !isLost(failure));
}
