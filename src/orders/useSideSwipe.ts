import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

const NOTICED_AFTER = 24;
const COUNTS_FROM = 60;

/** Handlers for a view that pages sideways: `onSwipe` hears 1 for the next page and -1 for the one before. */
export function useSideSwipe(onSwipe: (step: 1 | -1) => void) {
  const hear = useRef(onSwipe);
  useEffect(() => {
    hear.current = onSwipe;
  });
  const [responder] = useState(() =>
    PanResponder.create({
      // Taking the touch over keeps it from pressing the row that it began on.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.abs(dx) > NOTICED_AFTER && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        if (Math.abs(dx) >= COUNTS_FROM) hear.current(dx < 0 ? 1 : -1);
      },
    }),
  );
  return responder.panHandlers;
}
