import { storeProductsOos } from '@/core/api/catalogueApi';
import type { StoreProduct } from '@/core/api/types/catalogue';
import type { LoadPage } from '@/core/hooks/pager';

/**
 * The pages of the out-of-stock products. They go by number, and the server lists a product no more once it is
 * back in stock or archived: those behind it move up, some of them into a page that has been loaded already.
 */
export function outOfStockPages() {
  let pageSize = 1;
  /** How far into the server's list the loaded pages reach. */
  let reached = 0;
  /** The loaded products that have left that list since. */
  const gone = new Set<number>();

  const load: LoadPage<StoreProduct> = async (at, signal) => {
    const page = at.page === 1 ? 1 : Math.floor(Math.max(0, reached) / pageSize) + 1;
    const answer = await storeProductsOos('GET', undefined, String(page), signal);
    if (!answer.ok) return answer;
    const { products, out_of_stock_count } = answer.data.data;
    if (!signal.aborted) {
      if (at.page === 1) {
        pageSize = products.length;
        gone.clear();
      }
      reached = page * pageSize;
    }
    const hasMore = products.length > 0 && reached < (out_of_stock_count ?? 0);
    return { ...answer, data: { data: products, next: hasMore ? String(page + 1) : null } };
  };

  /** Tells whether the server still lists a loaded product. */
  function setListed(id: number, isListed: boolean) {
    if (gone.has(id) !== isListed) return;
    reached += isListed ? 1 : -1;
    if (isListed) gone.delete(id);
    else gone.add(id);
  }

  return { load, setListed };
}
