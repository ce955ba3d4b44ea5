import type { StoreProduct } from '@/core/api/types/catalogue';
import { packsChanged } from '@/core/catalogue/changesInTurn';
import { productChanged } from '@/core/catalogue/useChangeProduct';
import { withPatches } from '@/core/catalogue/withPatches';
import { useSignal } from '@/core/helpers/signal';
import { withSaved } from './changedRows';

type Change = (rows: StoreProduct[]) => StoreProduct[];

/** Shows in a list of the shop's products what was changed on any screen. */
export function useChangedRows(
  changeRows: (change: Change) => void,
  withProduct: (saved: StoreProduct) => Change = withSaved,
) {
  useSignal(productChanged, (saved) => changeRows(withProduct(saved)));
  useSignal(packsChanged, (patches) => changeRows((rows) => rows.map((row) => withPatches(row, patches))));
}
