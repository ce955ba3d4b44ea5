import { View } from 'react-native';
import type { OrderMetrics } from '@/core/api/types/analytics';
import { useNavigator } from '@/core/navigation/routes';
import { engagementEvents } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import type { ColorName } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { BarChart } from '../charts/BarChart';
import { AnalyticsCard } from '../common/AnalyticsCard';
import { CardButton } from '../common/CardButton';
import { CardLink } from '../common/CardLink';
import type { CardProps } from '../common/cardProps';
import { metricOr00 } from '../common/figures';
import { MetricTiles } from '../common/MetricTiles';
import { NoChart } from '../common/NoChart';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { CancellationVerdict } from './CancellationVerdict';

export function OrderDetailsMetricsCard({
  orderMetrics,
  speaker,
  range,
}: CardProps & { orderMetrics: OrderMetrics }) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const track = useAnalyticsEvents();
  const navigator = useNavigator();
  const { totalSales, orderCount, salesLoss, orderLoss, customerLoss } = orderMetrics;
  // Rounded before the verdict, which must fit the two decimals that the retailer sees.
  const rate = Math.round(100 * Number(orderMetrics.rateOfCancellation)) / 100 || 0;
  const bars = [
    { x: text('DELIVERED').toUpperCase(), y: orderMetrics.deliveredOrdersSales ?? 0 },
    { x: text('IN_PROGRESS').toUpperCase(), y: orderMetrics.inProgressOrdersSales ?? 0 },
    { x: text('CANCELLED').toUpperCase(), y: orderMetrics.cancelledOrdersSales ?? 0 },
  ];

  function open(route: 'AnalyticsOrderDetails' | 'AnalyticsLostSales') {
    navigator.navigate(route, range);
    track(engagementEvents.ANALYTICS_CTA_CLICKED, { CTA_Clicked: 'Order Details' });
  }

  return (
    <AnalyticsCard
      title={text('ORDER_DETAILS')}
      speaker={speaker}
      link={
        orderCount ? <CardLink label={text('SEE_ALL')} onPress={() => open('AnalyticsOrderDetails')} /> : null
      }
      subheading={text('ORDER_METRICS_SUBHEADING')}
    >
      <View style={[styles.line, styles.justifyContentBetween, styles.flexWrap]}>
        <Labelled label={text('TOTAL_SALES')} figure={`₹${metricOr00(totalSales)}`} color="BLUE" />
        <Labelled label={text('NO_OF_ORDERS')} figure={String(orderCount || '00')} color="PINK" />
      </View>
      <View style={styles.chartWrapper}>
        {bars.some(({ y }) => y !== 0) ? (
          <View style={styles.chartContainer}>
            <BarChart name={text('TOTAL_SALES')} points={bars} />
          </View>
        ) : (
          <NoChart />
        )}
      </View>
      <Labelled
        label={text('CANCELLED_ORDERS_RATE_OF_CANCELLATION')}
        figure={`${rate || '0.0'}%`}
        color="RED"
      />
      <MetricTiles
        textColor="RED"
        borderColor="RED"
        data={[
          { key: 'salesLost', label: text('SALES_LOST'), value: salesLoss, type: 'CURRENCY' },
          { key: 'ordersLost', label: text('ORDERS_LOST'), value: orderLoss },
          { key: 'customerLost', label: text('CUSTOMERS_LOST'), value: customerLoss },
        ]}
      />
      <CardButton
        label={text('VIEW_DETAILS')}
        disabled={!orderCount}
        onPress={() => open('AnalyticsLostSales')}
      />
      <CancellationVerdict rate={rate} />
    </AnalyticsCard>
  );
}

function Labelled({ label, figure, color }: { label: string; figure: string; color: ColorName }) {
  return (
    <AppText size="MD" weight="BOLD">
      {`${label} `}
      <AppText size="MD" weight="BLACK" color={color}>
        {figure}
      </AppText>
    </AppText>
  );
}
