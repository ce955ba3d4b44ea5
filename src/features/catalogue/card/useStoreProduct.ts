import { useState } from 'react';
import { OUT_OF_STOCK, type StoreProduct } from '@/core/api/types/catalogue';
import { useAskedFor } from '@/core/catalogue/changesInTurn';
import { useChangeProduct } from '@/core/catalogue/useChangeProduct';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { buttonNames, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { isDoubleTap } from '@/ui/secondTap';
import { openProductForm } from '../custom/productFormOpener';
import type { PatchVariants } from '../editSheet/useVariantEditor';
import { archiveEntries } from '../packs/archiveEntries';
import { afterSheets, useHoldsReloads } from '../sheetsAndReloads';
import { isInStock, isSingle, variantIdsOf } from './productStock';

const TRIES = 3;

type Updated = (updated: StoreProduct) => void;

/**
 * Called after changes made in the list's own rows. For changes from all screens, listen to `productChanged`.
 * Failures need no callback, because `useChangeProduct` shows them.
 */
export interface ProductCallbacks {
  inStockUpdateSuccess?: Updated;
  /** Called after the edit sheet, or the form of a custom product, has saved. */
  updateSuccess?: () => void;
  /** This and `unArchiveProductSuccess` are called once no edit sheet is open, so they may remove the row. */
  archiveProductSuccess?: Updated;
  unArchiveProductSuccess?: Updated;
}

const waits = (action?: Updated): Updated | undefined =>
  action && ((updated) => afterSheets(updated.id, () => action(updated)));

/** The actions of a product's row. Lists reuse their rows, so all state here includes the product's id. */
export function useStoreProduct(product: StoreProduct, callbacks: ProductCallbacks) {
  const { inStockUpdateSuccess, updateSuccess } = callbacks;
  const archiveProductSuccess = waits(callbacks.archiveProductSuccess);
  const unArchiveProductSuccess = waits(callbacks.unArchiveProductSuccess);
  const { id } = product;
  const navigator = useNavigator();
  const changeProduct = useChangeProduct();
  const [overlay, setOverlay] = useState<{ id: number; shown: 'edit' | 'warning' | null } | null>(null);
  if (overlay && overlay.id !== id) setOverlay(null);
  useHoldsReloads(overlay?.shown != null);
  // A change sends the prices and the stock of all packs, so it has to include the unanswered changes.
  const expected = useAskedFor()(product);

  const patchVariants: PatchVariants = async (variants, onSaved, onFailed) => {
    const updated = await changeProduct(product, variants, TRIES);
    if (updated) onSaved?.(updated);
    else onFailed?.();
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
      inStockUpdateSuccess,
    );
  }

  function switchStock() {
    if (isDoubleTap()) return;
    if (!isInStock(expected)) handleAllVariantsInStockStatus(true);
    else if (isSingle(product)) handleAllVariantsInStockStatus(false);
    else setOverlay({ id, shown: 'warning' });
  }

  function unArchiveProduct() {
    if (isDoubleTap()) return;
    patchVariants(archiveEntries(product, false), unArchiveProductSuccess);
  }

  function edit() {
    if (!product.isCustomProduct) return setOverlay({ id, shown: 'edit' });
    openProductForm(navigator, expected, { updateSuccess, archiveProductSuccess, unArchiveProductSuccess });
  }

  function hide(hidden: 'edit' | 'warning') {
    setOverlay((last) => (last?.id === id && last.shown === hidden ? { id, shown: null } : last));
  }

  return {
    isOutOfStockEntry: product.primaryCategoryId === OUT_OF_STOCK,
    /** The requested value while a change is unanswered. */
    shownInStock: isInStock(expected),
    switchStock,
    unArchiveProduct,
    edit,
    /** The sheet and the dialog are rendered only once one of them was opened, so that scrolling stays fast. */
    hasOverlay: overlay !== null,
    sheet: {
      show: overlay?.shown === 'edit',
      product: expected,
      patchVariants,
      unArchiveProduct,
      archiveProductSuccess,
      onSuccess: updateSuccess,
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
