import { StyleSheet, View } from 'react-native';
import type { BrandProduct } from '@/core/api/types/marketplace';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { DeleteIcon } from '@/ui/drawings/DeleteIcon';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { TextField } from '@/ui/form/FormField';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CartDialog } from './CartDialog';
import { useCartProduct } from './useCartProduct';

interface Props {
  product: BrandProduct & { quantity?: number };
  /** Shows the product's own quantity, read-only. Used for the products of an order. */
  isDisableCartActions?: boolean;
}

/** Adds a product to the brand cart, changes its quantity or removes it. */
export function CartQuantityControl({ product, isDisableCartActions = false }: Props) {
  if (!isDisableCartActions) return <CartActions product={product} />;
  return (
    <View style={[styles.pill, styles.readOnly]}>
      <AppText size="SM" weight="BLACK" color="BLACK_LIGHTER">{`QTY: ${product.quantity ?? 0}`}</AppText>
    </View>
  );
}

function CartActions({ product }: Props) {
  const text = useText();
  const cart = useCartProduct(product);
  const name = product.name ?? '';
  const minimum = product.minimumOrderQuantity ?? 0;
  const isTooFew = Number(cart.typed) < minimum;

  return (
    <View style={styles.control}>
      {cart.quantity === 0 ? (
        <Touchable style={styles.pill} onPress={cart.edit}>
          <AppText size="SM" weight="BLACK" color="PINK">
            {text('BUY_NOW').toUpperCase()}
          </AppText>
        </Touchable>
      ) : (
        <>
          <Touchable
            aria-label={`${text('EDIT')}: ${cart.quantity}`}
            disabled={cart.isBusy}
            style={styles.pill}
            onPress={cart.edit}
          >
            <EditIcon width={16} height={16} color={COLORS.PINK} />
            <AppText size="SM" weight="BLACK" color="PINK">
              {cart.quantity}
            </AppText>
          </Touchable>
          <Touchable
            aria-label={text('REMOVE')}
            disabled={cart.isBusy}
            style={styles.remove}
            onPress={cart.askToDelete}
          >
            <DeleteIcon width={20} height={20} color={COLORS.RED} />
          </Touchable>
        </>
      )}

      <CartDialog show={cart.mode === 'EDIT'} title={name} onClose={cart.close}>
        <View style={styles.facts}>
          <AppText size="SM">{`MRP:\u00a0\u00a0${rupees(product.retailPrice)}`}</AppText>
          <AppText size="SM">{`SP:\u00a0\u00a0${rupees(product.wholeSalePrice)}`}</AppText>
          <AppText size="SM">{`Min Qty:\u00a0\u00a0${minimum}`}</AppText>
        </View>
        <TextField
          placeholder="Enter Qty"
          keyboardType="phone-pad"
          maxLength={3}
          value={cart.typed}
          onChangeText={cart.type}
        />
        <Button
          color="BLUE"
          label={text('SAVE_BTN').toUpperCase()}
          disabled={cart.typed === '' || isTooFew}
          isBusy={cart.isBusy}
          onPress={() => cart.submitCartProduct()}
        />
        {isTooFew && (
          <AppText
            size="SM"
            color="BLUE_LIGHT"
          >{`quantity should not be less than \u00a0${minimum}`}</AppText>
        )}
      </CartDialog>

      <CartDialog show={cart.mode === 'DELETE'} title={name} onClose={cart.close}>
        <AppText size="MD" weight="BLACK" align="center">
          {text('ARE_YOU_SURE_WANT_TO_DELETE_PRODUCT_FROM_CART')}
        </AppText>
        <Button
          color="RED"
          label={text('DELETE').toUpperCase()}
          isBusy={cart.isBusy}
          onPress={() => cart.submitCartProduct(true)}
        />
      </CartDialog>

      <CartDialog show={cart.isAsking} title={text('ARE_YOU_SURE')} onClose={cart.keepCart}>
        <AppText size="MD">{cart.question}</AppText>
        <Button
          color="BLUE"
          label={text('REPLACE').toUpperCase()}
          isBusy={cart.isBusy}
          onPress={cart.replace}
        />
      </CartDialog>
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[1],
    minWidth: 64,
    minHeight: 40,
    paddingHorizontal: SPACERS[2],
    borderWidth: 1,
    borderRadius: SPACERS[2],
    borderColor: COLORS.PINK,
  },
  readOnly: { minHeight: 28, borderColor: COLORS.GRAY },
  remove: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: SPACERS[2] },
});
