import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { OrderItem } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useOrderDetailsStyles } from '../details/useOrderDetailsStyles';
import { lineKeys } from '../lines/orderLines';

const LIST_SHARE = 0.6;

interface Props {
  show: boolean;
  products?: OrderItem[];
  /** Product ids, in the order in which they were chosen. */
  chosen: number[];
  isSubmitting: boolean;
  onChoose: (chosen: number[]) => void;
  onClose: () => void;
  onSubmit: () => void;
}

/** Asks which products of the order are out of stock. */
export function OutOfStockProductsSheet({
  show,
  products = [],
  chosen,
  isSubmitting,
  onChoose,
  onClose,
  onSubmit,
}: Props) {
  const text = useText();
  const looks = useOrderDetailsStyles();
  const { height } = useWindowDimensions();
  const outOfStock = text('OUT_OF_STOCK');
  const keys = lineKeys(products);
  const [before, after] = text('SELECT_OUT_OF_STOCK_PRODUCTS', { status: outOfStock }).split(outOfStock);

  function toggle(id: number) {
    onChoose(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  }

  const heading = (
    <AppText size="XREG" weight="BOLD" role="heading" aria-level={2}>
      {before}
      <AppText size="XREG" weight="BOLD" color="RED">
        {outOfStock}
      </AppText>
      {after}
    </AppText>
  );
  const body = (
    <View style={styles.body}>
      <ScrollView style={{ maxHeight: height * LIST_SHARE }} contentContainerStyle={styles.list}>
        {products.map(({ retailerProductId, name, image, measurement }, index) => {
          const isChosen = chosen.includes(retailerProductId);
          return (
            <Touchable
              key={keys[index]}
              role="checkbox"
              aria-checked={isChosen}
              disabled={isSubmitting}
              style={[styles.row, isChosen && styles.chosenRow]}
              onPress={() => toggle(retailerProductId)}
            >
              <AppImage
                source={image}
                label=""
                placeholder={Kirovo.productPlaceholder}
                contentFit="contain"
                style={looks.displayImage}
              />
              <View style={styles.words}>
                <AppText size="MD" weight="BOLD">
                  {name}
                </AppText>
                {measurement && (
                  <AppText size="SM">{`${measurement.value ?? ''}${measurement.unit ?? ''}`}</AppText>
                )}
              </View>
              <AppText
                size="SM"
                color={isChosen ? 'RED' : 'BLACK_LIGHTER'}
                align="right"
                style={styles.status}
              >
                {outOfStock}
              </AppText>
              <RadioMarkIcon selected={isChosen} color={COLORS.RED} />
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <Touchable disabled={isSubmitting} style={looks.cancelButton} onPress={onClose}>
          <AppText weight="BLACK" color="BLUE" align="center">
            {text('CANCEL').toUpperCase()}
          </AppText>
        </Touchable>
        <Button
          color="BLUE"
          textStyles={{ weight: 'BLACK' }}
          style={chosen.length > 0 ? looks.submitButton1 : looks.submitButton2}
          label={text('SUBMIT').toUpperCase()}
          disabled={chosen.length === 0}
          isBusy={isSubmitting}
          onPress={onSubmit}
        />
      </View>
    </View>
  );
  return (
    <AppModal
      show={show}
      type={AppModalType.BOTTOM_SHEET}
      animationType="fade"
      heading={heading}
      closeButton
      isBorderUnderHeading={false}
      backdropTappable={!isSubmitting}
      scrollsBody={false}
      onClose={onClose}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  list: { gap: SPACERS[2], paddingHorizontal: SPACERS[4] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[2],
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    borderRadius: 16,
  },
  chosenRow: { borderColor: COLORS.RED },
  words: { flex: 1 },
  status: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: SPACERS[4], padding: SPACERS[4] },
});
