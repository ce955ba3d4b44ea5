import type { AnalyticsCategoryStat, AnalyticsList } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardLink } from '../common/CardLink';
import type { CardProps } from '../common/cardProps';
import { MOST_TILES, TileStrip } from '../common/TileStrip';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { TOP_CATEGORIES_SECTION, TopCategorySoldRow } from './TopCategorySoldRow';

interface Props extends CardProps {
  topCategoriesSold: AnalyticsList<AnalyticsCategoryStat>;
}

export function TopCategoriesSoldCard({ topCategoriesSold: { count, results }, speaker, range }: Props) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();

  function seeAll() {
    navigator.navigate('AnalyticsTopCategoriesSold', range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: TOP_CATEGORIES_SECTION,
      CTA_Clicked: 'See_All',
    });
  }

  return (
    <AnalyticsCard
      title={text('TOP_CATEGORIES_SOLD')}
      speaker={speaker}
      link={(count ?? 0) > MOST_TILES && <CardLink label={text('SEE_ALL')} onPress={seeAll} />}
      subheading={text('TOP_CATEGORIES_SOLD_SUBHEADING')}
    >
      <TileStrip>
        {results?.slice(0, MOST_TILES).map((item) => (
          <TopCategorySoldRow key={item.categoryCode} item={item} isHome />
        ))}
      </TileStrip>
    </AnalyticsCard>
  );
}
