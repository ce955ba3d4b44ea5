import { useState } from 'react';
import { placesAutoComplete } from '@/core/api/deliveryApi';
import type { PlacePrediction } from '@/core/api/types/places';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { SEARCH_DELAY_MS } from '@/ui/form/SearchField';

/** The text of the search field and the places suggested for it. A failed search gives no suggestions. */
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
