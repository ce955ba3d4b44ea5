import type { ShopOffersTotals } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import { CardLink } from '../common/CardLink';
import type { CardProps } from '../common/cardProps';
import { NO_PAGE, useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { OfferTotals } from './OfferTotals';

const SectionName = 'Shop Offer Performance';

export function ShopOffersPerformanceCard({
  shopOffers,
  speaker,
  range,
}: CardProps & { shopOffers: ShopOffersTotals }) {
  const text = useText();
  const track = useAnalyticsEvents(NO_PAGE);
  const navigator = useNavigator();
  const hasFigures = Boolean(shopOffers.totalSales || shopOffers.activeOffers || shopOffers.totalRedemptions);

  function openDetails() {
    navigator.navigate('AnalyticsShopOffers', range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, { SectionName, CTA_Clicked: 'Details' });
  }

  function createOffer() {
    navigator.navigate('Offers', { addingOffer: true });
    track(engagementEvents.ANALYTICS_CTA_CLICKED, { SectionName, CTA_Clicked: 'Create Offers' });
  }

  return (
    <AnalyticsCard
      title={text('SHOP_OFFERS_PERFORMANCE')}
      speaker={speaker}
      link={hasFigures && <CardLink label={text('DETAILS')} onPress={openDetails} />}
      subheading={text('SHOP_OFFERS_PERFORMANCE_SUBHEADING')}
    >
      <OfferTotals totals={shopOffers} redemptionsLabel={text('TOTAL_ORDER_DUE_TO_OFFERS')} />
      <CardButton
        label={text('CREATE_OFFER_BTN').toUpperCase()}
        color="BLUE"
        Icon={PlusIcon}
        onPress={createOffer}
      />
    </AnalyticsCard>
  );
}
