import type { Failure } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { useText } from '@/ui/useText';

/** Tells why an order request failed: in the server's words, or that something went wrong. */
export function useShowError() {
  const text = useText();
  return function showError(failure: Failure, withPrefix = false) {
    const body =
      failure.kind === 'refused' ? (failure.body as { errors?: { message?: string }[] } | null) : null;
    const messages = Array.isArray(body?.errors) ? body.errors.map((error) => error?.message) : [];
    errorToast(messages.filter(Boolean).join(', ') || text('OOPS_SOMETHING_WENT_WRONG'), withPrefix);
  };
}
