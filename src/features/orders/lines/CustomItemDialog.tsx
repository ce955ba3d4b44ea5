import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomOrderItem } from '@/core/api/types/orders';
import { AppImage } from '@/ui/AppImage';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { AppTextInput } from '@/ui/AppTextInput';
import { CameraBadgeIcon } from '@/ui/drawings/CameraBadgeIcon';
import { PictureIcon } from '@/ui/drawings/PictureIcon';
import { FormField } from '@/ui/form/FormField';
import { QuantityStepper } from '@/ui/QuantityStepper';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ActionButton } from '../components/ActionButton';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import { PriceField } from './PriceField';

interface Props {
  item: CustomOrderItem;
  isUploading: boolean;
  /** Called with the item as edited so far. */
  onPicture: (edited: CustomOrderItem) => void;
  onClose: () => void;
  onUpdate: (item: CustomOrderItem) => void;
}

/** Sets the price, unit and quantity of a custom item, which the customer described in words. */
export function CustomItemDialog({ item, isUploading, onPicture, onClose, onUpdate }: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const [price, setPrice] = useState(item.sellingPrice ? String(item.sellingPrice) : '');
  const [unitString, setUnitString] = useState(item.unitString ?? '');
  const [quantity, setQuantity] = useState(item.quantity);
  const customItemIncomplete = price === '' || unitString === '' || quantity === 0;
  const edited = { ...item, sellingPrice: Number(price), unitString, quantity };
  const unitLabel = `${text('UNIT')} (Kg/gms/ml)`;
  return (
    <AppModal
      type={AppModalType.DIALOG}
      animationType="fade"
      closeButton
      style={{ modalContainer: styles.box }}
      heading={text('CUSTOM_ITEM')}
      onClose={onClose}
      body={
        <View style={styles.body}>
          <Touchable
            aria-label={text('SELECT_A_PHOTO')}
            aria-busy={isUploading}
            disabled={isUploading}
            style={[looks.customItemImg, styles.frame]}
            onPress={() => onPicture(edited)}
          >
            {isUploading && <Spinner size={24} />}
            {!isUploading && item.url && (
              <AppImage source={item.url} label="" style={styles.picture} contentFit="contain" />
            )}
            {!isUploading && !item.url && <PictureIcon color={COLORS.GREY_LIGHT} />}
            {!isUploading && <CameraBadgeIcon style={looks.ovalCameraButton} />}
          </Touchable>
          <AppText size="SM" weight="BOLD" color="BLACK_LIGHTER" align="center">
            {item.displayName || item.name}
          </AppText>
          <View style={styles.row}>
            <PriceField
              label={`${text('SELLING_PRICE')} (${text('INCLUSIVE_OF_ALL_TAXES')})`}
              price={price}
              onChange={setPrice}
            />
          </View>
          <View style={styles.row}>
            <FormField label={unitLabel} labelSize="SM" style={styles.unit}>
              <AppTextInput aria-label={unitLabel} value={unitString} onChangeText={setUnitString} />
            </FormField>
            <View style={styles.quantity}>
              <AppText size="SM">{text('QTY')}</AppText>
              <View style={styles.stepper}>
                <QuantityStepper
                  quantity={quantity}
                  isMinusDisabled={quantity === 0}
                  onChange={setQuantity}
                />
              </View>
            </View>
          </View>
          <ActionButton
            label={text('UPDATE')}
            disabled={customItemIncomplete}
            onPress={() => onUpdate(edited)}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  // A field doesn't widen its dialog on Android.
  box: { width: '80%' },
  body: { padding: SPACERS[4], gap: SPACERS[4] },
  frame: { borderWidth: 1, borderColor: COLORS.GREY_LIGHT, borderRadius: 8 },
  picture: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACERS[2] },
  unit: { flex: 3 },
  quantity: { flex: 2, gap: SPACERS[1] },
  // As high as the field next to it.
  stepper: { height: 44 },
});
