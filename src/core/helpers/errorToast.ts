import { showToast } from '@/platform/toast';
import { isLost, mayHaveBeenDone } from '../api/failures';
import type { Failure } from '../api/http';
import { currentText } from '../texts/currentText';

/** How the app tells a failure: "Error Occurred", with the message behind it, or the message alone. */
export function errorToast(message = '', withPrefix = true) {
  const prefix = withPrefix && currentText('ERROR_OCCURRED');
  showToast([prefix, message].filter(Boolean).join(': '));
}

/** For a write that can't be looked up: where it may have been done all the same, `unsure` says so. */
export function unsureToast(failure: Failure, unsure: string) {
  errorToast(mayHaveBeenDone(failure) ? unsure : '', !isLost(failure));
}
