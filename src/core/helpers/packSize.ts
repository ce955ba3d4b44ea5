import { unitsMap } from '@/core/constants/units';

/** A pack's size, such as "500g". Empty if the pack has no size. */
export const packSize = ({ unit, uom }: { unit?: number | string | null; uom?: string | null }) =>
  unit && uom ? `${unit}${unitsMap[uom] ?? uom}` : '';
