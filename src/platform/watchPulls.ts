const NOTICED_AFTER = 10;

/** A press inside two frames belongs to the inner one, which hears of it first. */
const taken = new WeakSet<Event>();

const pointOf = (event: Event) => (event as TouchEvent).changedTouches?.[0] ?? (event as MouseEvent);

const isAtTop = (element: Element | null): boolean =>
  !element || (element.scrollTop <= 0 && isAtTop(element.parentElement));

/** The mouse is let go over whatever it has dragged, and the browser takes that for a click. */
function swallowClick() {
  const swallow = (click: Event) => click.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

/**
 * Follows downward drags in a browser that begin in `frame` while nothing there is scrolled. `onRelease` hears how
 * far a drag went: 0 for one that was given up. Answers how to stop watching.
 */
export function watchPulls(
  frame: HTMLElement,
  onMove: (distance: number) => void,
  onRelease: (distance: number) => void,
): () => void {
  let giveUp: (() => void) | undefined;

  function begin(press: MouseEvent | TouchEvent) {
    giveUp?.();
    const target = press.target as Element;
    const isTouch = 'touches' in press;
    const isPlain = isTouch ? press.touches.length === 1 : press.button === 0;
    if (!isPlain || taken.has(press) || target.closest('input, textarea') || !isAtTop(target)) return;
    taken.add(press);

    const start = pointOf(press);
    const drag = new AbortController();
    const { signal } = drag;
    let distance: number | null = null;

    function end(reached: number) {
      drag.abort();
      giveUp = undefined;
      if (distance !== null) onRelease(reached);
    }

    function move(event: Event) {
      const down = pointOf(event).clientY - start.clientY;
      const across = Math.abs(pointOf(event).clientX - start.clientX);
      if (distance === null && Math.max(across, Math.abs(down)) < NOTICED_AFTER) return;
      if ((distance === null && down <= across) || !isAtTop(target)) return end(0);
      if (!isTouch) getSelection()?.removeAllRanges();
      distance = Math.max(0, down);
      onMove(distance);
    }

    function release() {
      if (!isTouch && distance !== null) swallowClick();
      end(distance ?? 0);
    }

    giveUp = () => end(0);
    // A touch stays with its element even when that leaves the page; the mouse may be let go anywhere.
    const source = isTouch ? target : window;
    source.addEventListener(isTouch ? 'touchmove' : 'mousemove', move, { signal, passive: true });
    source.addEventListener(isTouch ? 'touchend' : 'mouseup', release, { signal });
    source.addEventListener('touchcancel', giveUp, { signal });
    // Or a drag that begins on a picture would carry the picture away.
    source.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  }

  const watch = new AbortController();
  frame.addEventListener('touchstart', begin, { signal: watch.signal, passive: true });
  frame.addEventListener('mousedown', begin, { signal: watch.signal });
  return () => {
    watch.abort();
    giveUp?.();
  };
}
