import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryId } from '@/core/api/types/catalogue';
import { engagementEvents } from '@/core/services/eventNames';
import { CategoryGridModal } from '@/features/catalogue';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { PagedList } from '@/ui/PagedList';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { DetailPage } from '../common/DetailPage';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { TOP_PRODUCTS_SECTION, TopProductSoldRow } from './TopProductSoldRow';
import { useTopProductsSold } from './useTopProductsSold';

export function AnalyticsTopProductsSoldScreen() {
  const text = useText();
  const track = useAnalyticsEvents();
  const { categories, selectedCategory, setCategory, products, loadingCategories, categoriesFailure, retry } =
    useTopProductsSold();
  const [showCategorySelector, setShowCategorySelector] = useState(false);

  function openCategories() {
    setShowCategorySelector(true);
    track(engagementEvents.ANALYTICS_CATEGORY_FILTER_CLICKED, { SectionName: TOP_PRODUCTS_SECTION });
  }

  function pick(categoryId: CategoryId) {
    setCategory(categoryId);
    track(engagementEvents.ANALYTICS_CATEGORY_FILTER_SELECTED, {
      SectionName: TOP_PRODUCTS_SECTION,
      Category_Selected: categoryId,
    });
  }

  return (
    <DetailPage
      title={text('TOP_PRODUCTS_SOLD')}
      screen="Top Product Sold"
      isLoading={loadingCategories}
      hasFailed={categoriesFailure}
      onRetry={retry}
    >
      {selectedCategory && (
        <>
          <Touchable style={styles.bar} onPress={openCategories}>
            <AppText weight="BOLD" color="BLUE" style={styles.category}>
              {selectedCategory.displayName}
            </AppText>
            <ChevronDownIcon width={20} height={20} color={COLORS.BLUE} />
          </Touchable>
          <PagedList
            // A new list for each category starts at the top.
            key={selectedCategory.categoryId}
            list={products}
            keyExtractor={({ retailerProductId }) => String(retailerProductId)}
            renderItem={({ item }) => <TopProductSoldRow item={item} />}
            ItemSeparatorComponent={Gap}
            empty={text('NO_PRODUCTS_FOUND')}
          />
          <CategoryGridModal
            show={showCategorySelector}
            heading={text('PRIMARY_CATEGORY')}
            closeButton
            categories={categories}
            setCategory={pick}
            onClose={() => setShowCategorySelector(false)}
          />
        </>
      )}
    </DetailPage>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    minHeight: 48,
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  category: { flexShrink: 1 },
  gap: { height: SPACERS[2] },
});
