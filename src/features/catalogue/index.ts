/** The parts of the catalogue that other features may use. */

export { CategoryGridModal } from './dialogs/CategoryGridModal';
export { ProductVariantsEditSheet } from './editSheet/ProductVariantsEditSheet';
export { ProductsHeader } from './header/ProductsHeader';
export { addVariants } from './library/variantWrites';
