/**
 * The shop's products and the marketplace's library.
 *
 * Wishes: `products`, `manyProducts`, `archivedProducts`, `outOfStockProducts`, `recommendations`, `holdJobs`
 * and `catalogueSync`, each told below.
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
import { catalogueSyncOf, sampleSheet, syncApi } from './syncApi';
import { type ProductWish, wishArchived, wishManyProducts, wishOutOfStock, wishProducts } from './wishes';

declare module '../service' {
  interface ShopWish {
    /** In place of the sample's products; `[]` for none. */
    products?: (string | ProductWish)[];
    /** So many in the first sub-category, which in a grocery is "atta-flours" of "atta-rice-dal". */
    manyProducts?: number;
    /** Exactly so many. */
    archivedProducts?: number;
    outOfStockProducts?: number;
    /** So many open ones, as far as the shop and the library have them. */
    recommendations?: { prices?: number; products?: number };
    /** Jobs don't end by themselves. */
    holdJobs?: boolean;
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
    Object.assign(catalogueSyncOf(shop), wish.catalogueSync);
  },
};
