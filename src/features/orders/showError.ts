import type { Failure } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { currentText } from '@/core/texts/currentText';

interface Refusal {
  errors?: { message?: string }[];
}

/** Tells why an order request failed: in the server's words, or that something went wrong. */
export function showError(failure: Failure, withPrefix = false) {
  const { errors } = (failure.kind === 'refused' && (failure.body as Refusal | null)) || {};
  const messages = Array.isArray(errors) ? errors.map((error) => error?.message).filter(Boolean) : [];
  errorToast(messages.join(', ') || currentText('OOPS_SOMETHING_WENT_WRONG'), withPrefix);
}
