import type { StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import type { LocalizedText } from '@/core/texts';
import { type FormErrors, validateForm } from '@/ui/validation/validateForm';
import { isPriceText, type PriceField } from '../packs/isPriceText';
import { priceText } from '../packs/priceText';

/** The sheet's copy of a variant, with the prices as typed. */
export interface VariantDraft extends Omit<StoreProductVariant, PriceField>, Record<PriceField, string> {
  error?: LocalizedText;
}

/** Without an MRP field, the retailer couldn't correct an MRP below the price, so the price is used. */
const mrpOf = ({ mrpApplicable, mrp, sellingPrice }: StoreProductVariant) =>
  mrpApplicable || mrp >= sellingPrice ? mrp : sellingPrice;

export const draftsOf = (product: StoreProductVariant & { variants?: StoreProductVariant[] | null }) =>
  variantsOrSelf<StoreProductVariant>(product).map(
    (variant): VariantDraft => ({
      ...variant,
      mrp: priceText(mrpOf(variant)),
      sellingPrice: priceText(variant.sellingPrice),
    }),
  );

/**
 * The draft after typing. Text that isn't a price is ignored. Without an MRP field, the MRP is the selling price.
 */
export function withTypedPrice(draft: VariantDraft, field: PriceField, text: string): VariantDraft {
  if (!isPriceText(field, text)) return draft;
  const mrp = field === 'mrp' || !draft.mrpApplicable ? text : draft.mrp;
  return { ...draft, [field]: text, mrp, error: undefined };
}

/** The draft with its first validation error. */
export function checked(draft: VariantDraft): VariantDraft {
  const { mrp, sellingPrice } = draft;
  const SPGreaterThanMRP = Number(mrp) < Number(sellingPrice);
  const errors = validateForm<FormErrors>({}, { mrp, sellingPrice, SPGreaterThanMRP });
  return { ...draft, error: errors.mrp ?? errors.sellingPrice ?? errors.SPGreaterThanMRP };
}

export const pricePatchOf = ({ id, sellingPrice, inStock, mrp }: VariantDraft): VariantPatch => ({
  id,
  sellingPrice: Number(sellingPrice),
  inStock,
  mrp: Number(mrp),
});
