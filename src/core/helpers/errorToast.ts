import { currentText } from '@/core/texts/currentText';
import { showToast } from '@/platform/toast';

/** The toast for a failure: "Error Occurred" with an optional message, or the message alone. */
export function errorToast(message = '', withPrefix = true) {
  const prefix = withPrefix && currentText('ERROR_OCCURRED');
  showToast([prefix, message].filter(Boolean).join(': '));
}
