import { useRef, useState } from 'react';
import { getPopularProducts } from '@/core/api/analyticsApi';
import { lookIfUnsure } from '@/core/api/failures';
import { catalogRecommendation } from '@/core/api/recommendationApi';
import type { AnalyticsPopularProduct } from '@/core/api/types/analytics';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequest } from '@/core/hooks/useRequest';
import { engagementEvents } from '@/core/services/eventNames';
import { watchSession } from '@/core/session/watchSession';
import { addVariants } from '@/features/catalogue';
import { useText } from '@/ui/useText';
import { NO_PAGE, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useRange } from '../common/useRange';
import { POPULAR_SECTION } from './PopularProductRow';

/** The popular products, and the adding of them. How far each has got is kept here: every reload draws new rows. */
export function usePopularProducts() {
  const track = useAnalyticsEvents(NO_PAGE);
  const isOpen = useIsOpen();
  const text = useText();
  const tellFailure = useFailureToast(text('POPULAR_PRODUCTS'));
  const query = useRange();
  const popularProducts = useRequest({
    query,
    load: (range, signal) => getPopularProducts('GET', range, signal),
  });
  const [adding, setAdding] = useState<number[]>([]);
  const running = useRef(new Set<number>());
  const inCatalogue = useRef(new Set<number>());

  /** Once only: after an acceptance that failed, the product is in the catalogue already. */
  async function addProductToCatalouge({ productId: id, displayName, mrp }: AnalyticsPopularProduct) {
    if (inCatalogue.current.has(id)) return true;
    // It would go on sale for nothing.
    if (!mrp) return false;
    const isAdded = await addVariants({ id, displayName: displayName ?? '' }, [
      { id, mrp, sellingPrice: mrp },
    ]);
    if (isAdded) inCatalogue.current.add(id);
    return isAdded;
  }

  async function patchCatalogRecommendation(id: number) {
    const answer = await lookIfUnsure(
      await catalogRecommendation('PATCH', id, { type: 'PRODUCT', status: 'ACCEPTED' }),
      () => getPopularProducts('GET', query),
      ({ results }) => results?.every(({ productId }) => productId !== id) === true,
    );
    return answer.ok;
  }

  async function add(product: AnalyticsPopularProduct) {
    const { productId, displayName, mrp } = product;
    if (running.current.has(productId)) return;
    running.current.add(productId);
    setAdding([...running.current]);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: POPULAR_SECTION,
      CTA_Clicked: 'ADD PRODUCT',
      Product_Name: displayName,
      MRP: mrp,
    });

    const { isSameShop } = watchSession();
    const isAdded = await addProductToCatalouge(product);
    // The acceptance would go to whichever shop is the chosen one.
    if (!isSameShop()) return;
    const isDone = isAdded && (await patchCatalogRecommendation(productId));
    running.current.delete(productId);
    setAdding([...running.current]);
    if (!isDone) tellFailure();
    else if (isOpen.current) popularProducts.retry();
  }

  return { popularProducts, adding, add };
}
