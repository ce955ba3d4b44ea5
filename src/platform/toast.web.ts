import type { ShowToast } from './toast';

const SHOWN_MS = 3000;
const FADE_MS = 150;
const LOOKS = `position:fixed;left:50%;bottom:72px;transform:translateX(-50%);z-index:2147483647;
  width:max-content;max-width:calc(100% - 48px);box-sizing:border-box;padding:12px 20px;border-radius:24px;
  background:#323232;color:#fff;font:14px/20px Lato-Regular,sans-serif;text-align:center;overflow-wrap:anywhere;
  pointer-events:none;transition:opacity ${FADE_MS}ms;opacity:0`;

let toast: HTMLElement | undefined;
let timers: ReturnType<typeof setTimeout>[] = [];

/** Screen readers announce only changes of a status element, so it has to exist before the first text. */
function createToast(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = LOOKS;
  return document.body.appendChild(element);
}

export const showToast: ShowToast = (text) => {
  toast ??= createToast();
  const shown = toast;
  for (const timer of timers) clearTimeout(timer);
  shown.textContent = text;
  shown.style.opacity = '1';
  timers = [
    setTimeout(() => {
      shown.style.opacity = '0';
    }, SHOWN_MS),
    // Clear the text only after the toast has faded out.
    setTimeout(() => {
      shown.textContent = '';
    }, SHOWN_MS + FADE_MS),
  ];
};
