import type { SOAPage } from './pages';

/** Prices are rupees. */
interface Pack {
  id: number;
  /** The size of the pack, in `uom`. */
  unit?: number | string | null;
  uom?: string | null;
  mrp: number;
  /** False for what is sold without an MRP: it then follows the selling price. */
  mrpApplicable?: boolean | null;
}

/** One pack of a product of the shop. */
export interface StoreProductVariant extends Pack {
  libraryProductId?: number | null;
  /** In a price recommendation, the suggested one. */
  sellingPrice: number;
  /** In a price recommendation, the one that is live. */
  currentSellingPrice?: number | null;
  inStock: boolean;
}

export type IngredientType = 'VEG' | 'EGG' | 'NON_VEG';

/** The category of the products that have run out, and their `primaryCategoryId` in its list. */
export const OUT_OF_STOCK = 'out_of_stock';

/** A product of the shop. Its own size and prices are those of its variant with the same `id`. */
export interface StoreProduct extends StoreProductVariant {
  libraryProductId: number;
  displayName: string;
  imageUrl?: string | null;
  /** The name of its category. */
  primaryCategory?: string | null;
  primaryCategoryId?: CategoryId | null;
  secondaryCategoryId?: CategoryId | null;
  /** Only "ARCHIVED" means something to the app. */
  status?: string | null;
  /** The retailer made it; it isn't of the library. */
  isCustomProduct?: boolean | null;
  ingredientType?: IngredientType | null;
  /** Empty when the product is its own only variant; read them with `variantsOrSelf`. */
  variants?: StoreProductVariant[] | null;
}

/** A row of the shop's product search, which also has the names that the rows of an order's search have. */
export interface StoreSearchProduct extends StoreProduct {
  name?: string | null;
  image?: string | null;
  /** Where it is absent, `id` stands for it. */
  retailerProductId?: number | null;
  inVoluntary?: boolean | null;
  variants?: (StoreProductVariant & { retailerProductId?: number | null })[] | null;
}

/** Some lists send it as a number: compare it as text. */
export type CategoryId = string | number;

export interface StoreCategory {
  categoryId: CategoryId;
  displayName: string;
  image?: string | null;
  /** The shop's products in it. */
  productCount?: number | null;
  /** In a recommended category: the products that can still be added. */
  count?: number | null;
  children?: StoreCategory[] | null;
}

export interface StoreCategories {
  results: StoreCategory[];
  /** How many products the shop has; told with its own categories. */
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
  /** How many sub-categories there are. */
  count: number;
  results: SubCategoryOverview[];
}

/** Stock, prices, or both; to archive, "ARCHIVED" and out of stock, to unarchive, "PENDING" and in stock. */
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

/** All that the form of a custom product knows of a variant. */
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

/** The main service takes no `action` for a change, the newer services take "UPDATE_VARIANT". */
export type VariantPatchBody =
  | { action?: 'UPDATE_VARIANT'; products: (VariantPatch | FullVariantPatch)[] }
  | { action: 'ADD_VARIANT'; products: NewVariant[] };

export interface CustomProductCreateBody {
  displayName: string;
  imageUrl: string;
  ingredientType: IngredientType;
  /** The sub-category, else the category. */
  categories: [CategoryId];
  /** By rising MRP, each with its size as it was typed. */
  variants: NewVariant<string>[];
}

/** Products that turned out to be out of stock while that order was being packed. */
export interface OutOfStockBody {
  productIds: number[];
  orderId?: number;
}

export interface OutOfStockProducts {
  products: StoreProduct[];
  out_of_stock_count?: number | null;
}

/** One pack of a product of the library; its `id` is what adding and removing name. */
export interface LibraryProductVariant extends Pack {
  /** The price to propose; absent or 0 proposes the MRP. */
  sellingPrice?: number | null;
  /** The shop sells it. */
  alreadyMapped?: boolean | null;
}

export interface LibraryProduct extends LibraryProductVariant {
  displayName: string;
  imageUrl?: string | null;
  /** Only passed on to tracking. */
  primaryCategories?: unknown;
  /** Empty when the product is its own only variant; read them with `variantsOrSelf`. */
  variants?: LibraryProductVariant[] | null;
  /** Never sent: the app sets it once the retailer wants to be reminded later. */
  rejected?: boolean;
}

/** Packs of the library, with the prices as they were typed, or as the marketplace told them. */
export interface BulkAddBody {
  products: { id: number; sellingPrice: string | number; mrp: string | number }[];
}

/** The shop's ids for the products that it has taken from the library. */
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
  /** All that the query matches, and how many of them the shop sells. */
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

/** The popular products of the shop's type, to be added at once. */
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
  /** "PENDING", "COMPLETED" or "FAILED"; the server may know others. */
  status: string;
}

export interface BulkAddRequest extends BulkRequestStatus {
  requestId: string | number;
}

export type JobState = 'NOT_CREATED_YET' | 'PENDING' | 'COMPLETED';

/** The discounts of a category, in per cent by sub-category. */
export interface DiscountJob {
  /** Shown while the job runs. */
  message?: string | null;
  overall_status: JobState;
  subCategories?: Record<string, { discount_amount: number | string; status: JobState }> | null;
}

export interface RemovalJob {
  subCategories?: Record<string, { status: JobState; message?: string | null }> | null;
}

/** A record that is missing has no entries. */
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

/** Which of the changed prices are asked for. */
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
