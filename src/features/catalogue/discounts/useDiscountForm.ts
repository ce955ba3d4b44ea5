import { useState } from 'react';
import type { CategoryId } from '@/core/api/types/catalogue';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { useLeave } from '@/ui/useLeave';
import { useText } from '@/ui/useText';
import { startJob } from './cataloguingJobs';
import {
  type DiscountRow,
  entriesOf,
  isPercentage,
  rowsOf,
  withAllToggled,
  withAmount,
} from './discountRows';
import { useCategoryTap } from './useCategoryTap';

/** The state of the discount form: a percentage for each sub-category. */
export function useDiscountForm() {
  const {
    categoryId = '',
    subcategoryIds,
    existingDiscOffer,
    isEditing,
  } = useRouteParams<'addDiscOfferOnCategory'>();
  const subCategories = Array.isArray(subcategoryIds) ? subcategoryIds : [];
  const [rows, setRows] = useState(() => rowsOf(subCategories, isEditing ? existingDiscOffer : null));
  const [globalDiscValue, setGlobalDiscValue] = useState('');
  const [percentageError, setPercentageError] = useState(false);
  const [isApplied, setIsApplied] = useState(false);
  const showFailure = useFailureToast(useText()('APPLY_DISCOUNT'));
  const { running, runAlone } = useOneAtATime<'apply'>();
  const track = useCategoryTap(categoryId, screenNames.APPLY_DISCOUNT);

  useLeave(isApplied || categoryId === '', 'ProductOverviews');

  function changeRow(id: CategoryId, change: (row: DiscountRow) => DiscountRow) {
    setRows((all) => all.map((row) => (row.categoryId === id ? change(row) : row)));
  }

  function handlePercentChangeGlobally(text: string) {
    setPercentageError(!isPercentage(text));
    if (!isPercentage(text)) return;
    setGlobalDiscValue(text);
    setRows((all) => all.map((row) => withAmount(row, text)));
  }

  function handlePercentChange(text: string, id: CategoryId) {
    if (!isPercentage(text)) return;
    setPercentageError(false);
    changeRow(id, (row) => withAmount(row, text));
  }

  const body = entriesOf(rows);

  function applyDicountOffer() {
    void runAlone('apply', async () => {
      const chosen = body.map(({ categoryCode, discountAmount }) => `${categoryCode} : ${discountAmount}`);
      track(buttonNames.PRODUCT_APPLY_DISCOUNT, { 'Selected Subcategories': chosen.join(',') });
      const action = isEditing ? 'SUB_CATEGORY_DISCOUNT_EDIT' : 'SUB_CATEGORY_DISCOUNT_ADD';
      setIsApplied(await startJob(categoryId, { action, body }, showFailure));
    });
  }

  return {
    rows,
    hasDiscount: body.length > 0,
    globalDiscValue,
    percentageError,
    creatingDiscOffer: running !== null || isApplied,
    handlePercentChangeGlobally,
    handlePercentChange,
    toggleCategory: (id: CategoryId) => changeRow(id, (row) => ({ ...row, checked: !row.checked })),
    toggleSelectAll: () => setRows(withAllToggled),
    applyDicountOffer,
  };
}
