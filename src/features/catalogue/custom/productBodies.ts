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
