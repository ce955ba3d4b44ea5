import type { DemoContext } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { toPng } from './png';
import { type Drawing, toSvg } from './shapes';

const MOST_KEPT = 300;
const kept = new Map<string, Uint8Array<ArrayBuffer>>();

/** Sends SVG to browsers and PNG to phones. The same path always gives the same picture, so it can be cached. */
export function answerPicture(c: DemoContext, drawing: Drawing | undefined) {
  if (!drawing) throw new Refusal(404, 'There is no such picture');
  const headers = { 'Cache-Control': 'public, max-age=86400', Vary: 'Accept' };
  if (c.req.header('accept')?.includes('image/svg+xml')) {
    return c.body(toSvg(drawing), 200, { ...headers, 'Content-Type': 'image/svg+xml' });
  }
  const picture = kept.get(c.req.path) ?? toPng(drawing);
  kept.set(c.req.path, picture);
  const [oldest] = kept.keys();
  if (kept.size > MOST_KEPT && oldest) kept.delete(oldest);
  return c.body(picture, 200, { ...headers, 'Content-Type': 'image/png' });
}
