import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Runs the action each time the screen comes into view, the first time included. */
export function useOnFocus(action: () => void) {
  'use no memo';
  const run = useEffectEvent(action);
  // One function for the life of the screen: a new one would run at every drawing.
  useFocusEffect(useCallback(() => run(), []));
}

/** Runs the action when the retailer comes back to the screen, not when it opens: `useOnReturn(list.reload)`. */
export function useOnReturn(action: () => void) {
  const visits = useRef(0);
  useOnFocus(() => {
    visits.current += 1;
    if (visits.current > 1) action();
  });
}
