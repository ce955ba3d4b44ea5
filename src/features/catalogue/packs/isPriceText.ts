import { validateRegex } from '@/ui/validation/validateRegex';

export type PriceField = 'mrp' | 'sellingPrice';

/** Whether the text may stand in a price field: nothing, or what can become a price. */
export const isPriceText = (field: PriceField, text: string) => text !== '.' && validateRegex(field, text);
