import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

const NOTICED_AFTER = 24;
const COUNTS_FROM = 60;

/** Handlers for a view that pages sideways: `onSwipe` hears 1 for the next page and -1 for the one before. */
export function useSideSwipe(onSwipe: (step: 1 | -1) => void): GestureResponderHandlers {
  const start = useRef({ x: 0, y: 0 });

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    across: nativeEvent.pageX - start.current.x,
    down: nativeEvent.pageY - start.current.y,
  });

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    // Taking the touch over keeps it from pressing the row that it began on.
    onMoveShouldSetResponder: (event) => {
      const { across, down } = moved(event);
      return Math.abs(across) > NOTICED_AFTER && Math.abs(across) > 2 * Math.abs(down);
    },
    onResponderRelease: (event) => {
      const { across } = moved(event);
      if (Math.abs(across) >= COUNTS_FROM) onSwipe(across < 0 ? 1 : -1);
    },
  };
}
