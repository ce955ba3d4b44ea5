import type { AnalyticsList, AnalyticsPopularProduct } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import { CardLink } from '../common/CardLink';
import type { CardProps } from '../common/cardProps';
import { wordFor } from '../common/figures';
import { MOST_TILES, TileStrip } from '../common/TileStrip';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { POPULAR_SECTION, PopularProductRow } from './PopularProductRow';

interface Props extends CardProps {
  popularProducts: AnalyticsList<AnalyticsPopularProduct>;
}

export function PopularProductsCard({ popularProducts: { count, results }, speaker, range }: Props) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();

  function openList() {
    navigator.navigate('AnalyticsPopularProducts', range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: POPULAR_SECTION,
      CTA_Clicked: 'Add Product to Catalogue',
    });
  }

  return (
    <AnalyticsCard
      title={text(wordFor(count, 'POPULAR_PRODUCT', 'POPULAR_PRODUCTS'))}
      speaker={speaker}
      link={(count ?? 0) > MOST_TILES && <CardLink label={text('SEE_ALL')} onPress={openList} />}
      subheading={text('POPULAR_PRODUCTS_SUBHEADING')}
    >
      <TileStrip>
        {results?.slice(0, MOST_TILES).map((item) => (
          <PopularProductRow key={item.productId} item={item} />
        ))}
      </TileStrip>
      <CardButton label={text('ADD_PRODUCTS_TO_CATALOUGE')} onPress={openList} />
    </AnalyticsCard>
  );
}
