import type { Pack } from '../../../outside/pictures/packs';

/** Name, picture, colour, and the packs with their MRPs: "500g 98, 1kg 189". */
export type Row = [name: string, pack: Pack, colour: string, packs: string];

export interface Shelf {
  /** The library has each row once without a brand, and once for each of these brands. */
  brands: string[];
  /** Sold by weight or by the piece, without an MRP. */
  isLoose?: boolean;
  rows: Row[];
}

/** The shelves, by category and sub-category. */
export type Table = Record<string, Record<string, Shelf>>;
