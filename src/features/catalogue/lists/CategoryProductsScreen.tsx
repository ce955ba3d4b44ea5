import { archiveChanged } from '@/core/catalogue/useChangeProduct';
import { errorToast } from '@/core/helpers/errorToast';
import { useSignal } from '@/core/helpers/signal';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { useLeave } from '@/ui/useLeave';
import { useText } from '@/ui/useText';
import { StoreProductCard } from '../card/StoreProductCard';
import { ProductsHeader } from '../header/ProductsHeader';
import { SearchBand } from '../header/SearchBand';
import { afterSheets } from '../sheetsAndReloads';
import { useShopProducts } from './useShopProducts';

/** All of the shop's products of one category or sub-category. */
export function CategoryProductsScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { category } = useRouteParams<'Product'>();
  const categoryId = category?.categoryId;
  const list = useShopProducts(categoryId === undefined ? null : { categoryId: String(categoryId) }, {
    firstPageTries: 3,
    onFirstPageFailure: errorToast,
  });
  useSignal(archiveChanged, () => afterSheets('products', list.reload));
  useOnReturn(() => trackScreenLoad(screenNames.PRODUCTS));
  useLeave(categoryId === undefined, 'ProductOverviews');

  function openSearch() {
    navigator.navigate('ProductSearch', { categoryId });
    trackTap({ button: buttonNames.PRODUCT_SEARCH, screen: screenNames.PRODUCT, categoryId });
  }

  return (
    <Page
      ground="GREY_LIGHTER"
      header={
        <ProductsHeader
          title={category?.displayName || text('PRODUCTS')}
          showImpNavigations={false}
          onBack={() => trackTap({ button: buttonNames.GO_BACK, screen: screenNames.PRODUCTS })}
        />
      }
    >
      <SearchBand placeholder={text('SEARCH_ALL_ADDED_PRODUCTS')} onPress={openSearch} />
      <PagedList
        list={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <StoreProductCard product={item} />}
      />
    </Page>
  );
}
