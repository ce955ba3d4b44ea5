import { useRef, useState } from 'react';
import { mayHaveBeenDone } from '@/core/api/failures';
import type { StoreProduct } from '@/core/api/types/catalogue';
import { showInLists } from '@/core/catalogue/useChangeProduct';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { buttonNames } from '@/core/services/eventNames';
import { currentText } from '@/core/texts/currentText';
import { useLeave } from '@/ui/useLeave';
import { addNewVariants, takenVariants, withTakenIds, withVariants } from './addNewVariants';
import { addedVariants, changedVariants, showsChanges } from './productBodies';
import { type VariantFormItem, withVariantChange } from './productForm';
import { openerOf } from './productFormOpener';
import type { ProductFormState } from './useProductForm';
import { useProductPatches } from './useProductPatches';

/**
 * Saves, restocks and archives an existing custom product, and calls the callbacks of the row that opened the form.
 */
export function useProductUpdate(opened: StoreProduct, { form, setForm, track }: ProductFormState) {
  const [opener] = useState(() => openerOf(opened));
  const showFailure = useFailureToast(opened.displayName);
  const { running, runAlone } = useOneAtATime<'update' | 'archive'>();
  const [product, setProduct] = useState(opened);
  const patches = useProductPatches(product, form.displayName);
  /** The variants as they were sent, if the server may or may not have added the new ones among them. */
  const unsettled = useRef<VariantFormItem[] | null>(null);
  /** Whether an update that was reported as failed may have reached the server. */
  const isUnsure = useRef(false);
  /** The last requested stock of each variant. An update includes it, or it would undo an unanswered change. */
  const askedStock = useRef(new Map<number, boolean>());

  const [isDone, setIsDone] = useState(false);
  useLeave(isDone, 'ProductOverviews');

  function adopt(sent: VariantFormItem[], held: StoreProduct) {
    const taken = takenVariants(sent, held);
    unsettled.current = null;
    setProduct(held);
    setForm((last) => ({ ...last, variants: withTakenIds(last.variants, taken) }));
    return taken;
  }

  /** The form's variants, with the ids that an earlier update has created. Null if they can't be loaded. */
  async function settledVariants() {
    const sent = unsettled.current;
    if (!sent) return form.variants;
    const found = await patches.look();
    return found.ok ? withTakenIds(form.variants, adopt(sent, found.data)) : null;
  }

  function leave() {
    setIsDone(true);
    opener.updateSuccess?.();
    track(buttonNames.PRODUCT_UPDATED);
  }

  async function updateProduct() {
    track(buttonNames.SUBMIT_UPDATE_PRODUCT);
    const variants = await settledVariants();
    if (!variants) return showFailure();

    const adding = addedVariants(variants).length > 0 ? addNewVariants(variants, patches) : null;
    // The others aren't sent, since another phone may have changed them.
    const changes = changedVariants({ ...form, variants })
      .filter((change) => !showsChanges(product, [change]) || (isUnsure.current && !change.deleted))
      .map((change) => ({ ...change, inStock: askedStock.current.get(change.id) ?? change.inStock }));
    const changed = changes.length > 0 ? await patches.change(changes, isUnsure.current) : null;
    if (changed?.ok === false && mayHaveBeenDone(changed.failure)) isUnsure.current = true;
    if (changed?.ok === false) showFailure();
    else if (changed || !adding) leave();

    const addition = await adding;
    if (!addition) return;
    if (addition.kind === 'refused') return showFailure(currentText('NEW_VARIANTS_NOT_ADDED'));
    if (addition.kind === 'unsure') {
      unsettled.current = variants;
      return showFailure(currentText('NEW_VARIANTS_UNCONFIRMED'));
    }
    // The update and the addition ran in parallel, so each answer may lack the other's changes.
    const taken = adopt(variants, addition.product);
    showInLists(changed?.ok ? withVariants(changed.data, [...taken.values()]) : addition.product);
    if (!changed) leave();
  }

  async function updateStockStatus(position: number, inStock: boolean) {
    const variant = form.variants[position];
    if (variant?.id === undefined) return;
    askedStock.current.set(variant.id, inStock);
    const answer = await patches.setStock(variant.id, inStock);
    if (!answer.ok) {
      askedStock.current.delete(variant.id);
      return showFailure();
    }
    setForm((last) => withVariantChange(last, variant.key, { inStock }));
  }

  async function handleArchiveProduct(archive: boolean) {
    const answer = await patches.setArchived(archive);
    if (!answer.ok) return showFailure();
    setIsDone(true);
    (archive ? opener.archiveProductSuccess : opener.unArchiveProductSuccess)?.(answer.data);
  }

  return {
    processing: running !== null,
    updateStockStatus,
    updateProduct: () => runAlone('update', updateProduct),
    handleArchiveProduct: (archive: boolean) => runAlone('archive', () => handleArchiveProduct(archive)),
  };
}
