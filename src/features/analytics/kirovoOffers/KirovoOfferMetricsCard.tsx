import { StyleSheet, View } from 'react-native';
import type { KirovoOfferMetrics } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { SavingsIcon } from '@/ui/drawings/SavingsIcon';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import type { CardProps } from '../common/cardProps';
import { MetricFigure } from '../common/MetricFigure';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import {
  MessagesSentIcon,
  NewCustomersIcon,
  OfferOrdersIcon,
  OfferSalesIcon,
  OffersCreatedIcon,
} from '../drawings/offerFigureIcons';

/** The figures of the card, which shows two in a row. */
const FIGURES = [
  { field: 'offerCreated', label: 'KIROVO_OFFERS_CREATED', Icon: OffersCreatedIcon, isMoney: false },
  { field: 'discountAmount', label: 'TOTAL_OFFER_DISCOUNT_AMOUNT', Icon: SavingsIcon, isMoney: true },
  { field: 'offerOrders', label: 'TOTAL_ORDER_DUE_TO_OFFERS', Icon: OfferOrdersIcon, isMoney: false },
  { field: 'revenueDueToOffers', label: 'TOTAL_SALES_DUE_TO_OFFERS', Icon: OfferSalesIcon, isMoney: true },
  {
    field: 'notificationAndMsgSend',
    label: 'PROMOTIONAL_MESSAGES_SENT',
    Icon: MessagesSentIcon,
    isMoney: false,
  },
  { field: 'newCustomers', label: 'NEW_CUSTOMERS_DUE_TO_OFFERS', Icon: NewCustomersIcon, isMoney: false },
] as const;

export function KirovoOfferMetricsCard({
  offerMetrics,
  speaker,
  range,
}: CardProps & { offerMetrics: KirovoOfferMetrics }) {
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();

  function openDetails() {
    navigator.navigate('AnalyticsKirovoOfferDetails', range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, {
      SectionName: 'Kirovo Offers',
      CTA_Clicked: 'View Details',
    });
  }

  return (
    <AnalyticsCard
      title={text('KIROVO_OFFERS')}
      speaker={speaker}
      subheading={text('KIROVO_OFFER_METRICS_SUBHEADING')}
    >
      <View style={styles.grid}>
        {FIGURES.map(({ field, label, Icon, isMoney }, index) => (
          <View
            key={field}
            accessible
            role="group"
            style={[styles.cell, index % 2 === 1 && styles.right, index > 1 && styles.lower]}
          >
            <Icon width={32} height={32} />
            <View style={styles.words}>
              <AppText size="SM" weight="BOLD">
                {text(label)}
              </AppText>
              <MetricFigure
                value={offerMetrics[field]}
                type={isMoney ? 'CURRENCY' : undefined}
                size="XL"
                color="BLUE"
              />
            </View>
          </View>
        ))}
      </View>
      <CardButton label={text('VIEW_DETAILS')} onPress={openDetails} />
    </AnalyticsCard>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '50%',
    flexDirection: 'row',
    gap: SPACERS[2],
    paddingVertical: SPACERS[3],
    paddingRight: SPACERS[1],
    borderColor: COLORS.GREY_LIGHT,
  },
  right: { borderLeftWidth: 1, paddingLeft: SPACERS[3], paddingRight: 0 },
  lower: { borderTopWidth: 1 },
  words: { flex: 1, justifyContent: 'space-between' },
});
