import { useState } from 'react';
import type { CustomOrderItem, Order } from '@/core/api/types/orders';
import { engagementEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { MediaSourceSheet } from '@/ui/sheets/MediaSourceSheet';
import type { OrderPage } from '../details/useOrderDetails';
import { trackOrderEvent } from '../orderTracking';
import { CustomItemDialog } from './CustomItemDialog';
import { type OrderDraft, updateCustomProduct } from './orderLines';
import { useItemPicture } from './useItemPicture';

interface Props {
  page: OrderPage;
  order: Order;
  draft: OrderDraft;
  pauseVoiceNote: () => void;
}

/** The dialog for a custom item. It stays mounted with the page, since an upload may outlast the dialog. */
export function CustomItemEditor({ page, order, draft, pauseVoiceNote }: Props) {
  const profile = useMain((main) => main.profile);
  /** The item that gets the picture, with its edits from the dialog. */
  const [pictured, setPictured] = useState<CustomOrderItem | null>(null);
  const { dialog, closeDialog } = page;
  const id = dialog?.kind === 'custom item' ? dialog.id : null;
  const editCustomProduct = draft.customOrderItems.find((item) => item.retailerProductId === id);

  function track(event: string, customProduct: CustomOrderItem, more: Record<string, unknown>) {
    const { unitString: unit, quantity, sellingPrice } = customProduct;
    trackOrderEvent(event, order, profile, { customProduct, unit, quantity, sellingPrice, ...more });
  }

  const { uploadCustomProductImage, uploadingCustomProductImage } = useItemPicture(
    order.orderId,
    id,
    pictured,
    (item) => track(engagementEvents.CUSTOM_PRODUCT_IMAGE_UPLOADED, item, { image: true }),
  );

  function customItemImagePress(edited: CustomOrderItem) {
    setPictured(edited);
    track(engagementEvents.CUSTOM_PRODUCT_IMAGE_CLICKED, edited, { image: Boolean(edited.url) });
    pauseVoiceNote();
  }

  function customItemUpdatePress(edited: CustomOrderItem) {
    page.edit((lines) => updateCustomProduct(lines, edited));
    closeDialog();
    track(engagementEvents.CUSTOM_PRODUCT_UPDATE_CLICKED, edited, { unitString: edited.unitString });
    pauseVoiceNote();
  }

  if (!editCustomProduct) return null;
  return (
    <>
      <CustomItemDialog
        key={editCustomProduct.retailerProductId}
        item={editCustomProduct}
        isUploading={uploadingCustomProductImage}
        onClose={closeDialog}
        onPicture={customItemImagePress}
        onUpdate={customItemUpdatePress}
      />
      <MediaSourceSheet
        show={pictured !== null}
        onHide={() => setPictured(null)}
        callbackFunc={uploadCustomProductImage}
      />
    </>
  );
}
