import { useState } from 'react';
import { errorToast } from '../helpers/errorToast';
import { useNavigator } from '../navigation/routes';
import { watchSession } from '../session/watchSession';

/**
 * Returns a function that shows a toast about a failure. If another page is in front, the toast names
 * `subject`. After a sign-out there is no toast, and after a switch of shop only with `inEachShop`.
 */
export function useFailureToast(subject?: string | null, { inEachShop = false } = {}) {
  const navigator = useNavigator();
  const [{ isSameRetailer, isSameShop }] = useState(watchSession);
  /** `about` replaces `subject`, for example with the row of a list. */
  return (message = '', withPrefix = true, about = subject) => {
    if (!(inEachShop ? isSameRetailer() : isSameShop())) return;
    const words = navigator.isFocused() ? [message] : [about, message];
    errorToast(words.filter(Boolean).join(': '), withPrefix);
  };
}
