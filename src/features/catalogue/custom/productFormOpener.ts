import type { StoreProduct } from '@/core/api/types/catalogue';
import type { StackNavigator } from '@/core/navigation/routes';

/** What the row that opened the form of a custom product hears of it. */
export interface ProductFormOpener {
  updateSuccess?: (updated: StoreProduct) => void;
  archiveProductSuccess?: (updated: StoreProduct) => void;
  unArchiveProductSuccess?: (updated: StoreProduct) => void;
}

let last: { id: number; opener: ProductFormOpener } | null = null;

/** The opener is kept here, since the parameters of a route are also its address, where functions have no place. */
export function openProductForm(navigator: StackNavigator, product: StoreProduct, opener: ProductFormOpener) {
  last = { id: product.id, opener };
  navigator.navigate('UpdateCustomProduct', { product });
}

export const openerOf = ({ id }: StoreProduct): ProductFormOpener => (last?.id === id ? last.opener : {});
