import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderItem, OrderStatus } from '@/core/api/types/orders';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppText } from '@/ui/AppText';
import { InfoIcon } from '@/ui/drawings/InfoIcon';
import { QuantityStepper } from '@/ui/QuantityStepper';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { isEditable as isEditableOrder } from '../orderStatus';
import { lineTotal } from './lineTotal';
import { ModifyOrderWarning } from './ModifyOrderWarning';
import { LineAmount, LineLink, OrderLine } from './OrderLine';
import { isGiven, MOST_PIECES } from './orderLines';

interface Props {
  product: OrderItem;
  /** The line's index in its list. */
  itemIndex: number;
  deliveryStatus: OrderStatus;
  /** Whether the line is locked because a request is running. */
  isLocked?: boolean;
  /** The highest quantity that "+" reaches. */
  mostPieces?: number;
  /** The retailer added the product during this visit. */
  newlyAddedProduct?: boolean;
  updateOrderItemQty: (itemIndex: number, quantity: number, newlyAddedProduct: boolean) => void;
  handleEditProduct?: (product: OrderItem, newlyAddedProduct: boolean) => void;
  handleReplaceProductReq?: (itemIndex: number, product: OrderItem) => void;
  toggleSaleDialog?: () => void;
  /** Whether the next change has to wait for a warning. */
  shouldShowModifyPopup?: boolean;
  /** Called when the warning appears. */
  updatePopupCount?: () => void;
  /** Whether the line is part of a replacement. */
  productReplaced?: boolean;
}

const QUANTITY_ACTIONS = {
  ADD_PRODUCT: { button: buttonNames.ADD_ORDER_PRODUCT, after: (quantity: number) => quantity + 1 },
  REMOVE_PRODUCT: { button: buttonNames.REMOVE_ORDER_PRODUCT, after: () => 0 },
  PLUS: { button: buttonNames.UPDATE_ORDDER_PRODUCT_QTY, after: (quantity: number) => quantity + 1 },
  SUBTRACT: { button: buttonNames.UPDATE_ORDDER_PRODUCT_QTY, after: (quantity: number) => quantity - 1 },
};
type Action = keyof typeof QUANTITY_ACTIONS | 'EDIT_PRICE';

/** A product line of the order. It can be changed as long as the order can. */
export function OrderProductItem({
  product,
  itemIndex,
  deliveryStatus,
  isLocked = false,
  mostPieces = MOST_PIECES,
  newlyAddedProduct = false,
  updateOrderItemQty,
  handleEditProduct,
  handleReplaceProductReq,
  toggleSaleDialog,
  shouldShowModifyPopup = false,
  updatePopupCount,
  productReplaced = true,
}: Props) {
  const text = useText();
  const [pendingAction, setPendingAction] = useState<Action | null>(null);
  const { quantity, freeItem, isFlashSaleProduct, isAppExclusiveProduct } = product;
  const name = product.name || product.displayName;
  const isEditable = isEditableOrder({ status: deliveryStatus });
  const isRemoved = product.tag === 'MARKED_UNSERVICEABLE';
  const isFixed = isGiven(product);
  const hasFixedPrice = isFixed || Boolean(isAppExclusiveProduct);
  const color = isRemoved ? 'GREY' : isFixed ? 'GREEN_DARK_1' : 'BLACK';

  function run(action: Action) {
    if (action === 'EDIT_PRICE') return handleEditProduct?.(product, newlyAddedProduct);
    const { button, after } = QUANTITY_ACTIONS[action];
    updateOrderItemQty(itemIndex, after(quantity), newlyAddedProduct);
    trackTap({ button, screen: screenNames.ORDER_DETAILS, productName: name, quantity });
  }

  function ask(action: Action) {
    if (!shouldShowModifyPopup) return run(action);
    updatePopupCount?.();
    setPendingAction(action);
  }

  return (
    <>
      <OrderLine
        name={name}
        image={product.image}
        relatedImages={product.relatedImages}
        isRemoved={isRemoved}
        badge={isAppExclusiveProduct && <FlashSaleChip onPress={toggleSaleDialog} />}
        size={sizeOf(product)}
        links={
          isEditable &&
          !isFixed &&
          (isRemoved || !productReplaced) && (
            <>
              <LineLink
                // Another control after each press, so that a double tap doesn't take the first one back.
                key={String(isRemoved)}
                disabled={isLocked}
                label={text(isRemoved ? 'ADD_BTN' : 'REMOVE')}
                color={isRemoved ? 'BLUE_LIGHT' : 'RED'}
                onPress={() => ask(isRemoved ? 'ADD_PRODUCT' : 'REMOVE_PRODUCT')}
              />
              {!newlyAddedProduct && !isRemoved && (
                <LineLink
                  disabled={isLocked}
                  label={text('REPLACE')}
                  color="BLUE"
                  onPress={() => handleReplaceProductReq?.(itemIndex, product)}
                />
              )}
            </>
          )
        }
        tag={
          isFixed && (
            <View style={[styles.tag, isFlashSaleProduct && styles.flashSaleTag]}>
              <AppText size="SM" weight="BOLD" color="WHITE">
                {text(isFlashSaleProduct ? 'FLASH_SALE' : 'FREE_SAMPLE')}
              </AppText>
            </View>
          )
        }
        quantity={
          <QuantityStepper
            quantity={quantity}
            color={color}
            borderColor={isFixed ? 'GREEN_DARK_1' : undefined}
            // The stepper can't remove a line of the order, only its link can. For a product that was just
            // added, 0 removes it.
            isMinusDisabled={isLocked || isRemoved || quantity <= (newlyAddedProduct ? 0 : 1)}
            isPlusDisabled={isLocked || isRemoved || quantity >= mostPieces}
            onChange={
              isEditable && !hasFixedPrice
                ? (changed) => ask(changed > quantity ? 'PLUS' : 'SUBTRACT')
                : undefined
            }
          />
        }
        amount={
          <LineAmount
            label={freeItem ? text('FREE') : lineTotal(product)}
            color={color}
            isEditable={isEditable}
            isEditDisabled={isLocked || isRemoved}
            onEdit={hasFixedPrice ? undefined : () => ask('EDIT_PRICE')}
          />
        }
      />
      {pendingAction && (
        <ModifyOrderWarning
          onClose={() => setPendingAction(null)}
          onContinue={() => {
            setPendingAction(null);
            run(pendingAction);
          }}
        />
      )}
    </>
  );
}

function sizeOf({ measurementDisplayText, measurement }: OrderItem) {
  if (measurementDisplayText) return measurementDisplayText;
  return measurement?.value ? `${measurement.value} ${measurement.unit ?? ''}` : undefined;
}

function FlashSaleChip({ onPress }: { onPress?: () => void }) {
  return (
    <Touchable disabled={!onPress} style={styles.chip} onPress={onPress}>
      <AppText size="XS" weight="BOLD" color="PINK">
        FLASH SALE
      </AppText>
      <InfoIcon width={12} height={12} color={COLORS.PINK} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: {
    marginLeft: SPACERS[2],
    borderRadius: 4,
    paddingHorizontal: SPACERS[1],
    backgroundColor: COLORS.PINK,
  },
  flashSaleTag: { backgroundColor: COLORS.BLUE_LIGHT },
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    paddingHorizontal: SPACERS[1],
    borderWidth: 1,
    borderColor: COLORS.PINK,
    borderRadius: 4,
  },
});
