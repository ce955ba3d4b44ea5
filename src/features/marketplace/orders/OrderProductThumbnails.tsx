import { StyleSheet, View } from 'react-native';
import type { BrandOrder } from '@/core/api/types/marketplace';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { useText } from '@/ui/useText';

const CELLS = 4;

/** The pictures of an order's first products in a 2×2 grid; the last cell counts the remaining products. */
export function OrderProductThumbnails({ productImages }: { productImages: BrandOrder['products'] }) {
  const text = useText();
  const styles = useOrderProductThumbnailsStyles();
  const all = productImages ?? [];
  if (all.length <= 1)
    return <AppImage source={all[0]?.image} label="" contentFit="contain" style={styles.square} />;

  const shown = all.length > CELLS ? all.slice(0, CELLS - 1) : all;
  return (
    <View style={[styles.square, styles.grid]}>
      {shown.map(({ productId, image }) => (
        <AppImage key={productId} source={image} label="" contentFit="contain" style={styles.cell} />
      ))}
      {shown.length < all.length && (
        <View style={[styles.cell, styles.more]}>
          <AppText size="SM" weight="BLACK">{`+${all.length - shown.length}`}</AppText>
          <AppText size="XXS" numberOfLines={1}>
            {text('MORE').toUpperCase()}
          </AppText>
        </View>
      )}
    </View>
  );
}

const looks = StyleSheet.create({
  square: { width: 80, height: 80 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: 40, height: 40 },
  more: { alignItems: 'center', justifyContent: 'center' },
});
const useOrderProductThumbnailsStyles = () => looks;
