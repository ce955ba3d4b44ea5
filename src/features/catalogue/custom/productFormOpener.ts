import type { StoreProduct } from '@/core/api/types/catalogue';
import type { StackNavigator } from '@/core/navigation/routes';

/** The callbacks of the row that opened the form of a custom product. */
export interface ProductFormOpener {
  updateSuccess?: () => void;
  archiveProductSuccess?: (updated: StoreProduct) => void;
  unArchiveProductSuccess?: (updated: StoreProduct) => void;
}

let last: { id: number; opener: ProductFormOpener } | null = null;

/** Keeps the callbacks here, because route parameters become the page's address. */
export function openProductForm(navigator: StackNavigator, product: StoreProduct, opener: ProductFormOpener) {
  last = { id: product.id, opener };
  navigator.navigate('UpdateCustomProduct', { product });
}

export const openerOf = ({ id }: StoreProduct): ProductFormOpener => (last?.id === id ? last.opener : {});
