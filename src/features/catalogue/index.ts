/** What other features may use of the catalogue. */

export { ProductsHeader } from './header/ProductsHeader';
