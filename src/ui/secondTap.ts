import type { GestureResponderEvent } from 'react-native';

/** The longest time in ms, and the largest distance, between the two taps of a double tap. */
const DOUBLE_TAP_MS = 600;
const SAME_PLACE = 24;

/** The event of a touch on a phone or of a click in a browser. They name the time differently. */
interface PressEvent {
  nativeEvent: Partial<
    Pick<GestureResponderEvent['nativeEvent'], 'pageX' | 'pageY' | 'timestamp'> &
      Pick<PointerEvent, 'timeStamp' | 'pointerType' | 'detail'>
  >;
}

interface Tap {
  control: string;
  x: number;
  y: number;
  at: number;
  /** The click count of a mouse, for which the browser detects double clicks itself. */
  clicks?: number;
}

let last: Tap | null = null;
let isRepeated = false;

/** Null for presses by screen readers and keyboards, which have no position. */
function tapOf(event: PressEvent | undefined, control: string): Tap | null {
  const { pageX: x, pageY: y, timestamp, timeStamp, pointerType, detail } = event?.nativeEvent ?? {};
  const at = timestamp ?? timeStamp;
  if (pointerType === '' || at === undefined || !x || !y) return null;
  return { control, x, y, at, clicks: pointerType === 'mouse' ? detail : undefined };
}

function isSecondHalf({ x, y, at, clicks }: Tap, first: Tap): boolean {
  if (clicks !== undefined) return clicks > 1;
  return at - first.at < DOUBLE_TAP_MS && Math.hypot(x - first.x, y - first.y) < SAME_PLACE;
}

/**
 * Whether a tap is the second half of a double tap whose first half has brought another control under the finger,
 * such as a dialog's button or the next page. The retailer hasn't seen that control yet, so the tap must do nothing.
 * Repeated taps on the same control are intended, as on the "+" of a quantity. `control` is an id that the control
 * keeps while it is mounted.
 */
export function isStrayTap(event: PressEvent | undefined, control: string): boolean {
  const tap = tapOf(event, control);
  const isSecond = tap !== null && last !== null && isSecondHalf(tap, last);
  isRepeated = isSecond && last?.control === control;
  if (!tap) return false;
  const isStray = isSecond && !isRepeated;
  // After a stray tap, keep the first control and restart the time, so that further quick taps are ignored too.
  last = isStray && last ? { ...tap, control: last.control } : tap;
  return isStray;
}

/**
 * For the handler of a press that must not run twice, such as that of a switch, which would go on and off again:
 * whether this press is the second half of a double tap on the same control.
 */
export const isDoubleTap = () => isRepeated;
