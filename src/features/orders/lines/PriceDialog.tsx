import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderItem } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import type { AppTextInputHandle } from '@/ui/AppTextInput';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ActionButton } from '../components/ActionButton';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import { PriceField } from './PriceField';

interface Props {
  product: OrderItem;
  onClose: () => void;
  onUpdate: (sellingPrice: number) => void;
}

/** Changes the price of one piece of a product. */
export function PriceDialog({ product, onClose, onUpdate }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const field = useRef<AppTextInputHandle>(null);
  const [price, setPrice] = useState(String(product.sellingPrice ?? ''));
  return (
    <AppModal
      type={AppModalType.DIALOG}
      animationType="fade"
      closeButton
      style={{ modalContainer: styles.box }}
      onShow={() => field.current?.focus()}
      onClose={onClose}
      heading={
        <View style={styles.product}>
          <AppImage
            source={product.image}
            label=""
            placeholder={Kirovo.productPlaceholder}
            style={looks.productImage}
          />
          <AppText size="SM" weight="BLACK" style={looks.width180p}>
            {product.name || product.displayName}
          </AppText>
        </View>
      }
      body={
        <View style={styles.body}>
          <PriceField ref={field} label={`${text('SELLING_PRICE')} (₹)`} price={price} onChange={setPrice} />
          <View style={styles.button}>
            <ActionButton
              label={text('UPDATE')}
              disabled={price === ''}
              onPress={() => onUpdate(Number(price))}
            />
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  // A field doesn't widen its dialog on Android.
  box: { width: '80%' },
  product: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACERS[4], padding: SPACERS[4] },
  // A long label breaks, so that the field has room for the price.
  button: { flexShrink: 1 },
});
