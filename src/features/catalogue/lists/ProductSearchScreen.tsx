import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { BackArrowIcon } from '@/ui/drawings/BackArrowIcon';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { SearchField } from '@/ui/form/SearchField';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { commonStyles } from '@/ui/styles/commonStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { StoreProductCard } from '../card/StoreProductCard';
import { ProductSearchIllustration } from '../drawings/ProductSearchIllustration';
import { EditStatusBar } from './EditStatusBar';
import { useProductSearch } from './useProductSearch';

/** Searches the shop's products. They can be edited directly in the results. */
export function ProductSearchScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { hasSearched, field, list, rowCallbacks, statusBar } = useProductSearch();

  function goBack() {
    backHandler(navigator);
    trackTap({ button: buttonNames.GO_BACK, screen: screenNames.PRODUCTS });
  }

  return (
    <Page
      isForm
      ground="GREY_LIGHTER"
      header={
        <View style={commonStyles.header}>
          <Touchable aria-label={text('BACK')} style={styles.back} onPress={goBack}>
            <BackArrowIcon color={COLORS.WHITE} />
          </Touchable>
          <SearchField
            autoFocus
            placeholder={text('SEARCH_ALL_ADDED_PRODUCTS')}
            style={commonStyles.flex1}
            {...field}
          />
        </View>
      }
    >
      <View style={commonStyles.flex1}>
        {hasSearched ? (
          <PagedList
            list={list}
            // What the retailer looks for is mostly among the first results, which come sooner with fewer rows below them.
            drawDistance={250}
            empty={text('NO_PRODUCTS_FOUND')}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <StoreProductCard product={item} {...rowCallbacks} />}
          />
        ) : (
          <EmptyBlock
            picture={<ProductSearchIllustration />}
            words={text('SEARCH_FOR_A_PARTICULAR_PRODUCT')}
          />
        )}
        <EditStatusBar {...statusBar} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: -SPACERS[3], marginRight: SPACERS[1], padding: 10, borderRadius: 22 },
});
