import type { SOAPage } from './pages';

/** Prices are in rupees. */
interface Pack {
  id: number;
  /** The size of the pack, in `uom`. */
  unit?: number | string | null;
  uom?: string | null;
  mrp: number;
  /** False for products without an MRP. It then equals the selling price. */
  mrpApplicable?: boolean | null;
}

/** A pack of a product of the shop. */
export interface StoreProductVariant extends Pack {
  libraryProductId?: number | null;
  /** In a price recommendation this is the suggested price. */
  sellingPrice: number;
  /** In a price recommendation this is the current price. */
  currentSellingPrice?: number | null;
  inStock: boolean;
}

export type IngredientType = 'VEG' | 'EGG' | 'NON_VEG';

/**
 * The id of the category for products that are out of stock, also used as `primaryCategoryId` in its list.
 */
export const OUT_OF_STOCK = 'out_of_stock';

/** A product of the shop. Its own size and prices are those of the variant with the same `id`. */
export interface StoreProduct extends StoreProductVariant {
  libraryProductId: number;
  displayName: string;
  imageUrl?: string | null;
  /** The name of its category. */
  primaryCategory?: string | null;
  primaryCategoryId?: CategoryId | null;
  secondaryCategoryId?: CategoryId | null;
  /** The app only uses "ARCHIVED". */
  status?: string | null;
  /** Whether the retailer created the product. Otherwise it is from the library. */
  isCustomProduct?: boolean | null;
  ingredientType?: IngredientType | null;
  /** Empty if the product has only one pack. Read it with `variantsOrSelf`. */
  variants?: StoreProductVariant[] | null;
}

/** A result of the shop's product search. It also has the field names of an order's product search. */
export interface StoreSearchProduct extends StoreProduct {
  name?: string | null;
  image?: string | null;
  /** If it is missing, use `id`. */
  retailerProductId?: number | null;
  inVoluntary?: boolean | null;
  variants?: (StoreProductVariant & { retailerProductId?: number | null })[] | null;
}

/** Some lists send a number, others a text, so compare it as text. */
export type CategoryId = string | number;

export interface StoreCategory {
  categoryId: CategoryId;
  displayName: string;
  image?: string | null;
  /** The number of the shop's products in this category. */
  productCount?: number | null;
  /** In a recommended category: the number of products that can still be added. */
  count?: number | null;
  children?: StoreCategory[] | null;
}

export interface StoreCategories {
  results: StoreCategory[];
  /** The number of the shop's products. Only sent with the shop's own categories. */
  addedProductCount?: number | null;
}

/** A sub-category with its first few products. */
export interface SubCategoryOverview<Product = StoreProduct> {
  categoryId: CategoryId;
  displayName: string;
  productCount: number;
  products: Product[] | null;
}

export interface CategoryOverview {
  /** The number of sub-categories. */
  count: number;
  results: SubCategoryOverview[];
}

/**
 * A change of stock or prices. To archive, send "ARCHIVED" and out of stock; to unarchive, "PENDING" and in
 * stock.
 */
export interface VariantPatch {
  id: number;
  inStock: boolean;
  status?: 'ARCHIVED' | 'PENDING';
  mrp?: number;
  sellingPrice?: number;
}

export interface NewVariant<Unit = number> {
  mrp: number;
  sellingPrice: number;
  unit: Unit;
  unitOfMeasurement: string;
}

/** All fields of a variant in the form of a custom product. */
export interface FullVariantPatch extends NewVariant {
  id: number;
  imageUrl: string;
  name: string;
  ingredientType: IngredientType;
  /** The sub-category, else the category. */
  category: CategoryId;
  inStock: boolean;
  deleted: boolean;
}

/** For a change the main server expects no `action`, the newer services expect "UPDATE_VARIANT". */
export type VariantPatchBody =
  | { action?: 'UPDATE_VARIANT'; products: (VariantPatch | FullVariantPatch)[] }
  | { action: 'ADD_VARIANT'; products: NewVariant[] };

export interface CustomProductCreateBody {
  displayName: string;
  imageUrl: string;
  ingredientType: IngredientType;
  /** The sub-category, else the category. */
  categories: [CategoryId];
  /** Sorted by MRP. The sizes are as the retailer typed them. */
  variants: NewVariant<string>[];
}

/** Products that were found to be out of stock while packing an order. */
export interface OutOfStockBody {
  productIds: number[];
  orderId?: number;
}

export interface OutOfStockProducts {
  products: StoreProduct[];
  out_of_stock_count?: number | null;
}

/** A pack of a library product. Its `id` is used to add and to remove it. */
export interface LibraryProductVariant extends Pack {
  /** The suggested price. If it is missing or 0, the MRP is suggested. */
  sellingPrice?: number | null;
  /** Whether the shop already sells it. */
  alreadyMapped?: boolean | null;
}

export interface LibraryProduct extends LibraryProductVariant {
  displayName: string;
  imageUrl?: string | null;
  /** Only used in events. */
  primaryCategories?: unknown;
  /** Empty if the product has only one pack. Read it with `variantsOrSelf`. */
  variants?: LibraryProductVariant[] | null;
  /** Never sent: the app sets it once the retailer wants to be reminded later. */
  rejected?: boolean;
}

/** Packs of the library with their prices, as typed by the retailer or suggested by the marketplace. */
export interface BulkAddBody {
  products: { id: number; sellingPrice: string | number; mrp: string | number }[];
}

/** The shop's ids of products that were added from the library. */
export interface RequestedProducts {
  results: { StoreProductID?: { id: string | number } | null }[];
}

export interface RecommendedCategoryList {
  categories: StoreCategory[];
}

export interface RecommendedCategoryOverview {
  results: (SubCategoryOverview<LibraryProduct> & { addedProductCount?: number | null })[];
}

export interface RecommendedProductsPage extends SOAPage<LibraryProduct> {
  /** The number of matching products, and how many of them the shop sells. */
  count: number;
  addedProductCount?: number | null;
}

export type ProductRecommendation = LibraryProduct;

export interface PriceRecommendation extends StoreProduct {
  /** Never sent: the app sets it once the retailer wants to be reminded later. */
  rejected?: boolean;
}

export interface RecommendationAnswer {
  type: 'PRODUCT' | 'PRICE';
  status: 'ACCEPTED' | 'REJECTED';
}

export interface AcceptAllBody {
  action: 'ALL';
  status: 'ACCEPTED';
}

export interface RecommendationStats {
  productRecommendationCount?: number | null;
  priceRecommendationCount?: number | null;
}

/** The popular products of the shop's category, which can be added all at once. */
export interface AddAllProductsOffer {
  productCount?: number | null;
  applicableCuratedProductGroupId?: string | number | null;
}

export interface GroupBulkAddBody {
  excludedProductsIds: number[];
  bulkAddType: 'ADD_PRODUCT';
  storeCode: string | number;
  groupName: AddAllProductsOffer['applicableCuratedProductGroupId'];
}

export interface BulkRequestStatus {
  /** "PENDING", "COMPLETED" or "FAILED". The server may send others. */
  status: string;
}

export interface BulkAddRequest extends BulkRequestStatus {
  requestId: string | number;
}

export type JobState = 'NOT_CREATED_YET' | 'PENDING' | 'COMPLETED';

/** The discounts of a category's sub-categories, in per cent. */
export interface DiscountJob {
  /** Shown while the job runs. */
  message?: string | null;
  overall_status: JobState;
  subCategories?: Record<string, { discount_amount: number | string; status: JobState }> | null;
}

export interface RemovalJob {
  subCategories?: Record<string, { status: JobState; message?: string | null }> | null;
}

/** An object without entries means that there is no record. */
export interface CataloguingJobStatus {
  SUB_CATEGORY_DISCOUNT_ADD?: DiscountJob | null;
  SUB_CATEGORY_PRODUCT_DELETE?: RemovalJob | null;
}

export type CataloguingJobRequest =
  | { action: 'SUB_CATEGORY_PRODUCT_DELETE'; body: { categoryCode: CategoryId }[] }
  | {
      action: 'SUB_CATEGORY_DISCOUNT_ADD' | 'SUB_CATEGORY_DISCOUNT_EDIT';
      body: { categoryCode: CategoryId; discountAmount: number | string }[];
    };

/** The filter for changed prices. */
export type UpdatedPriceQuery = {
  priceUpdatedIn?: 'LAST_24_HRS' | 'LAST_WEEK' | 'LAST_MONTH' | 'A_MONTH_AGO';
  sort?: 'RECENTLY_UPDATED_FIRST' | 'RECENTLY_UPDATED_LAST' | 'TOP_SELLING_PRODUCTS';
  updatedBy?: 'RETAILER' | 'KIROVO';
  /** A category or a sub-category. */
  selectedCategory?: CategoryId;
};

export interface UpdatedProducts {
  products: StoreProduct[];
}

export interface UpdatedCategories {
  categories: StoreCategory[];
}

/** The state of the shop's catalogue. */
export interface CatalogueSyncMeta {
  /** Whether the marketplace keeps the prices up to date. Otherwise the shop does. */
  isSmartCatalogue?: boolean;
  totalPriceUpdatedNumber?: number | null;
  priceUpdateDays?: number | null;
  lastUpdatedDate?: string | null;
  showMessage?: boolean;
  showDetailNudge?: boolean;
  categories?: { categoryCode: string | number; name: string; count: number }[] | null;
}
