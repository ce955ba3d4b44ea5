import { StyleSheet, View, type ViewProps } from 'react-native';
import type { RecommendedCategoryOverview } from '@/core/api/types/catalogue';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { RecommendedProductItem } from '../library/RecommendedProductItem';
import { SeeAllPill } from '../sections/SeeAllPill';

const ROWS_SHOWN = 3;

export type SubCategory = RecommendedCategoryOverview['results'][number];

interface Props {
  section: SubCategory;
  reloadList: () => void;
  onSeeAll: () => void;
  onLayout: ViewProps['onLayout'];
}

/** A sub-category of the library with its first products. */
export function LibrarySection({ section, reloadList, onSeeAll, onLayout }: Props) {
  const text = useText();
  const { displayName, productCount, addedProductCount } = section;
  const products = section.products ?? [];
  const added = addedProductCount ? `  ·  ${addedProductCount} ${text('ADDED')}` : '';

  return (
    <View onLayout={onLayout} style={styles.place}>
      <View style={styles.section}>
        <View style={styles.heading}>
          <View style={styles.titles}>
            <AppText role="heading" aria-level={2} size="XREG" weight="BLACK" numberOfLines={1}>
              {displayName}
            </AppText>
            <AppText size="SM" color="BLACK_LIGHTER">
              {`${productCount ?? 0} ${text('PRODUCTS')} ${added}`}
            </AppText>
          </View>
          {productCount !== products.length && <SeeAllPill displayName={displayName} onPress={onSeeAll} />}
        </View>
        {products.slice(0, ROWS_SHOWN).map((product, index) => (
          <RecommendedProductItem key={product.id} product={product} index={index} reloadList={reloadList} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The gap has to be part of the measured height, except for the one point that `sectionEntries` adds.
  place: { paddingBottom: SPACERS[2] - 1, marginBottom: 1 },
  section: { paddingTop: SPACERS[6], backgroundColor: COLORS.WHITE },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], paddingHorizontal: SPACERS[4] },
  titles: { flex: 1 },
});
