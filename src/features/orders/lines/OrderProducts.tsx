import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { buttonNames } from '@/core/services/eventNames';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Section } from '../components/Section';
import type { OrderPage } from '../details/useOrderDetails';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import type { OrderWarnings } from '../details/useOrderWarnings';
import { isEditable, isNewOrder } from '../orderStatus';
import { trackOrderTap } from '../orderTracking';
import { LineLink } from './OrderLine';
import { OrderProductItem } from './OrderProductItem';
import {
  changesOf,
  draftOf,
  hasGoods,
  isPartOfReplacement,
  lineKeys,
  mostPiecesOf,
  type OrderDraft,
  updateOrderItemQty,
} from './orderLines';

interface Props {
  page: OrderPage;
  order: Order;
  draft: OrderDraft;
  warnings: OrderWarnings;
}

/** The product lines of the order, with a button to add more. */
export function OrderProducts({ page, order, draft, warnings }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const { hasLineChanges } = changesOf(order, draft);
  const keys = lineKeys(draft.orderItems);
  const gifts = order.appliedOffers?.filter(
    (offer) => offer.offerType === 'SPECIAL_SPEND_OFFER' && offer.appliedStatus,
  );

  const isLocked = page.running !== null;
  const controls = {
    isLocked,
    deliveryStatus: order.status,
    shouldShowModifyPopup: warnings.isDue('orderModifyDialog'),
    updatePopupCount: () => warnings.updatePopupCount('orderModifyDialog'),
    updateOrderItemQty: (position: number, quantity: number, isNewlyAdded: boolean) =>
      page.edit((lines, loaded) => updateOrderItemQty(lines, loaded, position, quantity, isNewlyAdded)),
  };

  // To reject an accepted order, the retailer removes its products. Those of a flash sale can't be removed.
  const canRemoveNothing = !isNewOrder(order) && !hasGoods(draftOf(order));

  function rejectPress() {
    page.openDialog({ kind: 'reject' });
    trackOrderTap(buttonNames.REJECT, order);
  }

  function addProductsPress() {
    if (warnings.isDue('orderModifyDialog')) {
      warnings.updatePopupCount('orderModifyDialog');
      page.openDialog({ kind: 'modify warning' });
      return;
    }
    page.openDialog({ kind: 'product search', position: -1 });
    trackOrderTap(buttonNames.TOGGLE_ADD_PRODUCT_SUGGESTION, order);
  }

  return (
    <Section title={`${text('PRODUCTS')}${hasLineChanges ? ` (${text('MODIFIED')})` : ''}`}>
      {draft.orderItems.map((line, position) => (
        <OrderProductItem
          key={keys[position]}
          {...controls}
          product={line}
          itemIndex={position}
          mostPieces={mostPiecesOf(order, draft, position)}
          toggleSaleDialog={
            line.isKirovoFundedOffer ? () => page.openDialog({ kind: 'flash sale' }) : undefined
          }
          handleEditProduct={() => page.openDialog({ kind: 'price', position, isNewlyAdded: false })}
          handleReplaceProductReq={() => page.openDialog({ kind: 'product search', position })}
          productReplaced={isPartOfReplacement(draft, position)}
        />
      ))}
      {gifts?.map((gift) => (
        <View key={gift.id} style={styles.gift}>
          <AppImage
            source={gift.image}
            label=""
            placeholder={Kirovo.productPlaceholder}
            style={looks.productImage}
          />
          <AppText size="MD" style={looks.flex}>
            {gift.name}
          </AppText>
          <AppText size="MD" weight="BLACK" color="BLUE">
            FREE
          </AppText>
        </View>
      ))}
      {isEditable(order) && draft.newlyAddedProducts.length > 0 && (
        <View style={looks.borderTop}>
          {draft.newlyAddedProducts.map((line, position) => (
            <OrderProductItem
              key={line.retailerProductId}
              {...controls}
              product={line}
              itemIndex={position}
              newlyAddedProduct
              handleEditProduct={() => page.openDialog({ kind: 'price', position, isNewlyAdded: true })}
            />
          ))}
        </View>
      )}
      {isEditable(order) && (
        <View style={styles.links}>
          <Touchable disabled={isLocked} style={styles.add} onPress={addProductsPress}>
            <AppText size="SM" weight="BLACK" color={isLocked ? 'GREY' : 'BLUE'}>
              {`+  ${text('ADD_PRODUCTS')}`}
            </AppText>
          </Touchable>
          {canRemoveNothing && (
            <LineLink label={text('REJECT')} color="RED" disabled={isLocked} onPress={rejectPress} />
          )}
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  gift: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], paddingVertical: SPACERS[2] },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACERS[6] },
  add: { minHeight: 44, justifyContent: 'center', borderRadius: 4 },
});
