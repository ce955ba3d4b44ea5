import type { AnalyticsList, AnalyticsProductStat } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardLink } from '../common/CardLink';
import type { CardProps } from '../common/cardProps';
import { MOST_TILES, TileStrip } from '../common/TileStrip';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { TOP_PRODUCTS_SECTION, TopProductSoldRow } from './TopProductSoldRow';

interface Props extends CardProps {
  topProductsSold: AnalyticsList<AnalyticsProductStat>;
}

export function TopProductsSoldCard({ topProductsSold, speaker, range }: Props) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();

  function seeAll() {
    navigator.navigate('AnalyticsTopProductsSold', range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, { CTA_Clicked: 'See_All', Section: TOP_PRODUCTS_SECTION });
  }

  return (
    <AnalyticsCard
      title={text('TOP_PRODUCTS_SOLD')}
      speaker={speaker}
      link={<CardLink label={text('SEE_ALL')} onPress={seeAll} />}
      subheading={text('TOP_PRODUCTS_SOLD_SUBHEADING')}
    >
      <TileStrip>
        {topProductsSold.results?.slice(0, MOST_TILES).map((item) => (
          <TopProductSoldRow key={item.retailerProductId} item={item} isHome />
        ))}
      </TileStrip>
    </AnalyticsCard>
  );
}
