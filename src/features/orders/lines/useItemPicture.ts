import { useState } from 'react';
import { customProduct } from '@/core/api/catalogueApi';
import type { CustomOrderItem } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { usePicture } from '@/core/hooks/usePicture';

/**
 * Takes a picture of an item that the customer wrote. It goes on when the item's dialog closes, and `onStored`
 * hears which item it belongs to.
 */
export function useItemPicture(
  item: CustomOrderItem | null,
  onStored: (item: CustomOrderItem, url: string) => void,
) {
  const [isStoring, setIsStoring] = useState(false);
  const { upload, take } = usePicture({
    onUploaded: async (url) => {
      if (!item) return;
      setIsStoring(true);
      const answer = await customProduct('PATCH', item.retailerProductId, { url });
      setIsStoring(false);
      if (answer.ok) onStored(item, answer.data.url);
      else errorToast();
    },
  });
  return { take, isUploading: upload.kind === 'uploading' || isStoring };
}
