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

/** The dialog of an item that the customer wrote. Mounted with the page: an upload outlives the dialog. */
export function CustomItemEditor({ page, order, draft, pauseVoiceNote }: Props) {
  const profile = useMain((main) => main.profile);
  const [isChoosingSource, setIsChoosingSource] = useState(false);
  const { dialog, closeDialog } = page;
  const id = dialog?.kind === 'custom item' ? dialog.id : null;
  const item = draft.customOrderItems.find((each) => each.retailerProductId === id) ?? null;

  function track(event: string, customProduct: CustomOrderItem, more: Record<string, unknown>) {
    const { quantity, sellingPrice } = customProduct;
    trackOrderEvent(event, order, profile, { customProduct, quantity, sellingPrice, ...more });
  }

  const picture = useItemPicture(item, (pictured, url) => {
    page.setItemPicture(pictured.retailerProductId, url);
    const more = { unit: pictured.unitString, image: true };
    track(engagementEvents.CUSTOM_PRODUCT_IMAGE_UPLOADED, pictured, more);
  });

  if (!item) return null;
  return (
    <>
      <CustomItemDialog
        key={item.retailerProductId}
        item={item}
        isUploading={picture.isUploading}
        onClose={closeDialog}
        onPicture={() => {
          setIsChoosingSource(true);
          const more = { unit: item.unitString, image: Boolean(item.url) };
          track(engagementEvents.CUSTOM_PRODUCT_IMAGE_CLICKED, item, more);
          pauseVoiceNote();
        }}
        onUpdate={(edited) => {
          page.edit((lines) => updateCustomProduct(lines, edited));
          closeDialog();
          track(engagementEvents.CUSTOM_PRODUCT_UPDATE_CLICKED, edited, { unitString: edited.unitString });
          pauseVoiceNote();
        }}
      />
      <MediaSourceSheet
        show={isChoosingSource}
        onHide={() => setIsChoosingSource(false)}
        callbackFunc={picture.take}
      />
    </>
  );
}
