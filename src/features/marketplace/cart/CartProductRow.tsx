import { StyleSheet, View } from 'react-native';
import type { Id } from '@/core/api/services';
import type { CartProduct } from '@/core/api/types/marketplace';
import { rupees } from '@/core/helpers/rupees';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { Group } from '@/ui/Group';
import { SPACERS } from '@/ui/theme';
import { CartQuantityControl } from './CartQuantityControl';

interface Props {
  product: CartProduct & { brandId: Id };
  isOrderDetailsProduct?: boolean;
}

/** A product of the cart or of an order. */
export function CartProductRow({ product, isOrderDetailsProduct = false }: Props) {
  const styles = useCartProductRowStyles();
  return (
    <Group name={product.name} style={styles.row}>
      <AppImage
        source={product.imageUrl || product.image}
        label=""
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.words}>
        <AppText size="MD" weight="BOLD" numberOfLines={2}>
          {product.name}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHT">{`MRP:\u00a0 ${rupees(product.retailPrice)}`}</AppText>
        <AppText size="SM" color="BLACK_LIGHT">{`SP:\u00a0 ${rupees(product.wholeSalePrice)}`}</AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {product.measurementDisplayText}
        </AppText>
      </View>
      <View style={styles.total}>
        <AppText size="MD" weight="BOLD">
          {rupees(product.totalPrice)}
        </AppText>
        <CartQuantityControl
          product={{ ...product, id: product.productId }}
          isDisableCartActions={isOrderDetailsProduct}
        />
      </View>
    </Group>
  );
}

const looks = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACERS[2], paddingVertical: SPACERS[2] },
  picture: { width: 60, height: 64 },
  words: { flex: 1 },
  total: { alignItems: 'flex-end', gap: SPACERS[2] },
});
const useCartProductRowStyles = () => looks;
