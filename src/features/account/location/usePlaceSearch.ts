import { useState } from 'react';
import { placesAutoComplete } from '@/core/api/deliveryApi';
import type { PlacePrediction } from '@/core/api/types/places';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { SEARCH_DELAY_MS } from '@/ui/form/SearchField';

/** The search field's text, and the places suggested for it. A search that fails suggests nothing. */
export function usePlaceSearch() {
  const [searchText, setSearchText] = useState('');
  const [addresses, setAddresses] = useState<PlacePrediction[]>([]);
  const search = useLatestRequest();

  function handleChangeSearchText(typed: string) {
    setSearchText(typed);
    setAddresses([]);
    if (typed === '') return search.cancel();
    search.ask(
      (signal) => placesAutoComplete('GET', typed, signal),
      (answer) => answer.ok && setAddresses(answer.data.predictions),
      SEARCH_DELAY_MS,
    );
  }

  return { searchText, addresses, handleChangeSearchText };
}
