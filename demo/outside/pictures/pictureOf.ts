import type { Figure } from './figures';
import type { Pack } from './packs';
import type { Reward } from './rewards';
import type { ShopTypePicture } from './shopTypes';

/** The names of all drawings. */
export type Motif =
  | Pack
  | Figure
  | ShopTypePicture
  | Reward
  | 'note'
  | 'prescription'
  | 'card'
  | 'discount'
  | 'morning'
  | 'banner'
  | 'cartons';

/** The address of a drawn picture. */
export const pictureOf = (motif: Motif, colour: string, name: string) =>
  `/pictures/${motif}/${colour}/${encodeURIComponent(name)}.png`;
