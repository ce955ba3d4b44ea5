import { useState } from 'react';
import type { StoreProduct, StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';
import { hasLowSellingPrice } from '../dialogs/hasLowSellingPrice';
import { archiveEntries } from '../packs/archiveEntries';
import type { PriceField } from '../packs/isPriceText';
import { checked, draftsOf, pricePatchOf, type VariantDraft, withTypedPrice } from './variantDrafts';

const SCREEN = screenNames.PRODUCTS;

export type EditedProduct = StoreProductVariant &
  Pick<StoreProduct, 'displayName' | 'imageUrl' | 'variants' | 'status'>;

/** Sends the changes and calls one of the callbacks. This function also shows the toast after a failure. */
export type PatchVariants = (
  variants: VariantPatch[],
  onSuccess?: (updated: StoreProduct) => void,
  onFailure?: () => void,
) => void;

export interface VariantEditorProps {
  /** If its `status` is "ARCHIVED", the sheet only offers to unarchive the product. */
  product: EditedProduct;
  patchVariants: PatchVariants;
  unArchiveProduct: () => void;
  archiveProductSuccess?: (updated: StoreProduct) => void;
  onSuccess?: (updated: StoreProduct) => void;
  onFailure?: () => void;
  /** Has to set `show` to false. */
  onClose: () => void;
}

/**
 * The state of an open sheet: a copy of each variant. The product itself changes only after the server's answer.
 */
export function useVariantEditor(props: VariantEditorProps) {
  const { product, patchVariants, unArchiveProduct, archiveProductSuccess, onSuccess, onFailure, onClose } =
    props;
  const [variants, setVariants] = useState(() => draftsOf(product));
  const [dialog, setDialog] = useState<'archive' | 'low price' | null>(null);
  const { running, runAlone } = useOneAtATime<'save'>();
  const isOpen = useIsOpen();
  const isArchived = product.status === 'ARCHIVED';

  function change(index: number, changed: (draft: VariantDraft) => VariantDraft) {
    setVariants((all) => all.map((draft, at) => (at === index ? changed(draft) : draft)));
  }

  function handleInStockStatus(index: number, inStock: boolean) {
    change(index, (draft) => ({ ...draft, inStock }));
    weLogEvent({ BUTTON: buttonNames.PRODUCT_STOCK_STATUS_CHANGED, Page: SCREEN, status: inStock });
  }

  async function updateVariants() {
    for (const { mrp, sellingPrice, inStock } of variants) {
      weLogEvent({ BUTTON: buttonNames.PRODUCT_UPDATED, Page: SCREEN, mrp, sellingPrice, status: inStock });
    }
    const updated = await new Promise<StoreProduct | null>((resolve) =>
      patchVariants(variants.map(pricePatchOf), resolve, () => resolve(null)),
    );
    if (updated === null) return onFailure?.();
    onSuccess?.(updated);
    // The retailer may have closed the sheet and opened it again, and the new sheet must stay open.
    if (isOpen.current) onClose();
  }

  function formValidation() {
    const validated = variants.map(checked);
    setVariants(validated);
    if (!validated.some(({ error }) => error)) void runAlone('save', updateVariants);
  }

  function submit() {
    const button = isArchived ? buttonNames.UNARCHIVE_PRODUCT : buttonNames.SUBMIT_EDIT_PRODUCT;
    trackTap({ button, screen: SCREEN });
    if (isArchived) unArchiveProduct();
    else if (hasLowSellingPrice(variants)) setDialog('low price');
    else formValidation();
  }

  function archiveProduct() {
    patchVariants(archiveEntries(product, true), archiveProductSuccess);
    weLogEvent({ BUTTON: buttonNames.PRODUCT_ARCHIVE, Page: SCREEN });
    setDialog(null);
    onClose();
  }

  function answerLowPrice(goesOn: boolean) {
    if (dialog !== 'low price') return;
    const button = goesOn ? buttonNames.CONTINUE_WITH_LESSER_SP_ALERT : buttonNames.CLOSED_LESSER_SP_ALERT;
    trackTap({ button, screen: SCREEN });
    if (goesOn) formValidation();
    setDialog(null);
  }

  return {
    variants,
    isArchived,
    processing: running !== null,
    handleChange: (field: PriceField, index: number, text: string) =>
      change(index, (draft) => withTypedPrice(draft, field, text)),
    handleInStockStatus,
    submit,
    askToArchive: () => setDialog('archive'),
    archiveDialog: { show: dialog === 'archive', onClose: () => setDialog(null), onContinue: archiveProduct },
    lowPriceDialog: {
      show: dialog === 'low price',
      onClose: () => answerLowPrice(false),
      onContinue: () => answerLowPrice(true),
    },
  };
}
