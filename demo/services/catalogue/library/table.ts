import type { Pack } from '../../../outside/pictures/packs';

/** Name, picture, colour, and the packs with their MRPs: "500g 98, 1kg 189". */
export type Row = [name: string, pack: Pack, colour: string, packs: string];

export interface Shelf {
  /** The library holds each row once as it stands, and once under each of these names. */
  brands: string[];
  /** Sold by weight or by the piece, without an MRP. */
  isLoose?: boolean;
  rows: Row[];
}

/** Categories, and in each its sub-categories. */
export type Table = Record<string, Record<string, Shelf>>;
