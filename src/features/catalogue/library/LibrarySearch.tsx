import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { SEARCH_DELAY_MS, SearchField } from '@/ui/form/SearchField';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { ProductSearchIllustration } from '../drawings/ProductSearchIllustration';
import { LibraryRows } from './LibraryRows';
import { useCatalogueStyles } from './useCatalogueStyles';
import { type LoadLibraryPage, useLibraryList } from './useLibraryList';

const LONGEST_SEARCH = 20;

interface Props {
  placeholder: string;
  load: LoadLibraryPage<string>;
  /** Returns the details of the search event. */
  describe: (searchText: string) => TrackingRecord;
  /** If a further page has failed, scrolling to the end tries it again too, not only RETRY. */
  retriesAtEnd?: boolean;
}

/** A search field with results from the library. Nothing is loaded before the first keystroke. */
export function LibrarySearch({ placeholder, load, describe, retriesAtEnd = false }: Props) {
  const text = useText();
  const looks = useCatalogueStyles();
  const [searchText, setSearchText] = useState<string | null>(null);
  const [isTyping, setIsTyping] = useState(false);
  const list = useLibraryList(searchText, load, isTyping ? SEARCH_DELAY_MS : 0);
  const asksAgain = retriesAtEnd && list.status === 'failed' && list.rows.length > 0;

  function handleChangeSearch(typed: string) {
    setSearchText(typed);
    setIsTyping(true);
  }

  function notePause(searched: string) {
    setIsTyping(false);
    logEvent(
      searched ? engagementEvents.PRODUCT_SEARCHED : engagementEvents.EMPTY_SEARCH,
      describe(searched),
    );
  }

  return (
    <>
      <View style={styles.band}>
        <SearchField
          autoFocus
          placeholder={placeholder}
          maxLength={LONGEST_SEARCH}
          value={searchText ?? ''}
          onChangeText={handleChangeSearch}
          onSearch={notePause}
        />
      </View>
      <View style={looks.container}>
        {searchText === null ? (
          <EmptyBlock picture={<ProductSearchIllustration />} words={text('TYPE_PRODUCT_NAME')} />
        ) : (
          <LibraryRows
            list={asksAgain ? { ...list, loadMore: list.retry } : list}
            empty={searchText ? text('NO_PRODUCTS_FOUND') : null}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: SPACERS[4], paddingBottom: SPACERS[3], backgroundColor: COLORS.BLUE },
});
