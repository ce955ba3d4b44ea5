import { useState } from 'react';
import { bulkAddRecommendedCatagory } from '@/core/api/catalogueApi';
import { lookIfUnsure } from '@/core/api/failures';
import type { RecommendedProductsPage } from '@/core/api/types/catalogue';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { watchSession } from '@/core/session/watchSession';
import { trackProductsAdded, useProductAddStage } from '../productAddStage';
import { recommendedPage } from './libraryPages';
import { useLibraryList } from './useLibraryList';

const isAllAdded = ({ count, addedProductCount }: RecommendedProductsPage) =>
  count <= (addedProductCount ?? 0);

/** The recommended products of one category, and the way to add them all. */
export function useRecommendedProducts(categoryId: string | number, heading: string, parentScreen?: string) {
  const navigator = useNavigator();
  const isOpen = useIsOpen();
  const tellFailure = useFailureToast(heading);
  const { markProductAdd } = useProductAddStage();
  const { running, runAlone } = useOneAtATime<'adding'>();
  const [confirmationDialog, setConfirmationDialog] = useState(false);
  const [hasAll, setHasAll] = useState(false);

  const query = categoryId === '' ? null : { categoryId, parentScreen };
  const { list, reloadList } = useLibraryList(query, async (_, { page }, signal) => {
    const answer = await recommendedPage(page, { categoryId }, parentScreen, signal);
    if (answer.ok && !signal.aborted) setHasAll(isAllAdded(answer.data));
    return answer;
  });

  async function addAllProducts() {
    const { isSameShop } = watchSession();
    const written = await bulkAddRecommendedCatagory('POST', { categoryId });
    // Another shop tells nothing of what this one has got.
    if (!written.ok && !isSameShop()) return;
    const answer = await lookIfUnsure(written, () => recommendedPage(1, { categoryId }), isAllAdded);
    if (!answer.ok) return tellFailure();
    markProductAdd();
    trackProductsAdded({ type: 'Recommended Products' });
    setConfirmationDialog(false);
    // The retailer may have closed the dialog and gone on meanwhile.
    if (isOpen.current && navigator.isFocused()) backHandler(navigator, 'SmartCatalogues');
    else reloadList();
  }

  return {
    list,
    reloadList,
    hasAll,
    confirmationDialog,
    setConfirmationDialog,
    isSubmitting: running !== null,
    addAllProducts: () => runAlone('adding', addAllProducts),
  };
}
