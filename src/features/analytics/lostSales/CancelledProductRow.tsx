import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnalyticsCancelledProduct } from '@/core/api/types/analytics';
import { useAskedFor } from '@/core/catalogue/changesInTurn';
import { Kirovo } from '@/core/constants/Kirovo';
import { engagementEvents } from '@/core/services/eventNames';
import { ProductVariantsEditSheet } from '@/features/catalogue';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { NO_PAGE, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import type { ProductChanges } from './useLostSales';

/** The name of the cancelled products in tracking events. */
export const CANCELLED_SECTION = 'Top Cancelled Products';

export function CancelledProductRow({
  item,
  patchProduct,
  unArchiveProduct,
}: ProductChanges & { item: AnalyticsCancelledProduct }) {
  const { line, flex1, paddingV1, cancelledProductImage } = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents(NO_PAGE);
  const [edit, setEdit] = useState(false);
  const { productId, productName, productImage, quantity, unitString, sellingPrice } = item;
  // While a change is being saved, show the new values, so that the next change starts from them.
  const product = useAskedFor()({
    id: productId,
    displayName: productName ?? '',
    imageUrl: productImage,
    variants: [],
    status: item.status,
    inStock: item.inStock === true,
    mrp: item.mrp ?? 0,
    mrpApplicable: item.mrpApplicable,
    sellingPrice: sellingPrice ?? 0,
    uom: unitString,
    unit: quantity,
  });

  function openEditView() {
    setEdit(true);
    track(engagementEvents.ANALYTICS_LOST_SALES_EDIT, {
      'Product Name': productName,
      'Product Amount': sellingPrice,
      'Total Product': quantity,
      Section: CANCELLED_SECTION,
    });
  }

  return (
    <View role="listitem" style={[line, paddingV1]}>
      <AppImage
        source={productImage}
        label=""
        placeholder={Kirovo.productPlaceholder}
        contentFit="contain"
        style={cancelledProductImage}
      />
      <View style={flex1}>
        <AppText size="SM" numberOfLines={1}>
          {productName}
        </AppText>
        <AppText size="SM" color="BLACK_LIGHTER">
          {`${quantity ?? ''} ${unitString ? `${unitString} ·` : ''} ₹${sellingPrice ?? 0}`}
        </AppText>
      </View>
      <Touchable style={styles.edit} onPress={openEditView}>
        <EditIcon width={12} height={12} color={COLORS.BLUE} />
        <AppText size="SM" weight="BOLD" color="BLUE">
          {text('EDIT').toUpperCase()}
        </AppText>
      </Touchable>
      <ProductVariantsEditSheet
        show={edit}
        isPriceRecommendation={false}
        product={product}
        patchVariants={(variants, onSuccess, onFailure) =>
          patchProduct(productId, variants, onSuccess, onFailure)
        }
        unArchiveProduct={() => unArchiveProduct(productId)}
        onClose={() => setEdit(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    minHeight: 32,
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.BLUE,
  },
});
