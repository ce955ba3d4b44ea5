/** A product of the shop. */
export interface StoreProductEntry {
  id: string | number;
  name?: string | null;
  displayName?: string | null;
  mrp?: number | null;
  sellingPrice?: number | null;
  inStock?: boolean;
  variants?: unknown[] | null;
}

/** The products of one category, in groups. */
export interface ProductOverview {
  results: { products: StoreProductEntry[]; [field: string]: unknown }[];
  [field: string]: unknown;
}

/** What there is to tell about the shop's catalogue. */
export interface CatalogueSyncMeta {
  /** The marketplace keeps the prices up to date; otherwise the shop does. */
  isSmartCatalogue?: boolean;
  totalPriceUpdatedNumber?: number | null;
  priceUpdateDays?: number | null;
  lastUpdatedDate?: string | null;
  showMessage?: boolean;
  showDetailNudge?: boolean;
  categories?: { categoryCode: string | number; name: string; count: number }[] | null;
}

export interface RecommendationStats {
  productRecommendationCount?: number | null;
  priceRecommendationCount?: number | null;
}

export interface ProductCategory {
  categoryId: string | number;
  displayName?: string | null;
  image?: string | null;
  productCount?: number | null;
  children?: ProductCategory[] | null;
}

export interface ProductCategories {
  results: ProductCategory[];
  /** How many products the shop has; told with its own categories. */
  addedProductCount?: number | null;
}

/** Changes the variants of a product, or with `ADD_VARIANT` adds some. */
export interface ProductPatchBody {
  action?: 'UPDATE_VARIANT' | 'ADD_VARIANT';
  products?: unknown[];
  [field: string]: unknown;
}

/** The shop's ids for the products that it has taken from the library. */
export interface RequestedProducts {
  results: { StoreProductID?: { id: string | number } | null }[];
}

/** Products that turned out to be out of stock while that order was being packed. */
export interface OutOfStockBody {
  productIds: number[];
  orderId?: number;
}

export interface OutOfStockProducts {
  products: StoreProductEntry[];
  out_of_stock_count?: number | null;
}
