import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useIsOpen } from '@/core/hooks/useIsOpen';

/** After that time the phone has been in a pocket, where the app's timers stand still. */
const WANTED_FOR_MS = 120_000;

/** Counts the shares started anywhere in the app, since many pages and cards have a share sheet of their own. */
let begun = 0;

/** Returns a function that tells whether this is still the latest share, and not an old one. */
function beginShare() {
  begun += 1;
  const mine = begun;
  const since = Date.now();
  return () => mine === begun && Date.now() - since < WANTED_FOR_MS;
}

/**
 * For shares that take time to prepare. `begin` returns a function that tells whether the retailer still wants the
 * share: they haven't left the page, put the phone away or started another share. So two sheets never open on top of
 * each other.
 */
export function useShareIntent() {
  const isOpen = useIsOpen();
  const screen = useContext(NavigationContext);

  return function begin() {
    const isAwaited = beginShare();
    return () => isOpen.current && isAwaited() && screen?.isFocused() !== false;
  };
}
