import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CataloguingJobStatus, StoreProduct } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { useOnReturn } from '@/core/hooks/focus';
import { tries } from '@/core/hooks/tries';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { patchVariantsSuccess, productOverviewRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';
import { loadJobStatus } from '../discounts/cataloguingJobs';

const TRIES = 3;

/** The sub-categories of one category and the state of its jobs. It lasts as long as that category is selected. */
export function useCategoryOverview(categoryId: string) {
  const overview = useMain((main) => main.productOverview[categoryId]);
  const dispatch = useDispatch();
  const request = useRequestWithTries();
  /** The products that were saved since the overview was last asked for, which may answer with their old prices. */
  const savedSince = useRef<StoreProduct[]>([]);
  const latestStatus = useLatestRequest();
  const isSelected = useIsOpen();
  const [hasFailed, setHasFailed] = useState(false);
  const [catalogueJobsStatus, setCatalogueJobsStatus] = useState<CataloguingJobStatus | null>(null);

  function handleCatalogueOnCategory() {
    if (!isSelected.current) return;
    latestStatus.ask(
      (signal) => tries(TRIES, () => loadJobStatus(categoryId, signal)),
      (answer) => {
        setCatalogueJobsStatus(answer.ok ? answer.data : null);
        if (!answer.ok) errorToast();
      },
    );
  }

  async function productLoad() {
    setHasFailed(false);
    const saved: StoreProduct[] = [];
    savedSince.current = saved;
    const isLoaded = await request(TRIES, (onSuccess, onFailure) =>
      productOverviewRequest(categoryId, onSuccess, onFailure),
    );
    setHasFailed(!isLoaded);
    for (const data of saved) dispatch(patchVariantsSuccess({ data }));
    if (isLoaded) handleCatalogueOnCategory();
  }

  const begin = useEffectEvent(productLoad);
  useEffect(() => void begin(), []);
  useOnReturn(() => void productLoad());

  return {
    overview,
    hasFailed,
    catalogueJobsStatus,
    productLoad,
    noteSaved: (product: StoreProduct) => void savedSince.current.push(product),
    handleCatalogueOnCategory,
  };
}
