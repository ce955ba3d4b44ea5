import { StyleSheet, View } from 'react-native';
import type { OrderItem } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { rupees } from '@/core/helpers/rupees';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';

/** A product of a bonus order. It can't be edited. */
export function BonusOrderProductRow({ product }: { product: OrderItem }) {
  const { name, image, measurement, quantity, sellingPrice } = product;
  const isMissing = product.tag === 'MARKED_UNSERVICEABLE';
  return (
    <View style={styles.row}>
      <AppImage
        source={image}
        label=""
        placeholder={Kirovo.productPlaceholder}
        contentFit="contain"
        style={[styles.picture, isMissing && styles.missingPicture]}
      />
      <View style={styles.lines}>
        <AppText
          size="SM"
          weight="BOLD"
          color={isMissing ? 'GREY_LIGHT_3' : 'BLACK'}
          style={isMissing && styles.missingName}
        >
          {name}
        </AppText>
        {measurement && (
          <AppText size="SM" color={isMissing ? 'GREY_LIGHT_3' : 'BLACK_LIGHTER'}>
            {`${measurement.value ?? ''}${measurement.unit || 'Unit'}`}
          </AppText>
        )}
      </View>
      <AppText size="SM" weight="BLACK" align="right" color={isMissing ? 'GREY_LIGHT_3' : 'BLACK'}>
        {`${quantity} x ${rupees(sellingPrice)}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3], paddingVertical: SPACERS[2] },
  picture: { width: 48, height: 48 },
  missingPicture: { opacity: 0.3, borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  lines: { flex: 1 },
  missingName: { textDecorationLine: 'line-through' },
});
