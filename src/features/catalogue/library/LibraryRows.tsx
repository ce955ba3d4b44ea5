import type { LibraryProduct } from '@/core/api/types/catalogue';
import { useOnAppReturn, useOnReturn } from '@/core/hooks/focus';
import { PagedList, type Pages } from '@/ui/PagedList';
import { RecommendedProductItem } from './RecommendedProductItem';
import { RowDrafts } from './RowDrafts';

interface Props {
  list: Pages<LibraryProduct> & { refresh: () => void };
  empty: string | null;
}

/** The rows of a library list. After a product was added or removed, they are loaded again in their place. */
export function LibraryRows({ list, empty }: Props) {
  // The search or another phone may have added a product since, with a price of its own that ADD would replace.
  useOnReturn(list.refresh);
  useOnAppReturn(list.refresh);
  return (
    <RowDrafts>
      <PagedList
        list={list}
        empty={empty}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <RecommendedProductItem key={item.id} product={item} index={index} reloadList={list.refresh} />
        )}
      />
    </RowDrafts>
  );
}
