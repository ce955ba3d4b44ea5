import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';

/** Runs the action each time the screen comes into view, the first time included. */
export function useOnFocus(action: () => void) {
  const run = useEffectEvent(action);
  // One function for the life of the screen: a new one would run at every drawing.
  useFocusEffect(useCallback(() => run(), []));
}

/** Runs the action when the retailer comes back to the screen, not when it opens: `useOnReturn(list.reload)`. */
export function useOnReturn(action: () => void) {
  const [visits] = useState({ count: 0 });
  useOnFocus(() => {
    visits.count += 1;
    if (visits.count > 1) action();
  });
}
