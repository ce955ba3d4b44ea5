const NOTICED_AFTER = 10;

/** Events that an inner frame handles. The frames around it ignore them. */
const taken = new WeakSet<Event>();

const pointOf = (event: Event) => (event as TouchEvent).changedTouches?.[0] ?? (event as MouseEvent);

const isAtTop = (element: Element | null): boolean =>
  !element || (element.scrollTop <= 0 && isAtTop(element.parentElement));

/** Releasing the mouse after a drag triggers a click on the element below, which has to be suppressed. */
function swallowClick() {
  const swallow = (click: Event) => click.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

/**
 * Watches downward drags with a finger or the mouse that begin in `frame` while it is scrolled to the top.
 * `onRelease` gets the distance, or 0 for a cancelled drag. Returns a function that stops watching.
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
    // Touch events always go to the element where the touch began, but the mouse can be released anywhere.
    const source = isTouch ? target : window;
    source.addEventListener(isTouch ? 'touchmove' : 'mousemove', move, { signal, passive: true });
    source.addEventListener(isTouch ? 'touchend' : 'mouseup', release, { signal });
    source.addEventListener('touchcancel', giveUp, { signal });
    // Otherwise dragging from a picture would start the browser's drag and drop.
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
