import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppHeader } from '@/ui/AppHeader';
import { useText } from '@/ui/useText';
import { LibrarySearch } from './LibrarySearch';
import { recommendedPage, searchPlaceholder } from './libraryPages';

/** Finds products among those that are recommended to the shop. */
export function SearchRecommendedProductsScreen() {
  const { parentScreen } = useRouteParams<'SearchRecommendedProducts'>();
  const navigator = useNavigator();
  const text = useText();
  return (
    <>
      <AppHeader
        screen={screenNames.PRODUCTS}
        pageTitle="Search Recommended Product"
        onPageBack={() => backHandler(navigator)}
      />
      <LibrarySearch
        placeholder={text(searchPlaceholder(parentScreen))}
        load={(searchText, { page }, signal) => recommendedPage(page, { searchText }, parentScreen, signal)}
        describe={(title) => ({ title, source: 'Add Product' })}
      />
    </>
  );
}
