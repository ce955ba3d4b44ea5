import type { StoreCategory } from '@/core/api/types/catalogue';
import { uomGroups } from '@/core/constants/units';
import { AppModalType } from '@/ui/AppModal';
import { OptionListModal } from '@/ui/sheets/OptionListModal';
import { useText } from '@/ui/useText';
import { CategoryGridModal } from '../dialogs/CategoryGridModal';
import { findCategory, newVariant, withPrimaryCategory } from './productForm';
import type { ProductFormState } from './useProductForm';

/** The sheets with the options of the form's drop-downs. */
export function ProductChoices({
  state,
  categories,
}: {
  state: ProductFormState;
  categories: StoreCategory[];
}) {
  const { form, modal, variantIndex, setForm, setModal, handleChange, handleVariantFieldChange } = state;
  const text = useText();
  const units = form.uomGroup?.range ?? [];
  const closing = { closeButton: true, onClose: () => setModal(null) };

  return (
    <>
      <OptionListModal
        {...closing}
        show={modal === 'uomGroup'}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('UNIT_OF_MEASUREMENT')}
        idField="id"
        data={uomGroups}
        selectedItem={form.uomGroup}
        onSelect={(uomGroup) => handleChange({ uomGroup, variants: [newVariant()] })}
      />
      <CategoryGridModal
        {...closing}
        show={modal === 'primaryCategory'}
        heading={text('PRIMARY_CATEGORY')}
        categories={categories}
        setCategory={(id) => setForm((last) => withPrimaryCategory(last, findCategory(categories, id)))}
      />
      <OptionListModal
        {...closing}
        show={modal === 'secCategory'}
        heading={text('SECONDARY_CATEGORY')}
        idField="categoryId"
        data={form.primaryCategory?.children ?? []}
        selectedItem={form.secCategory}
        onSelect={(secCategory) => handleChange({ secCategory })}
      />
      <OptionListModal
        {...closing}
        show={modal === 'unitOfMeasurement'}
        type={AppModalType.BOTTOM_SHEET}
        heading={text('UNIT')}
        idField="id"
        data={units}
        selectedItem={units.find(({ id }) => id === form.variants[variantIndex]?.unitOfMeasurement)}
        onSelect={({ id }) => handleVariantFieldChange(variantIndex, 'unitOfMeasurement', id)}
      />
    </>
  );
}
