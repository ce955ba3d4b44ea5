import type { CaptureView } from './capture';
import { markAsOwn } from './pictureSources';

const LEFT_OUT = 'data-html2canvas-ignore';

/** Browsers have no temporary files: the address is the picture itself. */
export const captureView: CaptureView = async (view) => {
  try {
    const { captureRef } = await import('react-native-view-shot');
    const card = view.current as unknown as HTMLElement;
    // The picture is taken of a copy of the page. All of a long one would hold up the browser for seconds.
    const undo = [
      uncover(card),
      ...elementsAround(card).map(leaveOut),
      ...[...card.querySelectorAll('img')].map(keepShape),
      ...[...card.querySelectorAll('[dir]')].map(writeDots),
    ];
    const picture = captureRef(view, { format: 'png', result: 'data-uri' });
    // It has been copied by now, and other pictures may be wanted.
    for (const restore of undo) restore();
    return markAsOwn(await picture);
  } catch {
    return null;
  }
};

/** On a page that another has covered meanwhile, the card would be invisible, and its picture blank. */
function uncover({ style }: HTMLElement) {
  const { visibility } = style;
  style.visibility = 'visible';
  return () => {
    style.visibility = visibility;
  };
}

function leaveOut(element: Element) {
  element.setAttribute(LEFT_OUT, '');
  return () => element.removeAttribute(LEFT_OUT);
}

/** The copy stretches an image over its box whatever its `object-fit`, so the box gets the image's shape. */
function keepShape(image: HTMLImageElement) {
  const { naturalWidth, naturalHeight, clientWidth, clientHeight, style } = image;
  const { cssText, objectFit } = style;
  const scales = [clientWidth / naturalWidth, clientHeight / naturalHeight];
  const scale = objectFit === 'cover' ? Math.max(...scales) : Math.min(...scales);
  const [width, height] = [scale * naturalWidth, scale * naturalHeight];
  Object.assign(style, {
    width: `${width}px`,
    height: `${height}px`,
    left: `${(clientWidth - width) / 2}px`,
    top: `${(clientHeight - height) / 2}px`,
  });
  return () => {
    style.cssText = cssText;
  };
}

/** The copy knows no ellipsis: it would cut a long line in a letter and draw all lines, so the dots are written out. */
function writeDots(text: Element) {
  const words = text.firstChild;
  if (!(words instanceof Text) || getComputedStyle(text).textOverflow !== 'ellipsis') return () => {};
  const { data } = words;
  const letters = Array.from(data);
  while (isTooLong(text, words) && letters.pop()) words.data = `${letters.join('').trimEnd()}…`;
  return () => {
    words.data = data;
  };
}

function isTooLong(text: Element, words: Text) {
  const range = document.createRange();
  range.selectNode(words);
  const lines = new Set([...range.getClientRects()].map(({ top }) => top));
  // Without a limit it is no number, which no count exceeds.
  return text.scrollWidth > text.clientWidth || lines.size > Number(getComputedStyle(text).webkitLineClamp);
}

/** Everything on the page that is neither around the element nor in it. */
function elementsAround(element: Element): Element[] {
  const parent = element.parentElement;
  if (!parent || element === document.body) return [];
  return [...[...parent.children].filter((child) => child !== element), ...elementsAround(parent)];
}
