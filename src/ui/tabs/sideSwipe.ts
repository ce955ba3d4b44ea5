import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

const NOTICED_AFTER = 24;
const COUNTS_FROM = 60;

/** Where the touch began. Null if it can't become a swipe. */
let start: { x: number; y: number } | null = null;

const moved = ({ nativeEvent }: GestureResponderEvent) =>
  start ? { across: nativeEvent.pageX - start.x, down: nativeEvent.pageY - start.y } : { across: 0, down: 0 };

/**
 * Handlers for a sheet or dialog. On a phone its touches also go through the page that opened it, and must not swipe
 * that page.
 */
export const swipesNoPage: GestureResponderHandlers = {
  onStartShouldSetResponderCapture: () => {
    start = null;
    return false;
  },
};

/** Handlers for a view with pages side by side. `onSwipe` gets 1 for the next page and -1 for the previous one. */
export function sideSwipe(onSwipe: (step: 1 | -1) => void): GestureResponderHandlers {
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      start = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    // Claims the touch, so that the swipe doesn't press the row under the finger.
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
