import type { ShopOffersTotals } from '@/core/api/types/analytics';
import { useText } from '@/ui/useText';
import { MetricTiles } from '../common/MetricTiles';

/** Sales, active offers and redemptions, for all of the shop's offers or for one kind. */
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
