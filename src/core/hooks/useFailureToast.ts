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
  /** A list tells of one of its rows: `about` names that one. */
  return (message = '', withPrefix = true, about = subject) => {
    if (!isSameShop()) return;
    const words = navigator.isFocused() ? [message] : [about, message];
    errorToast(words.filter(Boolean).join(': '), withPrefix);
  };
}
