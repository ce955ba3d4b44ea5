import { useState } from 'react';
import { customProduct } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import { orderDetails } from '@/core/api/orderApi';
import type { CustomOrderItem } from '@/core/api/types/orders';
import { usePicture } from '@/core/hooks/usePicture';
import { useOrderFailureToast } from '../orderFailures';

/** Answers the address under which the item has the picture now; null when it hasn't. */
async function attachPicture(orderId: number, id: number, url: string) {
  const written = await customProduct('PATCH', id, { url });
  if (written.ok) return written.data.url;
  const found = await lookIfUnsure(
    written,
    () => orderDetails('GET', orderId),
    ({ data }) =>
      (data.custom_products ?? []).some((item) => item.retailerProductId === id && item.url === url),
  );
  return found.ok ? url : null;
}

/**
 * Takes a picture of an item that the customer wrote. It goes on when the item's dialog closes, and `onStored`
 * hears which item it belongs to.
 */
export function useItemPicture(
  orderId: number,
  item: CustomOrderItem | null,
  onStored: (item: CustomOrderItem, url: string) => void,
) {
  const tellFailure = useOrderFailureToast(orderId);
  const [isStoring, setIsStoring] = useState(false);
  const { upload, take } = usePicture({
    onUploaded: async (url) => {
      if (!item) return;
      setIsStoring(true);
      const stored = await attachPicture(orderId, item.retailerProductId, url);
      setIsStoring(false);
      if (stored) onStored(item, stored);
      else tellFailure();
    },
  });
  return {
    uploadCustomProductImage: take,
    uploadingCustomProductImage: upload.kind === 'uploading' || isStoring,
  };
}
