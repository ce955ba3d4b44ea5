import type { GestureResponderEvent } from 'react-native';

/** The second tap of a double tap comes within this time, and lies this close to the first. */
const DOUBLE_TAP_MS = 600;
const SAME_PLACE = 24;

/** A phone's touch, or a browser's click, which tells its time in another field. */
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
  /** Of a mouse, whose double clicks the browser recognises by itself. */
  clicks?: number;
}

let last: Tap | null = null;

/** Null for screen readers and keyboards, which press without a point. */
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
 * Tells whether a tap is the second half of a double tap whose first half has put another control under the finger:
 * a dialog's button, the next page, the next row. The retailer hasn't seen that control yet, so the tap must do nothing.
 * Repeated taps on one control are meant, as on a quantity's "+".
 * `control` is an id that the control keeps while it is mounted.
 */
export function isStrayTap(event: PressEvent | undefined, control: string): boolean {
  const tap = tapOf(event, control);
  if (!tap) return false;
  const isStray = last !== null && last.control !== control && isSecondHalf(tap, last);
  // An impatient finger taps on and on: each stray tap begins the time anew, and the first control stays the one meant.
  last = isStray && last ? { ...tap, control: last.control } : tap;
  return isStray;
}
