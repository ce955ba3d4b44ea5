import { type FormErrors, validateForm } from '@/ui/validation/validateForm';
import type { VariantFormItem } from './productForm';

export type VariantErrors = Pick<
  FormErrors,
  'unit' | 'unitOfMeasurement' | 'mrp' | 'sellingPrice' | 'SPGreaterThanMRP' | 'duplicateVariant'
>;

/** By the variant's position: "v0", "v1" … Variants without errors are left out. */
export type ErrorsByPosition = Partial<Record<`v${number}`, VariantErrors>>;

const sizeOf = ({ unit, unitOfMeasurement }: VariantFormItem) => `${unit}-${unitOfMeasurement}`;

/** A deleted variant is never reported as a duplicate, but a later variant of the same size is. */
export function variantErrors(variants: VariantFormItem[]): ErrorsByPosition {
  const sizes = variants.map(sizeOf);
  const errors: ErrorsByPosition = {};
  variants.forEach((variant, position) => {
    const { unit, unitOfMeasurement, mrp, sellingPrice, deleted } = variant;
    const found = validateForm<VariantErrors>(
      {},
      {
        unit,
        unitOfMeasurement,
        mrp,
        sellingPrice,
        SPGreaterThanMRP: Number(mrp) < Number(sellingPrice),
        duplicateVariant: !deleted && sizes.indexOf(sizeOf(variant)) < position,
      },
    );
    if (Object.keys(found).length > 0) errors[`v${position}`] = found;
  });
  return errors;
}

const SETTLED_BY: Partial<Record<keyof VariantFormItem, (keyof VariantErrors)[]>> = {
  unit: ['unit', 'duplicateVariant'],
  unitOfMeasurement: ['unitOfMeasurement', 'duplicateVariant'],
  mrp: ['mrp', 'SPGreaterThanMRP'],
  sellingPrice: ['sellingPrice', 'SPGreaterThanMRP'],
};

/** Removes the errors that a change of this field may have fixed. */
export function errorsAfterChange(
  errors: ErrorsByPosition,
  position: number,
  field: keyof VariantFormItem,
): ErrorsByPosition {
  const left = { ...errors[`v${position}`] };
  for (const name of SETTLED_BY[field] ?? []) delete left[name];
  return { ...errors, [`v${position}`]: left };
}
