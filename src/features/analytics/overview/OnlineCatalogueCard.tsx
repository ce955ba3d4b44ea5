import type { ProductCatalogue } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import type { CardProps } from '../common/cardProps';
import { MetricTiles } from '../common/MetricTiles';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';

export function OnlineCatalogueCard({
  productCatalogue,
  speaker,
}: CardProps & { productCatalogue: ProductCatalogue }) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();
  const { totalProducts, totalCategories } = productCatalogue;

  function openProducts() {
    navigator.navigate('ProductOverviews');
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: 'Online Catalogue',
      CTA_Clicked: 'Open My Products',
    });
  }

  return (
    <AnalyticsCard
      title={text('ONLINE_CATALOGUE')}
      speaker={speaker}
      subheading={text('ONLINE_CATALOGUE_SUBHEADING')}
    >
      <MetricTiles
        data={[
          { key: 'totalProducts', label: text('TOTAL_PRODUCTS_CATALOGUE'), value: totalProducts },
          { key: 'totalCategories', label: text('TOTAL_CATEGORIES_CATALOGUE'), value: totalCategories },
        ]}
      />
      <CardButton label={text('OPEN_MY_PRODUCTS')} onPress={openProducts} />
    </AnalyticsCard>
  );
}
