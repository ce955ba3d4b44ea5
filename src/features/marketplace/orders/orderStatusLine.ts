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

/** The shop's own status once the retailer has decided on the delivery, until then the brand's status. */
export function orderStatusLine({ store_status, brand_status }: BrandOrder): {
  words: string;
  color: ColorName;
} {
  const decided = STORE_COLORS.get(store_status?.identifier);
  const words = (decided ? store_status : brand_status)?.displayText?.toUpperCase() ?? '';
  return { words, color: decided ?? BRAND_COLORS.get(brand_status?.identifier) ?? 'BLACK' };
}
