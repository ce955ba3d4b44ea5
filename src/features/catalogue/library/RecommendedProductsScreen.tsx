import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { BackArrowIcon } from '@/ui/drawings/BackArrowIcon';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { Page } from '@/ui/Page';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { commonStyles } from '@/ui/styles/commonStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useLeave } from '@/ui/useLeave';
import { useText } from '@/ui/useText';
import { SearchBand } from '../header/SearchBand';
import { trackedOn } from '../trackedOn';
import { LibraryRows } from './LibraryRows';
import { searchPlaceholder } from './libraryPages';
import { useRecommendedProducts } from './useRecommendedProducts';

const tracked = trackedOn(screenNames.PRODUCTS);

/** All recommended products of one category. */
export function RecommendedProductsScreen() {
  const { heading = '', categoryId = '', parentScreen } = useRouteParams<'RecommendedProducts'>();
  const navigator = useNavigator();
  const text = useText();
  const products = useRecommendedProducts(categoryId, heading, parentScreen);
  const { list, setConfirmationDialog } = products;
  const productCount = list.count ?? 0;
  useLeave(categoryId === '', 'SmartCatalogues');

  return (
    <Page
      header={
        <View style={[commonStyles.header, styles.header]}>
          <Touchable
            aria-label={text('BACK')}
            style={styles.back}
            onPress={tracked(buttonNames.SMART_CATALOGUE, () => backHandler(navigator, 'SmartCatalogues'))}
          >
            <BackArrowIcon color={COLORS.WHITE} />
          </Touchable>
          <AppText
            role="heading"
            aria-level={1}
            weight="BOLD"
            color="WHITE"
            numberOfLines={1}
            style={styles.title}
          >
            {heading}
          </AppText>
          {list.count !== null && (
            <AddAllPill
              hasAll={products.hasAll}
              onPress={tracked(buttonNames.ADD_PRODUCT_CONFIRMATION, () => setConfirmationDialog(true))}
            />
          )}
        </View>
      }
    >
      <SearchBand
        placeholder={text(searchPlaceholder(parentScreen))}
        onPress={tracked(buttonNames.SEARCH_RECOMMENDED_PRODUCTS, () =>
          navigator.navigate('SearchRecommendedProducts', { parentScreen }),
        )}
      />
      <LibraryRows list={list} empty={text('NO_PRODUCTS_FOUND')} />
      <NoticeDialog
        show={products.confirmationDialog}
        heading={text('ADD_PRODUCT_CONFIRMATION', { productCount })}
        backdropTappable={false}
        isBusy={products.isSubmitting}
        buttons={[
          {
            label: text('GO_BACK'),
            onPress: tracked(buttonNames.ADD_PRODUCT_CONFIRMATION, () => setConfirmationDialog(false)),
          },
          {
            label: text('ADD_BTN'),
            color: 'BLUE',
            onPress: tracked(buttonNames.ADD_ALL_PRODUCTS, products.addAllProducts),
          },
        ]}
        onClose={() => setConfirmationDialog(false)}
      >
        {text('ADD_PRODUCT_CONFIRMATION_SUBHEADING', { productCount, categoryName: heading })}
      </NoticeDialog>
    </Page>
  );
}

function AddAllPill({ hasAll, onPress }: { hasAll: boolean; onPress: () => void }) {
  const text = useText();
  if (!hasAll) {
    return (
      <Button
        label={text('ADD_ALL')}
        Icon={PlusIcon}
        textStyles={{ size: 'SM', weight: 'BLACK' }}
        style={styles.pill}
        onPress={onPress}
      />
    );
  }
  return (
    <Touchable disabled style={[styles.pill, styles.added]}>
      <AppText size="SM" weight="BLACK" color="BLACK_LIGHTER">
        {text('ADDED').toUpperCase()}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { paddingLeft: SPACERS[1] },
  back: { padding: 10, borderRadius: 22 },
  title: { flex: 1, marginRight: SPACERS[2] },
  pill: { minHeight: 36, gap: SPACERS[1], paddingHorizontal: SPACERS[3], borderRadius: 18 },
  added: { justifyContent: 'center', backgroundColor: COLORS.GREY_LIGHT },
});
