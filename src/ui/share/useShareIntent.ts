import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useIsOpen } from '@/core/hooks/useIsOpen';

/** Counts what the whole app begins to share: nearly every page and card has a share sheet of its own. */
let begun = 0;

/** Returns whether nothing else has been begun since. */
function beginShare() {
  begun += 1;
  const mine = begun;
  return () => mine === begun;
}

/**
 * For a share whose picture takes its time: `begin` returns whether it is still wanted. A retailer who has gone on
 * to another page, or shares something else by then, has another thing in mind, and two sheets never lie over
 * each other.
 */
export function useShareIntent() {
  const isOpen = useIsOpen();
  const screen = useContext(NavigationContext);

  return function begin() {
    const isLatest = beginShare();
    return () => isOpen.current && isLatest() && screen?.isFocused() !== false;
  };
}
