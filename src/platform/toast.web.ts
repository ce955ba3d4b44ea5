import type { ShowToast } from './toast';

const SHOWN_MS = 3000;
const LOOKS = `position:fixed;left:50%;bottom:72px;transform:translateX(-50%);z-index:2147483647;
  width:max-content;max-width:calc(100% - 48px);box-sizing:border-box;padding:12px 20px;border-radius:24px;
  background:#323232;color:#fff;font:14px/20px Lato-Regular,sans-serif;text-align:center;overflow-wrap:anywhere;
  pointer-events:none;transition:opacity 150ms;opacity:0`;

let toast: HTMLElement | undefined;
let hiding: ReturnType<typeof setTimeout>;

/** Screen readers speak what changes in a status, so the empty one is there before the first text. */
function createToast(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = LOOKS;
  return document.body.appendChild(element);
}

export const showToast: ShowToast = (text) => {
  toast ??= createToast();
  clearTimeout(hiding);
  toast.textContent = text;
  toast.style.opacity = '1';
  hiding = setTimeout(() => {
    if (!toast) return;
    toast.style.opacity = '0';
    toast.textContent = '';
  }, SHOWN_MS);
};
