import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useIsOpen } from '@/core/hooks/useIsOpen';

/** Counts the shares started anywhere in the app, since many pages and cards have a share sheet of their own. */
let begun = 0;

/** Returns a function that tells whether this is still the latest share. */
function beginShare() {
  begun += 1;
  const mine = begun;
  return () => mine === begun;
}

/**
 * For shares that take time to prepare. `begin` returns a function that tells whether the retailer still wants the
 * share: they haven't left the page, and haven't started another share. So two sheets never open on top of each
 * other.
 */
export function useShareIntent() {
  const isOpen = useIsOpen();
  const screen = useContext(NavigationContext);

  return function begin() {
    const isLatest = beginShare();
    return () => isOpen.current && isLatest() && screen?.isFocused() !== false;
  };
}
