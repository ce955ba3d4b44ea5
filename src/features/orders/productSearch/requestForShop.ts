import { retailerRequest } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import { retailerProductSearch } from '@/core/api/orderApi';
import type { SearchProduct } from '@/core/api/types/orders';

const PAGE_SIZE = 20;

/**
 * Adds a product of the library to the shop and returns its id there. If the answer gets lost, a search finds
 * the id.
 */
export async function requestForShop(libraryProductId: number, name: string): Promise<Answer<number>> {
  const shopId = (found: SearchProduct[]) =>
    found.find((row) => row.libraryProductId === libraryProductId && row.inVoluntary)?.retailerProductId;
  const answer = await lookIfUnsure(
    await retailerRequest('POST', { productIds: [libraryProductId] }),
    () => retailerProductSearch('GET', { page: 1, limit: PAGE_SIZE, searchText: name }),
    ({ data }) => !!shopId(data),
  );
  if (!answer.ok) return answer;
  const { data } = answer;
  return {
    ...answer,
    data: Number('results' in data ? data.results[0]?.StoreProductID?.id : shopId(data.data)),
  };
}
