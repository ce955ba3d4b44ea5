import { libraryProduct } from '@/core/api/catalogueApi';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { AppHeader } from '@/ui/AppHeader';
import { useText } from '@/ui/useText';
import { PAGE_SIZE } from '../pageSize';
import { LibrarySearch } from './LibrarySearch';

const TITLE = 'Smart Catalogue';

/** Finds products in the whole library. */
export function LibraryProductSearchScreen() {
  const navigator = useNavigator();
  const text = useText();
  return (
    <>
      <AppHeader
        screen={screenNames.PRODUCTS}
        pageTitle={TITLE}
        videoHeading={TITLE}
        onPageBack={() => backHandler(navigator, 'SmartCatalogues')}
      />
      <LibrarySearch
        retriesAtEnd
        placeholder={text('SEARCH_SMART_CATALOGUE_PLACEHOLDER')}
        load={(searchText, { offset }, signal) =>
          libraryProduct('GET', { offset: String(offset), limit: PAGE_SIZE, searchText }, signal)
        }
        describe={(searchText) => ({ searchText, source: 'Products' })}
      />
    </>
  );
}
