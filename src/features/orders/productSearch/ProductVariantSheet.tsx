import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PickedProduct, SearchProduct, ShopVariant } from '@/core/api/types/orders';
import { Kirovo } from '@/core/constants/Kirovo';
import { packSize } from '@/core/helpers/packSize';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { AppImage } from '@/ui/AppImage';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ActionButton } from '../components/ActionButton';
import { PackPrice } from './PackPrice';

interface Props {
  product: SearchProduct;
  variants: ShopVariant[];
  onClose: () => void;
  onAddProduct: (product: PickedProduct) => void;
}

/** Lets the retailer choose the pack size of a product. */
export function ProductVariantSheet({ product, variants, onClose, onAddProduct }: Props) {
  const text = useText();
  const [selectedVariant, setSelectedVariant] = useState(variants[0]);

  function select(variant: ShopVariant) {
    setSelectedVariant(variant);
    trackTap({
      button: buttonNames.UPDATE_SUGGESTED_PRODUCT_VARIANT,
      screen: screenNames.PRODUCTS,
      variantId: variant.retailerProductId,
    });
  }

  const heading = (
    <View style={styles.heading}>
      <AppImage
        source={product.image || product.imageUrl}
        label=""
        placeholder={Kirovo.productPlaceholder}
        contentFit="contain"
        style={styles.picture}
      />
      <AppText weight="BLACK" numberOfLines={1} role="heading" aria-level={2} style={styles.name}>
        {product.name || product.displayName}
      </AppText>
    </View>
  );
  const body = (
    <View style={styles.body}>
      <ScrollView role="radiogroup" style={styles.variants} keyboardShouldPersistTaps="handled">
        {variants.map((variant) => {
          const isSelected = variant === selectedVariant;
          const size = packSize(variant);
          return (
            <Touchable
              key={variant.retailerProductId}
              role="radio"
              aria-checked={isSelected}
              disabled={isSelected}
              style={styles.variant}
              onPress={() => select(variant)}
            >
              <RadioMarkIcon selected={isSelected} />
              {size !== '' && <AppText size="SM">{`${size} ·`}</AppText>}
              <PackPrice pack={variant} />
            </Touchable>
          );
        })}
      </ScrollView>
      <ActionButton
        label={text('ADD_PRODUCT')}
        onPress={() => selectedVariant && onAddProduct({ ...product, ...selectedVariant })}
      />
    </View>
  );
  return (
    <AppModal
      type={AppModalType.BOTTOM_SHEET}
      closeButton
      heading={heading}
      onClose={onClose}
      scrollsBody={false}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3], paddingRight: SPACERS[3] },
  picture: { width: 64, height: 64 },
  name: { flex: 1 },
  body: { flexShrink: 1, padding: SPACERS[4], gap: SPACERS[3] },
  variants: { flexGrow: 0 },
  variant: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: SPACERS[2] },
});
