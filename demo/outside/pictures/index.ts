import { type Context, Hono } from 'hono';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { answerPicture } from './answerPicture';
import { draw } from './drawings';

/** Pictures of products, shops and people, drawn on request. */
export const pictures = new Hono<Demo>();

/** The drawing, its colour and its text. */
type Picture = [motif: string, colour: string, text: string];

const answer = (c: Context<Demo>, [motif, colour, text]: Picture) =>
  answerPicture(c, /^[0-9a-f]{6}$/i.test(colour) ? draw(motif, `#${colour}`, text) : undefined);

const withoutEnding = (name: string) => name.replace(/\.\w+$/, '');

/** The path describes the picture: /pictures/pouch/e0a526/Toor%20Dal.png */
pictures.get('/pictures/:motif/:colour/:name', (c) => {
  const { motif, colour, name } = c.req.param();
  return answer(c, [motif, colour, withoutEnding(name)]);
});

/** Pictures that the app requests by a fixed name. */
const BRAND: Record<string, Picture> = {
  product_placeholder: ['box', '9aa5b1', 'Product'],
  category_placeholder: ['card', '9aa5b1', 'Category'],
  app_icon: ['card', '2b2ba0', 'K'],
  delivery_partner: ['rider', '2b2ba0', ''],
  sample_product: ['pouch', 'e0a526', 'Brown Rice'],
};

pictures.get('/files/images/:name', (c) => {
  const picture = new Map(Object.entries(BRAND)).get(withoutEnding(c.req.param('name')));
  if (!picture) throw new Refusal(404, 'There is no such picture');
  return answer(c, picture);
});
