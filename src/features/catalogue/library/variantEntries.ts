import type { BulkAddBody, LibraryProduct, LibraryProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { isPriceText, type PriceField } from '../packs/isPriceText';
import { priceText } from '../packs/priceText';

/** The sheet's copy of a pack, with the prices as typed. */
export interface VariantEntry extends Omit<LibraryProductVariant, PriceField>, Record<PriceField, string> {
  /** Unselecting the pack resets both prices to this. */
  listedMrp: string;
  /** The pack is selected, and the shop doesn't sell it yet. */
  isEnabled: boolean;
  /** The pack is unselected, and the shop sells it. */
  toBeRemoved: boolean;
  /** A price was edited, and the shop sells the pack. */
  toBeUpdated: boolean;
}

/** How many of a product's packs the shop sells. */
export type MappingStatus = 'none' | 'some' | 'all';

const UNTOUCHED = { isEnabled: false, toBeRemoved: false, toBeUpdated: false };

/** At the start, all packs that the shop doesn't sell yet are selected. */
export function variantEntries(product: LibraryProduct): VariantEntry[] {
  return variantsOrSelf<LibraryProductVariant>(product).map((variant) => {
    const mrp = priceText(variant.mrp);
    const sellingPrice = priceText(variant.sellingPrice || variant.mrp);
    return { ...variant, ...UNTOUCHED, mrp, listedMrp: mrp, sellingPrice, isEnabled: !variant.alreadyMapped };
  });
}

export function mappingStatusOf(entries: VariantEntry[]): MappingStatus {
  if (entries.every(({ alreadyMapped }) => alreadyMapped)) return 'all';
  return entries.some(({ alreadyMapped }) => alreadyMapped) ? 'some' : 'none';
}

export const isTicked = (entry: VariantEntry) => (entry.alreadyMapped ? !entry.toBeRemoved : entry.isEnabled);

export const isChanged = (entry: VariantEntry) => entry.isEnabled || entry.toBeRemoved || entry.toBeUpdated;

/** The entry after a press on its checkbox. Unselecting resets the typed prices. */
export function toggled(entry: VariantEntry): VariantEntry {
  const isCarried = Boolean(entry.alreadyMapped);
  if (!isTicked(entry)) return { ...entry, isEnabled: !isCarried, toBeRemoved: false };
  const { listedMrp } = entry;
  return { ...entry, ...UNTOUCHED, mrp: listedMrp, sellingPrice: listedMrp, toBeRemoved: isCarried };
}

/** The entry after typing, or null if the text can't become a price. */
export function typed(entry: VariantEntry, field: PriceField, text: string): VariantEntry | null {
  if (!isPriceText(field, text)) return null;
  return { ...entry, [field]: text, toBeUpdated: Boolean(entry.alreadyMapped) };
}

/** The new packs and those with new prices, which are sent in the same request. */
export const entriesToAdd = (entries: VariantEntry[]) => [
  ...entries.filter(({ isEnabled }) => isEnabled),
  ...entries.filter(({ toBeUpdated }) => toBeUpdated),
];

export function pricesOf({ id, sellingPrice, mrp, mrpApplicable }: VariantEntry): BulkAddBody['products'][0] {
  return { id, sellingPrice, mrp: mrpApplicable ? mrp : sellingPrice };
}

/** Marks the changes that the server has accepted as saved, so that they aren't sent again. */
export function settled(entries: VariantEntry[], done: { added: boolean; removed: boolean }): VariantEntry[] {
  return entries.map((entry) => {
    if (!isChanged(entry) || !(entry.toBeRemoved ? done.removed : done.added)) return entry;
    return { ...entry, ...UNTOUCHED, alreadyMapped: !entry.toBeRemoved };
  });
}
