import type { LibraryProduct } from '@/core/api/types/catalogue';
import { PagedList, type Pages } from '@/ui/PagedList';
import { RecommendedProductItem } from './RecommendedProductItem';
import { RowDrafts } from './RowDrafts';

interface Props {
  list: Pages<LibraryProduct>;
  empty: string | null;
  reloadList: () => void;
}

export function LibraryRows({ list, empty, reloadList }: Props) {
  return (
    <RowDrafts>
      <PagedList
        list={list}
        empty={empty}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <RecommendedProductItem key={item.id} product={item} index={index} reloadList={reloadList} />
        )}
      />
    </RowDrafts>
  );
}
