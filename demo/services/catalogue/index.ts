/**
 * The shop's products and the marketplace's library.
 *
 * Wishes: `products`, `manyProducts`, `archivedProducts`, `outOfStockProducts`, `recommendations`, `holdJobs`,
 * `searchLagMs` and `catalogueSync`, each described below.
 * Controls, for the first shop or the one named as `shop`:
 * - POST /catalogue/release `{ id? }`: the custom products in review go live.
 * - POST /catalogue/jobs `{ id?, status?: 'FAILED' }`: the running jobs (discount, removal, add-all) end.
 * - GET /catalogue: for each shop its `products`, those `inReview` and its `runningJobs`.
 */
import type { CatalogueSyncMeta } from '@/core/api/types/catalogue';
import type { Service } from '../service';
import { catalogueApi } from './catalogueApi';
import { catalogueControls, cataloguePanel } from './catalogueControls';
import { categoryPictures } from './categoryPictures';
import { jobApi } from './jobApi';
import { holdJobs } from './jobs';
import { libraryApi } from './libraryApi';
import { recommend, recommendationApi } from './recommendationApi';
import { searchOf } from './searchLag';
import { catalogueSyncOf, sampleSheet, syncApi } from './syncApi';
import { type ProductWish, wishArchived, wishManyProducts, wishOutOfStock, wishProducts } from './wishes';

declare module '../service' {
  interface ShopWish {
    /** Replaces the sample products. `[]` for none. */
    products?: (string | ProductWish)[];
    /** Fills the first sub-category up to this number. In a grocery that is "atta-flours" of "atta-rice-dal". */
    manyProducts?: number;
    /** The exact number of archived products. */
    archivedProducts?: number;
    outOfStockProducts?: number;
    /** The number of open recommendations, if the shop and the library have enough products. */
    recommendations?: { prices?: number; products?: number };
    /** Jobs run until a control ends them. */
    holdJobs?: boolean;
    /** How long the product search goes on finding a changed product as it was. */
    searchLagMs?: number;
    catalogueSync?: CatalogueSyncMeta;
  }
}

export const catalogue: Service = {
  api: [catalogueApi, libraryApi, recommendationApi, jobApi, syncApi],
  pages: [categoryPictures, sampleSheet],
  controls: catalogueControls,
  shopPanel: cataloguePanel,
  changeShop(shop, wish) {
    if (wish.products !== undefined) wishProducts(shop, wish.products);
    if (wish.manyProducts !== undefined) wishManyProducts(shop, wish.manyProducts);
    if (wish.archivedProducts !== undefined) wishArchived(shop, wish.archivedProducts);
    if (wish.outOfStockProducts !== undefined) wishOutOfStock(shop, wish.outOfStockProducts);
    if (wish.recommendations) recommend(shop, wish.recommendations);
    if (wish.holdJobs !== undefined) holdJobs(shop, wish.holdJobs);
    if (wish.searchLagMs !== undefined) searchOf(shop).lagMs = wish.searchLagMs;
    Object.assign(catalogueSyncOf(shop), wish.catalogueSync);
  },
};
