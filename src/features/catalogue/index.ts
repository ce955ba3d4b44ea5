/** What other features may use of the catalogue. */

export { changesInTurn } from './card/changesInTurn';
export { CategoryGridModal } from './dialogs/CategoryGridModal';
export { ProductVariantsEditSheet } from './editSheet/ProductVariantsEditSheet';
export { findProduct } from './findProduct';
export { ProductsHeader } from './header/ProductsHeader';
export { addVariants } from './library/variantWrites';
export { showsPatches } from './packs/showsPatches';
export { withPatches } from './packs/withPatches';
