import { errorToast } from '../helpers/errorToast';
import { useNavigator } from '../navigation/routes';

/** Tells that something went wrong with `subject`. Over another page the toast names it. */
export function useFailureToast(subject?: string | null) {
  const navigator = useNavigator();
  return (message = '', withPrefix = true) => {
    const words = navigator.isFocused() ? [message] : [subject, message];
    errorToast(words.filter(Boolean).join(': '), withPrefix);
  };
}
