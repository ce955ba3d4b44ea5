import type { AnalyticsCancelledProduct } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { Speaker } from '../narration/Speaker';
import { CANCELLED_SECTION, CancelledProductRow } from './CancelledProductRow';
import type { ProductChanges } from './useLostSales';

interface Props extends ProductChanges {
  topCancelledProducts: AnalyticsCancelledProduct[];
  playAudio: () => void;
}

export function TopCancelledProductsSection({ topCancelledProducts, playAudio, ...changes }: Props) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();

  function updateStock() {
    navigator.navigate('SmartCatalogues');
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      Section: CANCELLED_SECTION,
      CTA_Clicked: 'Update Stock',
    });
  }

  return (
    <AnalyticsCard
      title={text('TOP_CANCELLED_PRODUCTS')}
      speaker={<Speaker audioPlayed={CANCELLED_SECTION} playAudio={playAudio} />}
      subheading={text('TOP_CANCELLED_PRODUCTS_SUBHEADING')}
    >
      {topCancelledProducts.map((item) => (
        <CancelledProductRow key={item.productId} item={item} {...changes} />
      ))}
      <CardButton label={text('UPDATE_STOCK')} onPress={updateStock} />
    </AnalyticsCard>
  );
}
