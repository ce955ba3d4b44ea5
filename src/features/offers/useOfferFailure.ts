import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useNavigator } from '@/core/navigation/routes';

/** Tells that something went wrong with an offer. Over another page, where it may come late, it says with which one. */
export function useOfferFailure() {
  const navigator = useNavigator();
  const isOpen = useIsOpen();
  return (name?: string | null) =>
    errorToast(isOpen.current && navigator.isFocused() ? undefined : (name ?? undefined));
}
