/** What other features may use of the catalogue. */

export { CategoryGridModal } from './dialogs/CategoryGridModal';
export { ProductVariantsEditSheet } from './editSheet/ProductVariantsEditSheet';
export { ProductsHeader } from './header/ProductsHeader';
export { addVariants } from './library/variantWrites';
