import type { BrandOrder } from '@/core/api/types/marketplace';
import type { ColorName } from '@/ui/theme';

const STORE_COLORS = new Map<unknown, ColorName>([
  ['ACCEPTED', 'GREEN_DARK_1'],
  ['REJECTED', 'RED'],
]);
const BRAND_COLORS = new Map<unknown, ColorName>([
  ['PENDING', 'PINK'],
  ['DELIVERED', 'GREEN_DARK_1'],
  ['CANCELLED', 'RED'],
]);

/** The retailer's decision where there is one, else how far the brand has come. */
export function orderStatusLine({ store_status, brand_status }: BrandOrder): {
  words: string;
  color: ColorName;
} {
  const decided = STORE_COLORS.get(store_status?.identifier);
  const words = (decided ? store_status : brand_status)?.displayText?.toUpperCase() ?? '';
  return { words, color: decided ?? BRAND_COLORS.get(brand_status?.identifier) ?? 'BLACK' };
}
