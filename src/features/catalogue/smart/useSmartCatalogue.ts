import { useEffect, useEffectEvent, useState } from 'react';
import { recommnededCatagory } from '@/core/api/recommendationApi';
import type { CategoryId } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnReturn } from '@/core/hooks/focus';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequest } from '@/core/hooks/useRequest';
import { useMain } from '@/core/state/hooks';
import { BULK_UPLOAD, CUSTOM_UPLOAD } from '../header/CategoryStrip';

/** The library's categories for the shop's type, the selected tile and its sections. */
export function useSmartCatalogue(addedProductOnly: boolean, askedCategory: CategoryId = '') {
  const storeTypeId = useMain((main) => main.profile?.storeType?.id);
  const isOpen = useIsOpen();
  const [selectedCategory, onChangeCategory] = useState(String(askedCategory));
  const [lastAsked, setLastAsked] = useState(askedCategory);
  if (lastAsked !== askedCategory) {
    setLastAsked(askedCategory);
    if (askedCategory !== '') onChangeCategory(String(askedCategory));
  }

  const [timesLoaded, setTimesLoaded] = useState(0);
  const categories = useRequest({
    query: { storeTypeId, addedProductOnly },
    load: (query, signal) => recommnededCatagory('GET', undefined, query, signal),
    onLoaded(list) {
      onChangeCategory((chosen) => chosen || String(list.categories[0]?.categoryId ?? ''));
      setTimesLoaded((times) => times + 1);
    },
    onFailure: () => errorToast(),
  });

  const hasSections =
    categories.data !== undefined && !['', BULK_UPLOAD, CUSTOM_UPLOAD].includes(selectedCategory);
  const overview = useRequest({
    query: hasSections ? { categoryId: selectedCategory, addedProductOnly } : null,
    load: ({ categoryId, ...query }, signal) => recommnededCatagory('GET', categoryId, query, signal),
    onFailure: () => errorToast(),
  });

  // After a reload of the categories, the sections of the selected tile are reloaded too.
  const reloadSections = useEffectEvent(() => overview.reload());
  useEffect(() => {
    if (timesLoaded > 1) reloadSections();
  }, [timesLoaded]);

  useOnReturn(() => (categories.data && selectedCategory ? overview.reload() : categories.reload()));

  return {
    categories,
    /** Null if no tile is selected, or one that isn't a category. */
    overview: hasSections ? overview : null,
    selectedCategory,
    onChangeCategory,
    reloadList() {
      if (isOpen.current) categories.reload();
    },
  };
}
