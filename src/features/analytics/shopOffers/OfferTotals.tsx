import type { ShopOffersTotals } from '@/core/api/types/analytics';
import { useText } from '@/ui/useText';
import { MetricTiles } from '../common/MetricTiles';

/** The three figures of all the shop's offers, or of those of one kind. */
export function OfferTotals({
  totals,
  redemptionsLabel,
}: {
  totals: ShopOffersTotals;
  redemptionsLabel: string;
}) {
  const text = useText();
  return (
    <MetricTiles
      data={[
        { key: 'totalSales', label: text('SALES_OFFERS'), value: totals.totalSales, type: 'CURRENCY' },
        { key: 'activeOffers', label: text('TOTAL_ACTIVE_OFFERS'), value: totals.activeOffers },
        { key: 'totalRedemptions', label: redemptionsLabel, value: totals.totalRedemptions },
      ]}
    />
  );
}
