import type {
  CustomProductCreateBody,
  FullVariantPatch,
  NewVariant,
  StoreProduct,
  StoreProductVariant,
} from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import type { ProductForm, VariantFormItem } from './productForm';

const categoryOf = ({ secCategory, primaryCategory }: ProductForm) =>
  (secCategory ?? primaryCategory)?.categoryId ?? '';

const inNumbers = ({ mrp, sellingPrice, unit, unitOfMeasurement }: VariantFormItem): NewVariant => ({
  mrp: Number(mrp),
  sellingPrice: Number(sellingPrice),
  unit: Number(unit),
  unitOfMeasurement,
});

export function createBody(form: ProductForm): CustomProductCreateBody {
  const { displayName, imageUrl, ingredientType } = form;
  const variants = form.variants.map((variant) => ({ ...inNumbers(variant), unit: variant.unit }));
  variants.sort((one, other) => one.mrp - other.mrp);
  return { displayName, imageUrl, ingredientType, categories: [categoryOf(form)], variants };
}

/** The changes to all variants that the server has. Each of them repeats the product's own fields. */
export function changedVariants(form: ProductForm): FullVariantPatch[] {
  const { imageUrl, displayName: name, ingredientType } = form;
  return form.variants.flatMap((variant) => {
    const { id, inStock = false, deleted = false } = variant;
    if (id === undefined) return [];
    return {
      id,
      imageUrl,
      name,
      ingredientType,
      category: categoryOf(form),
      ...inNumbers(variant),
      inStock,
      deleted,
    };
  });
}

export const addedVariants = (variants: VariantFormItem[]) =>
  variants.filter(({ id }) => id === undefined).map(inNumbers);

export const hasSize = (
  held: StoreProductVariant,
  size: { unit: number | string; unitOfMeasurement: string },
) => Number(held.unit) === Number(size.unit) && held.uom === size.unitOfMeasurement;

/** A variant of the product as the form's changes describe it, without its category. */
function storedVariant(product: StoreProduct, id: number) {
  const held = variantsOrSelf<StoreProductVariant>(product).find((variant) => variant.id === id);
  return (
    held && {
      name: product.displayName,
      imageUrl: product.imageUrl ?? '',
      ingredientType: product.ingredientType ?? 'VEG',
      mrp: held.mrp,
      sellingPrice: held.sellingPrice,
      unit: Number(held.unit),
      unitOfMeasurement: held.uom ?? '',
      inStock: held.inStock,
    }
  );
}

/**
 * The changes for the product as it is `now`. A field that is still as it was when the form was opened isn't a change of
 * the retailer, but another phone may have changed it since.
 */
export const changesOver = (now: StoreProduct, opened: StoreProduct, changes: FullVariantPatch[]) =>
  changes.map((change): FullVariantPatch => {
    const before = storedVariant(opened, change.id);
    const present = storedVariant(now, change.id);
    if (!before || !present) return change;
    const kept = Object.entries(present).filter(
      // The form switches the stock at once, and not with its other fields.
      ([field]) => field === 'inStock' || change[field as 'name'] === before[field as 'name'],
    );
    return { ...change, ...Object.fromEntries(kept) };
  });

/** Whether the product already has these changes. */
export function showsChanges(product: StoreProduct, changes: FullVariantPatch[]): boolean {
  const variants = variantsOrSelf<StoreProductVariant>(product);
  const categories = [product.primaryCategoryId, product.secondaryCategoryId].map(String);
  return changes.every((change) => {
    const held = variants.find(({ id }) => id === change.id);
    if (change.deleted || !held) return change.deleted && !held;
    return (
      product.displayName === change.name &&
      product.imageUrl === change.imageUrl &&
      product.ingredientType === change.ingredientType &&
      categories.includes(String(change.category)) &&
      held.mrp === change.mrp &&
      held.sellingPrice === change.sellingPrice &&
      hasSize(held, change)
    );
  });
}
