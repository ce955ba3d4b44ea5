import { StyleSheet } from 'react-native';
import type { CustomOrderItem, Order, OrderStatus } from '@/core/api/types/orders';
import { engagementEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { QuantityStepper } from '@/ui/QuantityStepper';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { isEditable as isEditableOrder, isNewOrder } from '../orderStatus';
import { trackOrderEvent } from '../orderTracking';
import { lineTotal } from './lineTotal';
import { LineAmount, LineLink, OrderLine } from './OrderLine';

interface Props {
  product: CustomOrderItem;
  itemIndex: number;
  orderDetails: Order;
  deliveryStatus: OrderStatus;
  /** Whether the line is locked because a request is running. */
  isLocked?: boolean;
  handleEditCustomProduct: (product: CustomOrderItem) => void;
  updateCustomOrderItemQty: (itemIndex: number, quantity: number) => void;
}

/** Part of the address of the placeholder that the server sends for an item without a picture. */
const DEFAULT_PICTURE = 'custom_product.png';

/** The line of a custom item, which the customer described in words. It needs a price first. */
export function OrderCustomProductItem({
  product,
  itemIndex,
  orderDetails,
  deliveryStatus,
  isLocked = false,
  handleEditCustomProduct,
  updateCustomOrderItemQty,
}: Props) {
  const text = useText();
  const profile = useMain((main) => main.profile);
  const { quantity, sellingPrice, measurement } = product;
  const image = product.url || product.image;
  // Custom items can be edited even in a new order with fixed products: it can't be accepted until they have
  // prices.
  const isEditable = isEditableOrder({ status: deliveryStatus }) || isNewOrder({ status: deliveryStatus });
  const isRemoved = quantity === 0;
  const isPriced = Boolean(sellingPrice);

  function track(event: string, more: Record<string, unknown> = {}) {
    trackOrderEvent(event, orderDetails, profile, {
      customProduct: product,
      quantity,
      sellingPrice,
      ...more,
    });
  }

  function changeQuantity(changed: number, event: string) {
    updateCustomOrderItemQty(itemIndex, changed);
    track(event);
  }

  function edit(event: string) {
    handleEditCustomProduct(product);
    track(event, { unit: measurement });
  }

  return (
    <OrderLine
      name={product.name || product.displayName}
      image={image}
      isImageViewable={Boolean(image) && !image?.includes(DEFAULT_PICTURE)}
      isRemoved={isRemoved}
      quantity={
        <QuantityStepper
          quantity={quantity}
          color={isRemoved || !isPriced ? 'GREY' : 'BLACK'}
          isMinusDisabled={isLocked || isRemoved}
          isPlusDisabled={isLocked || isRemoved}
          onChange={
            isEditable && isPriced
              ? (changed) => changeQuantity(changed, engagementEvents.CUSTOM_PRODUCT_QTY_UPDATED)
              : undefined
          }
        />
      }
      amount={
        isEditable && !isPriced ? (
          <Touchable
            disabled={isLocked || isRemoved}
            style={[styles.addPrice, isRemoved && styles.disabled]}
            onPress={() => edit(engagementEvents.CUSTOM_PRODUCT_ADD_PRICE_CLICKED)}
          >
            <PlusIcon width={12} height={12} color={COLORS.WHITE} />
            <AppText size="SM" weight="BOLD" color="WHITE" align="center" style={styles.addPriceLabel}>
              {text('ADD_PRICE')}
            </AppText>
          </Touchable>
        ) : (
          <LineAmount
            label={lineTotal(product)}
            color={isRemoved ? 'GREY' : 'BLACK'}
            isEditable={isEditable}
            isEditDisabled={isLocked || isRemoved}
            onEdit={() => edit(engagementEvents.CUSTOM_PRODUCT_EDIT_CLICKED)}
          />
        )
      }
      size={measurement}
      links={
        isEditable && (
          <LineLink
            // Another control after each press, so that a double tap doesn't take the first one back.
            key={String(isRemoved)}
            disabled={isLocked}
            label={text(isRemoved ? 'ADD_BTN' : 'REMOVE')}
            color={isRemoved ? 'BLUE_LIGHT' : 'RED'}
            onPress={() =>
              isRemoved
                ? changeQuantity(quantity + 1, engagementEvents.CUSTOM_PRODUCT_ADD_CLICKED)
                : changeQuantity(0, engagementEvents.CUSTOM_PRODUCT_REMOVE_CLICKED)
            }
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  addPrice: {
    // As wide as the price and the pencil of other lines.
    width: 75,
    minHeight: 32,
    marginLeft: SPACERS[1],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 4,
    backgroundColor: COLORS.BLUE,
  },
  disabled: { backgroundColor: COLORS.GREY },
  addPriceLabel: { flexShrink: 1 },
});
