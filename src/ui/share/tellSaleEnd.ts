import { currentText } from '@/core/texts/currentText';
import { showToast } from '@/platform/toast';

/** Returns whether the sale is over, and then says so. On a bad line it may still be on the page. */
export function tellSaleEnd(saleEnd?: string | null): boolean {
  const isOver = Date.parse(saleEnd ?? '') <= Date.now();
  if (isOver) showToast(currentText('SALE_ENDED'));
  return isOver;
}
