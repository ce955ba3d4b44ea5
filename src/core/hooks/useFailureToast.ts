import { useState } from 'react';
import { errorToast } from '../helpers/errorToast';
import { useNavigator } from '../navigation/routes';
import { watchSession } from '../session/watchSession';

/**
 * Tells that something went wrong with `subject`. Over another page the toast names it, and in another shop, or once
 * the retailer has signed out, it concerns nobody.
 */
export function useFailureToast(subject?: string | null) {
  const navigator = useNavigator();
  const [{ isSameShop }] = useState(watchSession);
  return (message = '', withPrefix = true) => {
    if (!isSameShop()) return;
    const words = navigator.isFocused() ? [message] : [subject, message];
    errorToast(words.filter(Boolean).join(': '), withPrefix);
  };
}
