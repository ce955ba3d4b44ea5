import type { Id } from '../services';

export interface CartDetails {
  cartId: Id;
  /** An empty record for an empty cart. */
  brand?: { id?: Id; name?: string | null } | null;
  cartProducts: { productId: Id; quantity: number; [field: string]: unknown }[];
  [field: string]: unknown;
}

export interface RetailerLocation {
  id: Id;
  [field: string]: unknown;
}

export interface BrandBanner {
  image?: string | null;
}
