import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around the component is the one the retailer sees. True outside of screens. */
export function useIsInFront(): boolean {
  const screen = useContext(NavigationContext);

  function subscribe(onChange: () => void) {
    const stopFocus = screen?.addListener('focus', onChange);
    const stopBlur = screen?.addListener('blur', onChange);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}
