import type { Coupon } from '@/core/api/types/offers';
import { currentText } from '@/core/texts/currentText';
import { showToast } from '@/platform/toast';

/** Returns whether the sale is over, and then says so. On a bad line it may still be on the page. */
export function tellSaleEnd(saleEnd?: string | null): boolean {
  const isOver = Date.parse(saleEnd ?? '') <= Date.now();
  if (isOver) showToast(currentText('SALE_ENDED'));
  return isOver;
}

/** The end of a coupon's last day. Null if it never ends. */
export function couponEnd({ validTill }: Pick<Coupon, 'validTill'>): string | null {
  const end = new Date(validTill ?? Number.NaN);
  end.setHours(24, 0, 0, 0);
  return Number.isNaN(end.getTime()) ? null : end.toISOString();
}
