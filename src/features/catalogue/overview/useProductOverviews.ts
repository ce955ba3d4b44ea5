import { useEffect, useEffectEvent, useState } from 'react';
import { OUT_OF_STOCK, type StoreCategories, type StoreProduct } from '@/core/api/types/catalogue';
import { useOnAppReturn, useOnReturn } from '@/core/hooks/focus';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { returnToTab } from '@/core/navigation/returnToTab';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { storeCategoryRequest } from '@/core/state/actions';
import { useMain } from '@/core/state/hooks';
import { without } from '../card/changedRows';
import { useShopProducts } from '../lists/useShopProducts';
import { afterSheets } from '../sheetsAndReloads';

const TRIES = 3;

/** The result of the last load of the categories. */
interface LastLoad {
  /** The category in the route at that time. If the list still lacks it, the shop doesn't have it. */
  wantedId: string | undefined;
  hasFailed: boolean;
}

/** The shop's categories and its archive. The route's parameters say which of them is shown. */
export function useProductOverviews() {
  const navigator = useNavigator();
  const params = useRouteParams<'ProductOverviews'>();
  const request = useRequestWithTries();
  const isOpen = useIsOpen();
  const categories = useMain((main) => main.storeCategories);
  const archive = useShopProducts({ status: 'ARCHIVED' });
  const [lastLoad, setLastLoad] = useState<LastLoad | null>(null);

  const archived = params.archived === true;
  const wantedId = archived || params.categoryId == null ? undefined : String(params.categoryId);
  const wanted = categories?.find(({ categoryId }) => String(categoryId) === wantedId);
  // Our list has the route's category, so it needs no reload, even if the category is removed later.
  if (wanted && lastLoad && lastLoad.wantedId !== wantedId) setLastLoad({ ...lastLoad, wantedId });
  // The route names a category that our list lacks: it may be new, so reload first.
  const isAwaited = wantedId !== undefined && !wanted && lastLoad?.wantedId !== wantedId;
  const category = archived || isAwaited ? undefined : (wanted ?? categories?.[0]);

  async function handleLoad(onLoaded?: (answer: { data: StoreCategories }) => void) {
    setLastLoad((last) => (last?.hasFailed && !categories ? null : last));
    const isLoaded = await request(categories?.length ? 1 : TRIES, storeCategoryRequest, onLoaded);
    setLastLoad({ wantedId, hasFailed: !isLoaded });
  }

  const reloadCounts = () => Promise.all([handleLoad(), archive.reload()]);
  useOnReturn(() => void reloadCounts());
  // The archive comes back up to date by itself. The category of a row whose sheet is open may be gone.
  useOnAppReturn(() => afterSheets('categories', () => void handleLoad()));

  const load = useEffectEvent(() => void handleLoad());
  useEffect(() => load(), []);
  const awaitedId = isAwaited && lastLoad !== null ? wantedId : undefined;
  useEffect(() => {
    if (awaitedId !== undefined) load();
  }, [awaitedId]);

  const shownId = category && String(category.categoryId);
  const isSettled = lastLoad?.hasFailed === false;
  useEffect(() => {
    if (isSettled && shownId !== undefined && shownId !== wantedId)
      navigator.setParams({ categoryId: shownId });
  }, [isSettled, shownId, wantedId, navigator]);

  const hasLeftArchive = archived && archive.status === 'ready' && archive.count === 0;
  useEffect(() => {
    if (hasLeftArchive) navigator.setParams({ archived: false });
  }, [hasLeftArchive, navigator]);

  function onUnarchived({ id }: StoreProduct) {
    archive.changeRows(without(id));
    void reloadCounts();
  }

  function onDeleteSubCategory() {
    void handleLoad(({ data }) => {
      if (data.results.length === 0 && isOpen.current && navigator.isFocused()) {
        returnToTab(navigator, 'ProductOfferHome');
      }
    });
  }

  return {
    categories,
    /** Undefined in the archive, and until the category is loaded. */
    category,
    archived,
    archive,
    hasFailed: lastLoad?.hasFailed === true,
    sectionName: params.sectionName,
    reloadCounts,
    handleChangeCategory(categoryId: string) {
      navigator.setParams({ categoryId, archived: false });
      // Products that were put back in stock still count as sold out.
      if (shownId === OUT_OF_STOCK) void handleLoad();
    },
    showArchive() {
      navigator.setParams({ categoryId: undefined, archived: true });
      void archive.reload();
    },
    onUnarchived,
    onDeleteSubCategory,
  };
}
