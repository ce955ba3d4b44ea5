import { pictureOf } from '../outside/pictures/pictureOf';
import type { ShopTypePicture } from '../outside/pictures/shopTypes';

const TYPES: [id: number, displayName: string, movSuggested: number, ShopTypePicture, colour: string][] = [
  [1, 'KIRANA & GROCERY', 250, 'kirana', 'c98b3b'],
  [2, 'FRUITS & VEGETABLES', 150, 'greens', '3a8f3a'],
  [3, 'DAIRY & BAKERY', 120, 'dairy', '2f80ed'],
  [5, 'SWEETS & FARSAN', 200, 'sweets', 'f39c12'],
  [50, 'PHARMACIES', 300, 'pharmacy', '1f8a70'],
  [7, 'STATIONERY & BOOKS', 200, 'stationery', '5b7db1'],
  [8, 'PET SUPPLIES', 350, 'pets', '8d6e4a'],
  [9, 'MEAT & FISH', 300, 'meat', 'c0392b'],
  [10, 'MOBILES & ELECTRONICS', 500, 'mobiles', '34495e'],
];

/** The shop types of the marketplace, each with its suggested minimum order value. */
export const storeTypes = TYPES.map(([id, displayName, movSuggested, picture, colour]) => ({
  id,
  displayName,
  movSuggested,
  image: pictureOf(picture, colour, displayName),
}));
