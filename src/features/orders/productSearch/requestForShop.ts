import { retailerRequest } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import { retailerProductSearch } from '@/core/api/orderApi';
import type { SearchProduct } from '@/core/api/types/orders';

const PAGE_SIZE = 20;

/** Takes a product of the library into the shop, and answers its id there. Without an answer, the search tells. */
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
