import { type Context, Hono } from 'hono';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { draw } from './drawings';
import { toPng } from './png';
import { toSvg } from './shapes';

/** Pictures of products, shops and people, drawn when they are asked for. */
export const pictures = new Hono<Demo>();

const MOST_KEPT = 300;
const kept = new Map<string, Uint8Array<ArrayBuffer>>();

/** What to draw, in which colour and with which text. */
type Picture = [motif: string, colour: string, text: string];

/** A browser gets vectors, which it letters in any script; a phone gets pixels. */
function answer(c: Context<Demo>, [motif, colour, text]: Picture) {
  const drawing = /^[0-9a-f]{6}$/i.test(colour) && draw(motif, `#${colour}`, text.slice(0, 120));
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

const withoutEnding = (name: string) => name.replace(/\.\w+$/, '');

/** The address says what to draw: /pictures/pouch/e0a526/Toor%20Dal.png */
pictures.get('/pictures/:motif/:colour/:name', (c) => {
  const { motif, colour, name } = c.req.param();
  return answer(c, [motif, colour, withoutEnding(name)]);
});

/** The brand's own pictures, which the app knows by name. */
const BRAND: Record<string, Picture> = {
  product_placeholder: ['box', '9aa5b1', 'Product'],
  category_placeholder: ['card', '9aa5b1', 'Category'],
  app_icon: ['card', '2b2ba0', 'K'],
  delivery_partner: ['rider', '2b2ba0', ''],
  sample_product: ['pouch', 'e0a526', 'Toor Dal'],
};

pictures.get('/files/images/:name', (c) => {
  const picture = new Map(Object.entries(BRAND)).get(withoutEnding(c.req.param('name')));
  if (!picture) throw new Refusal(404, 'There is no such picture');
  return answer(c, picture);
});

pictures.get('/files/images/review_stickers/:name', (c) => {
  const [about = '', kind] = withoutEnding(c.req.param('name')).split('_');
  return answer(c, ['sticker', kind === 'negative' ? 'c0392b' : '1f8a70', about]);
});

/** The still picture of a help video. */
pictures.get('/files/vi/:video/:size', (c) => answer(c, ['video', 'b8238e', c.req.param('video')]));
