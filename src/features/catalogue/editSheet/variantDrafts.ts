import type { StoreProductVariant, VariantPatch } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import type { LocalizedText } from '@/core/texts';
import { type FormErrors, validateForm } from '@/ui/validation/validateForm';
import { isPriceText, type PriceField } from '../packs/isPriceText';
import { priceText } from '../packs/priceText';

/** The sheet's own copy of a variant. Its prices stay text until they are sent. */
export interface VariantDraft extends Omit<StoreProductVariant, PriceField>, Record<PriceField, string> {
  error?: LocalizedText;
}

/** Where the sheet has no field for the MRP, one that is missing or below the price could never be mended. */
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

/** The draft after a keystroke; unchanged when the text is no price. What has no MRP takes its selling price for it. */
export function withTypedPrice(draft: VariantDraft, field: PriceField, text: string): VariantDraft {
  if (!isPriceText(field, text)) return draft;
  const mrp = field === 'mrp' || !draft.mrpApplicable ? text : draft.mrp;
  return { ...draft, [field]: text, mrp, error: undefined };
}

/** The draft with the first thing that is wrong with it. */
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
