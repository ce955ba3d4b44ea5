import type { SearchProductVariant } from '@/core/api/types/orders';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';

/** The price of a pack, next to its MRP if that is higher. */
export function PackPrice({ pack }: { pack: SearchProductVariant }) {
  const sellingPrice = pack.sellingPrice ?? 0;
  const mrp = pack.mrp ?? 0;
  return (
    <AppText size="SM">
      {`${rupees(sellingPrice)}  `}
      {mrp > sellingPrice && (
        <AppText size="SM" color="BLACK_LIGHTER" style={{ textDecorationLine: 'line-through' }}>
          {rupees(mrp)}
        </AppText>
      )}
    </AppText>
  );
}
