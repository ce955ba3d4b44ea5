import type { CaptureView } from './capture';

const LEFT_OUT = 'data-html2canvas-ignore';

/** Browsers have no temporary files: the address is the picture itself. */
export const captureView: CaptureView = async (view) => {
  try {
    const { captureRef } = await import('react-native-view-shot');
    // The picture is taken of a copy of the page. All of a long one would hold up the browser for seconds.
    const around = elementsAround(view.current as unknown as Element | null);
    for (const element of around) element.setAttribute(LEFT_OUT, '');
    const picture = captureRef(view, { format: 'png', result: 'data-uri' });
    // It has been copied by now, and other pictures may be wanted.
    for (const element of around) element.removeAttribute(LEFT_OUT);
    return await picture;
  } catch {
    return null;
  }
};

/** Everything on the page that is neither around the element nor in it. */
function elementsAround(element: Element | null): Element[] {
  const parent = element?.parentElement;
  if (!parent || element === document.body) return [];
  return [...[...parent.children].filter((child) => child !== element), ...elementsAround(parent)];
}
