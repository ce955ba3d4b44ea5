import type { Order, PickedProduct } from '@/core/api/types/orders';
import { errorToast } from '@/core/helpers/errorToast';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';
import { BonusOrderOopsPopup } from '../bonus/BonusOrderOopsPopup';
import { OrderCancelDialogs } from '../cancel/OrderCancelDialogs';
import { CustomItemEditor } from '../lines/CustomItemEditor';
import { CustomItemsNotice } from '../lines/CustomItemsNotice';
import { ModifyOrderWarning } from '../lines/ModifyOrderWarning';
import {
  addNewProduct,
  handleReplaceProduct,
  isAboveMrp,
  type OrderDraft,
  updateProductPrice,
} from '../lines/orderLines';
import { PriceDialog } from '../lines/PriceDialog';
import { trackOrderEvent } from '../orderTracking';
import { RetailerProductSearchModal } from '../productSearch/RetailerProductSearchModal';
import { FreeSampleSheet } from './FreeSampleSheet';
import { OrderInfoDialog } from './OrderInfoDialog';
import type { OrderPage } from './useOrderDetails';

interface Props {
  page: OrderPage;
  order: Order;
  draft: OrderDraft;
  /** Called after the warning that precedes the confirmation. */
  onConfirmed: () => void;
  /** Called when the retailer has read that there are custom items. */
  onCustomItemsSeen: () => void;
  pauseVoiceNote: () => void;
}

/** All dialogs and sheets of the order page. */
export function OrderDialogs(props: Props) {
  const { page, order, draft } = props;
  const profile = useMain((main) => main.profile);
  const { dialog, closeDialog } = page;
  const selectedItemIndex = dialog?.kind === 'product search' ? dialog.position : -1;

  function pick(product: PickedProduct) {
    page.edit((lines) =>
      selectedItemIndex === -1
        ? addNewProduct(lines, product)
        : handleReplaceProduct(lines, selectedItemIndex, product),
    );
  }

  return (
    <>
      <RetailerProductSearchModal
        order={order}
        show={dialog?.kind === 'product search'}
        onClose={closeDialog}
        onAddProduct={pick}
        addedProducts={draft.newlyAddedProducts.map((line) => line.retailerProductId)}
        itemIndex={selectedItemIndex}
        selectedItem={draft.orderItems[selectedItemIndex] ?? null}
      />
      <OrderCancelDialogs
        orderDetails={order}
        storeId={profile?.code}
        primaryOrderCancelDialog={dialog?.kind === 'reject'}
        togglePrimaryOrderCancelDialog={closeDialog}
        isOrderCancelling={page.running === 'cancelling'}
        cancelOrderReason={page.cancelOrderReason}
      />
      <CustomItemEditor page={page} order={order} draft={draft} pauseVoiceNote={props.pauseVoiceNote} />
      <OpenDialog {...props} />
    </>
  );
}

function OpenDialog({ page, order, draft, onConfirmed, onCustomItemsSeen }: Props) {
  const text = useText();
  const navigator = useNavigator();
  const profile = useMain((main) => main.profile);
  const { dialog, openDialog, closeDialog } = page;

  switch (dialog?.kind) {
    case 'price': {
      const { position, isNewlyAdded } = dialog;
      const product = draft[isNewlyAdded ? 'newlyAddedProducts' : 'orderItems'][position];
      if (!product) return null;
      const update = (price: number) => {
        if (isAboveMrp(product, price)) errorToast(text('ERROR_SP_GREATER_THAN_MRP_VALID'));
        else page.edit((lines, loaded) => updateProductPrice(lines, loaded, position, price, isNewlyAdded));
        closeDialog();
      };
      return <PriceDialog product={product} onClose={closeDialog} onUpdate={update} />;
    }
    case 'custom items': {
      const see = () => {
        closeDialog();
        onCustomItemsSeen();
      };
      const customItemsNoticeGotItPress = () => {
        see();
        trackOrderEvent(engagementEvents.CUSTOM_PRODUCT_GOT_IT_CLICKED, order, profile, {
          deliveryStatus: order.status,
          customerDetail: order.customer,
          paymentDetail: order.payment,
        });
      };
      return <CustomItemsNotice onClose={see} onGotIt={customItemsNoticeGotItPress} />;
    }
    case 'confirm warning':
      return (
        <NoticeDialog
          heading={`${text('IMPORTANT')}!`}
          backdropTappable={false}
          onClose={closeDialog}
          buttons={[
            { label: text('DISMISS'), onPress: closeDialog },
            { label: text('CONFIRM_ORDER'), color: 'BLUE', onPress: onConfirmed },
          ]}
        >
          <AppText size="MD">{text('ORDER_CONFIRM_DESCRIPTION')}</AppText>
          {order.deliveryDetails?.isDeliveredByPartner && (
            <AppText size="MD">{text('ORDER_CONFIRM_SUB_DESCRIPTION_FOR_3PL')}</AppText>
          )}
        </NoticeDialog>
      );
    case 'modify warning':
      return (
        <ModifyOrderWarning
          onClose={closeDialog}
          onContinue={() => openDialog({ kind: 'product search', position: -1 })}
        />
      );
    case 'order taken': {
      // Another shop has the order, so this page is of no use any more.
      const leave = () => {
        closeDialog();
        backHandler(navigator, 'OrderList');
      };
      return (
        <AppModal
          type={AppModalType.BOTTOM_SHEET}
          animationType="fade"
          backdropTappable={false}
          onClose={leave}
          body={<BonusOrderOopsPopup onCloseErrorPopup={leave} />}
        />
      );
    }
    case 'free sample':
      return (
        <FreeSampleSheet
          onClose={closeDialog}
          onConfirm={() => {
            closeDialog();
            void page.patchDeliveryStatus();
          }}
        />
      );
    default:
      return dialog && <OrderInfoDialog kind={dialog.kind} order={order} onClose={closeDialog} />;
  }
}
