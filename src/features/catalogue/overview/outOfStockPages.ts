import { storeProductsOos } from '@/core/api/catalogueApi';
import type { StoreProduct } from '@/core/api/types/catalogue';
import { RELOAD_TRIES } from '@/core/hooks/loadRows';
import type { LoadPage } from '@/core/hooks/pager';
import { tries } from '@/core/hooks/tries';

/**
 * Loads the out-of-stock products by page number. Once a loaded product is back in stock or archived, the server
 * removes it from its list. The products after it move up, some of them into a page that is already loaded, so the
 * next request may have to repeat that page.
 */
export function outOfStockPages() {
  let pageSize = 1;
  /** How many products at the start of the server's list are loaded. */
  let reached = 0;
  /** The loaded products that the server has removed from its list since. */
  const gone = new Set<number>();

  const load: LoadPage<StoreProduct> = async (at, signal) => {
    const isReload = at.page === 1;
    let page = isReload ? 1 : Math.floor(Math.max(0, reached) / pageSize) + 1;
    let size = pageSize;
    const loaded: StoreProduct[] = [];
    while (true) {
      const asked = String(page);
      const times = isReload && page > 1 ? RELOAD_TRIES : 1;
      const answer = await tries(times, () => storeProductsOos('GET', undefined, asked, signal));
      if (!answer.ok) return answer;
      const { products, out_of_stock_count } = answer.data.data;
      if (isReload && page === 1) size = products.length;
      loaded.push(...products);
      const hasMore = products.length > 0 && page * size < (out_of_stock_count ?? 0);
      page += 1;
      // A reload loads as many products as the list shows, so that it keeps its scroll position.
      if (isReload && hasMore && loaded.length < at.rowCount) continue;

      if (!signal.aborted) {
        if (isReload) gone.clear();
        pageSize = size;
        reached = (page - 1) * size;
      }
      return { ...answer, data: { data: loaded, next: hasMore ? String(page) : null } };
    }
  };

  /** To be called when a loaded product leaves the server's list or returns to it. */
  function setListed(id: number, isListed: boolean) {
    if (gone.has(id) !== isListed) return;
    reached += isListed ? 1 : -1;
    if (isListed) gone.delete(id);
    else gone.add(id);
  }

  return { load, setListed };
}
