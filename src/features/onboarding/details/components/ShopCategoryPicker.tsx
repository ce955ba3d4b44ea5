import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ShopCategory } from '@/core/api/types/account';
import { Kirovo } from '@/core/constants/Kirovo';
import { AppImage } from '@/ui/AppImage';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { useCategoryGridStyles } from '@/ui/styles/useCategoryGridStyles';
import { Touchable } from '@/ui/Touchable';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** The narrowest window in which a tile has room for a word such as "ELECTRONICS" in the usual size. */
const WIDE_ENOUGH = 360;

interface Props {
  show: boolean;
  categories: ShopCategory[];
  onClose: () => void;
  setCategory: (id: number) => void;
  isLoading?: boolean;
  /** Set when the categories failed to load: loads them again. */
  onRetry?: () => void;
}

/** A sheet with the shop categories and their pictures. */
export function ShopCategoryPicker({ show, categories, onClose, setCategory, isLoading, onRetry }: Props) {
  const text = useText();
  return (
    <AppModal
      show={show}
      onClose={onClose}
      animationType="fade"
      closeButton
      heading={text('SELECT_SHOP_CATEGORY')}
      body={
        isLoading ? (
          <LoadingGrid />
        ) : onRetry ? (
          <ErrorRetry handleRetry={onRetry} showImage />
        ) : (
          <CategoryGrid
            categories={categories}
            onPick={(id) => {
              setCategory(id);
              onClose();
            }}
          />
        )
      }
    />
  );
}

function LoadingGrid() {
  const looks = useCategoryGridStyles();
  return <Spinner size={36} style={looks.padding4} />;
}

function CategoryGrid({ categories, onPick }: { categories: ShopCategory[]; onPick: (id: number) => void }) {
  const looks = useCategoryGridStyles();
  const { width } = useWindowDimensions();
  return (
    <ScrollView style={looks.modalContainer}>
      <View style={[looks.viewContainer, looks.padding4, styles.rows]}>
        {categories.map(({ id, displayName, image }) => (
          <Touchable key={id} style={looks.categoryView} onPress={() => onPick(id)}>
            <AppImage
              source={image}
              label=""
              placeholder={Kirovo.categoryPlaceholder}
              style={looks.imageView}
            />
            <AppText size={width < WIDE_ENOUGH ? 'XS' : 'SM'} align="center" style={styles.name}>
              {displayName}
            </AppText>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rows: { rowGap: SPACERS[4], paddingHorizontal: 0 },
  // Long words may use the gap between the tiles.
  name: { marginHorizontal: -SPACERS[1] },
});
