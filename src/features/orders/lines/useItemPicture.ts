import { useState } from 'react';
import { customProduct } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import { NO_ANSWER } from '@/core/api/http';
import { orderDetails } from '@/core/api/orderApi';
import type { CustomOrderItem } from '@/core/api/types/orders';
import { usePicture } from '@/core/hooks/usePicture';
import { watchSession } from '@/core/session/watchSession';
import { useOrderFailureToast } from '../orderFailures';

/** Sets the item's picture on the server. Returns its address there, or null if that failed. */
async function attachPicture(orderId: number, id: number, url: string) {
  const { isSameRetailer } = watchSession();
  const written = await customProduct('PATCH', id, { url });
  if (written.ok) return written.data.url;
  const found = await lookIfUnsure(
    written,
    async () => (isSameRetailer() ? orderDetails('GET', orderId) : NO_ANSWER),
    ({ data }) =>
      (data.custom_products ?? []).some((item) => item.retailerProductId === id && item.url === url),
  );
  return found.ok ? url : null;
}

/**
 * Takes and uploads a picture of a custom item. The upload continues if the item's dialog closes, so
 * `onStored` gets the item that the picture belongs to.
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
