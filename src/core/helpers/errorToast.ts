import { showToast } from '@/platform/toast';
import { currentText } from '../texts/currentText';

/** How the app tells a failure: "Error Occurred", with the message behind it, or the message alone. */
export function errorToast(message = '', withPrefix = true) {
  const prefix = withPrefix && currentText('ERROR_OCCURRED');
  showToast([prefix, message].filter(Boolean).join(': '));
}
