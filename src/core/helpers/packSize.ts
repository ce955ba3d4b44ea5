import { unitsMap } from '@/core/constants/units';

/** "500g" for 500 GMs; empty for a pack that doesn't say what it holds. */
export const packSize = ({ unit, uom }: { unit?: number | string | null; uom?: string | null }) =>
  unit && uom ? `${unit}${unitsMap[uom] ?? uom}` : '';
