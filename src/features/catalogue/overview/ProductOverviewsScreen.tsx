import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { OUT_OF_STOCK } from '@/core/api/types/catalogue';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { Spinner } from '@/ui/Spinner';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StoreProductCard } from '../card/StoreProductCard';
import { ArchivePicture } from '../drawings/ArchivePicture';
import { CategoryStrip, type CategoryStripHandle } from '../header/CategoryStrip';
import { ProductsHeader } from '../header/ProductsHeader';
import { SearchBand } from '../header/SearchBand';
import { StripTile } from '../header/StripTile';
import { useSections } from '../sections/useSections';
import { CategoryBlocks } from './CategoryBlocks';
import { NoProducts } from './NoProducts';
import { OutOfStockList } from './OutOfStockList';
import { useProductOverviews } from './useProductOverviews';

const SCREEN = screenNames.PRODUCTS;

/** The shop's products by category, including the out-of-stock and the archived ones. */
export function ProductOverviewsScreen() {
  const text = useText();
  const hasAddedProducts = useMain(
    ({ profile }) => !!(profile?.setupCompleted || profile?.setupStages?.productAdd),
  );

  return (
    <Page
      ground="GREY_LIGHTER"
      header={
        <ProductsHeader
          title={text('MY_PRODUCTS')}
          onBack={() => trackTap({ button: buttonNames.GO_BACK, screen: SCREEN })}
        />
      }
    >
      {hasAddedProducts ? <ProductOverviews /> : <NoProducts />}
    </Page>
  );
}

function ProductOverviews() {
  const navigator = useNavigator();
  const text = useText();
  const shop = useProductOverviews();
  const { categories, category, archived, archive, reloadCounts, onUnarchived } = shop;
  const categoryId = category && String(category.categoryId);
  const blocks = useMain((main) => (categoryId ? main.productOverview[categoryId]?.results : undefined));
  const sections = useSections(categoryId, blocks ?? [], shop.sectionName);
  const archivedCount = archive.count ?? 0;
  const hasArchive = archivedCount > 0;

  const strip = useRef<CategoryStripHandle>(null);
  useEffect(() => {
    if (categoryId !== undefined) strip.current?.scrollToCategory(categoryId);
  }, [categoryId]);
  useEffect(() => {
    if (archived && hasArchive) strip.current?.scrollToEnd();
  }, [archived, hasArchive]);

  function openSearch() {
    navigator.navigate('ProductSearch', { categoryId });
    trackTap({ button: buttonNames.PRODUCT_SEARCH, screen: SCREEN });
  }

  function content() {
    if (archived) {
      return (
        <PagedList
          list={{ ...archive, reload: reloadCounts }}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            // The key keeps a press to its product when an answer removes the row under the finger.
            <StoreProductCard key={item.id} product={item} unArchiveProductSuccess={onUnarchived} />
          )}
        />
      );
    }
    if (categories?.length === 0) return <NoProducts />;
    if (!category) return <Spinner style={styles.spinner} />;
    if (categoryId === OUT_OF_STOCK) return <OutOfStockList reloadCounts={reloadCounts} />;
    return (
      <CategoryBlocks
        key={categoryId}
        category={category}
        sections={sections}
        reloadCounts={reloadCounts}
        onRemovalStarted={shop.onDeleteSubCategory}
      />
    );
  }

  if (!categories) {
    return shop.hasFailed ? (
      <ErrorRetry showImage handleRetry={reloadCounts} />
    ) : (
      <Spinner style={styles.spinner} />
    );
  }
  if (categories.length === 0 && !hasArchive) return <NoProducts />;
  return (
    <>
      <SearchBand placeholder={text('SEARCH_MY_PRODUCTS')} onPress={openSearch} />
      <CategoryStrip
        ref={strip}
        categories={categories}
        selectedCategory={categoryId}
        showLabels={sections.showCategoryLabel}
        onSelectCategory={shop.handleChangeCategory}
        footer={
          hasArchive && (
            <StripTile
              label={text('ARCHIVE')}
              count={archivedCount}
              picture={<ArchivePicture />}
              isSelected={archived}
              showLabel={sections.showCategoryLabel}
              onPress={shop.showArchive}
            />
          )
        }
      />
      {content()}
    </>
  );
}

const styles = StyleSheet.create({ spinner: { padding: SPACERS[6] } });
