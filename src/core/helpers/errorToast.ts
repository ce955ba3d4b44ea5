import { stateStore } from '@/core/state/store';
import { showToast } from '@/platform/toast';

/** How the app tells a failure: "Error Occurred", with the message behind it, or the message alone. */
export function errorToast(message = '', withPrefix = true) {
  const { language, Strings } = stateStore.getState().main;
  const prefix = withPrefix && Strings?.ERROR_OCCURRED?.[language];
  showToast([prefix, message].filter(Boolean).join(': '));
}
