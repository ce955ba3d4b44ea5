/** What other features may use of the catalogue. */

export { findProduct } from '@/core/catalogue/findProduct';
export { showsPatches } from '@/core/catalogue/showsPatches';
export { withPatches } from '@/core/catalogue/withPatches';
export { changesInTurn } from './card/changesInTurn';
export { CategoryGridModal } from './dialogs/CategoryGridModal';
export { ProductVariantsEditSheet } from './editSheet/ProductVariantsEditSheet';
export { ProductsHeader } from './header/ProductsHeader';
export { addVariants } from './library/variantWrites';
