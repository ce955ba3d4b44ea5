import { useState } from 'react';
import { OUT_OF_STOCK, type StoreProduct, type VariantPatch } from '@/core/api/types/catalogue';
import { errorToast } from '@/core/helpers/errorToast';
import { useRequestWithTries } from '@/core/hooks/useRequestWithTries';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { buttonNames, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { newPatchVariantsRequest, patchVariantsSuccess } from '@/core/state/actions';
import { useDispatch } from '@/core/state/hooks';
import type { PatchVariants } from '../editSheet/useVariantEditor';
import { findProduct } from '../findProduct';
import { archiveEntries } from '../packs/archiveEntries';
import { showsPatches } from '../packs/showsPatches';
import { withPatches } from '../packs/withPatches';
import { changesInTurn } from './changesInTurn';
import { isInStock, isSingle, variantIdsOf } from './productStock';

const TRIES = 3;

type Updated = (updated: StoreProduct) => void;

/** What a list hears of its rows. A change that failed for good has been told to the retailer already. */
export interface ProductCallbacks {
  inStockUpdateSuccess?: Updated;
  /** Runs in its place for a product of the out-of-stock list. */
  onUpdateInStockStatus?: (productId: number, inStock: boolean) => void;
  /** The edit sheet, or the form of a custom product, has saved. */
  updateSuccess?: Updated;
  /** That form has changed the stock or added variants without saving the prices. Left out: `updateSuccess`. */
  onVariantsChange?: Updated;
  archiveProductSuccess?: Updated;
  unArchiveProductSuccess?: Updated;
  /** A stock switch or a save has failed. */
  onFailure?: () => void;
}

/**
 * What a row does to its product. A list uses its rows again for other products, so whatever is kept here
 * names the product that it is about.
 */
export function useStoreProduct(product: StoreProduct, callbacks: ProductCallbacks) {
  const { inStockUpdateSuccess, onUpdateInStockStatus, updateSuccess, onFailure } = callbacks;
  const { archiveProductSuccess, unArchiveProductSuccess, onVariantsChange } = callbacks;
  const { id } = product;
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const request = useRequestWithTries();
  const [overlay, setOverlay] = useState<{ id: number; shown: 'edit' | 'warning' | null } | null>(null);
  if (overlay && overlay.id !== id) setOverlay(null);
  const [inTurn] = useState(changesInTurn);
  const [unanswered, setUnanswered] = useState<{ id: number; variants: VariantPatch[] }[]>([]);
  // The next change begins from what was asked for: it sends the prices and the stock of all packs.
  const expected = withPatches(
    product,
    unanswered.filter((change) => change.id === id).flatMap(({ variants }) => variants),
  );
  const isOutOfStockEntry = product.primaryCategoryId === OUT_OF_STOCK;

  async function save(variants: VariantPatch[], onSaved?: Updated, onFailed?: () => void) {
    const isSaved = await request<{ data: StoreProduct }>(
      TRIES,
      (success, failure) => newPatchVariantsRequest(id, variants, success, failure),
      ({ data }) => onSaved?.(data),
    );
    if (isSaved) return;
    // Any of the tries may have lost nothing but its answer.
    const found = await findProduct(id, [product.displayName]);
    if (found.ok && showsPatches(found.data, variants)) {
      dispatch(patchVariantsSuccess({ data: found.data }));
      return onSaved?.(found.data);
    }
    errorToast();
    onFailed?.();
  }

  const patchVariants: PatchVariants = (variants, onSaved, onFailed) => {
    const change = { id, variants };
    setUnanswered((all) => [...all, change]);
    inTurn(id, async () => {
      await save(variants, onSaved, onFailed);
      setUnanswered((all) => all.filter((each) => each !== change));
    });
  };

  function handleAllVariantsInStockStatus(inStock: boolean) {
    logEvent(engagementEvents.PRODUCT_AVAILABILITY_CHANGED, {
      status: inStock ? 'ON' : 'OFF',
      title: product.displayName,
      category: product.primaryCategory,
    });
    weLogEvent({
      BUTTON: buttonNames.PRODUCT_STOCK_STATUS_CHANGED,
      Page: screenNames.PRODUCTS,
      status: inStock,
    });
    patchVariants(
      variantIdsOf(product).map((variantId) => ({ id: variantId, inStock })),
      (updated) => {
        if (isOutOfStockEntry) onUpdateInStockStatus?.(id, inStock);
        else inStockUpdateSuccess?.(updated);
      },
      onFailure,
    );
  }

  function switchStock() {
    if (!isInStock(product)) handleAllVariantsInStockStatus(true);
    else if (isSingle(product)) handleAllVariantsInStockStatus(false);
    else setOverlay({ id, shown: 'warning' });
  }

  function unArchiveProduct() {
    patchVariants(archiveEntries(product, false), unArchiveProductSuccess);
  }

  function edit() {
    if (!product.isCustomProduct) return setOverlay({ id, shown: 'edit' });
    navigator.navigate('UpdateCustomProduct', {
      product: expected,
      updateSuccess,
      onVariantsChange: onVariantsChange ?? updateSuccess,
      archiveProductSuccess,
      unArchiveProductSuccess,
    });
  }

  function hide(hidden: 'edit' | 'warning') {
    setOverlay((last) => (last?.id === id && last.shown === hidden ? { id, shown: null } : last));
  }

  return {
    isOutOfStockEntry,
    /** While a change is on its way, the value that was asked for. */
    shownInStock: isInStock(expected),
    switchStock,
    unArchiveProduct,
    edit,
    /** Most rows are only scrolled past: their sheet and dialog cost nothing until one is opened. */
    hasOverlay: overlay !== null,
    sheet: {
      show: overlay?.shown === 'edit',
      product: expected,
      patchVariants,
      unArchiveProduct,
      archiveProductSuccess,
      onSuccess: updateSuccess,
      onFailure,
      onClose: () => hide('edit'),
    },
    warning: {
      show: overlay?.shown === 'warning',
      editView: edit,
      markAllVariantsOutOfStock: () => handleAllVariantsInStockStatus(false),
      onClose: () => hide('warning'),
    },
  };
}
