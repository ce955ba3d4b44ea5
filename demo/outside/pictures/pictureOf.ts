import type { Pack } from './packs';

/** What the marketplace has pictures of. */
type Motif =
  | Pack
  | 'shop'
  | 'person'
  | 'note'
  | 'prescription'
  | 'card'
  | 'morning'
  | 'lamps'
  | 'basket'
  | 'banner'
  | 'cartons';

/** The address of a drawn picture. */
export const pictureOf = (motif: Motif, colour: string, name: string) =>
  `/pictures/${motif}/${colour}/${encodeURIComponent(name)}.png`;
