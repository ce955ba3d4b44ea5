import { validateRegex } from '@/ui/validation/validateRegex';

export type PriceField = 'mrp' | 'sellingPrice';

/** Whether a price field accepts the text: empty, or something that can become a price. */
export const isPriceText = (field: PriceField, text: string) => text !== '.' && validateRegex(field, text);
