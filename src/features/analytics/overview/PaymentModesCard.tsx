import { View } from 'react-native';
import type { PaymentModes } from '@/core/api/types/analytics';
import { useText } from '@/ui/useText';
import { PieChart } from '../charts/PieChart';
import { AnalyticsCard } from '../common/AnalyticsCard';
import type { CardProps } from '../common/cardProps';
import { MetricTiles } from '../common/MetricTiles';
import { NoChart } from '../common/NoChart';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';

export function PaymentModesCard({ paymentModes, speaker }: CardProps & { paymentModes: PaymentModes }) {
  const styles = useAnalyticsStyles();
  const text = useText();
  const { digitalOrders, cashOrders, digitalSales, cashSales } = paymentModes;
  const sharingHeight = { containerStyles: styles.flexGrow, metricStyles: styles.justifyContentCenter };

  return (
    <AnalyticsCard
      title={text('MODE_OF_PAYMENTS')}
      speaker={speaker}
      subheading={text('MODE_OF_PAYMENTS_SUBHEADING')}
    >
      <View style={[styles.flexRow, styles.stack]}>
        <View style={[styles.flex1, styles.height280]}>
          {digitalOrders || cashOrders ? (
            <View style={[styles.dottedBox, styles.flex1, styles.flexCenter]}>
              <PieChart
                name={text('ORDERS')}
                slices={[
                  { x: 'ONLINE', y: digitalOrders ?? 0, color: 'BLUE_DARK' },
                  { x: 'CASH', y: cashOrders ?? 0, color: 'BLUE_LIGHT' },
                ]}
              />
            </View>
          ) : (
            <NoChart />
          )}
        </View>
        <View style={[styles.w33, styles.stack]}>
          <MetricTiles
            data={[
              { key: 'digitalSales', label: text('DIGITAL_PAYMENT'), value: digitalSales, type: 'CURRENCY' },
            ]}
            textColor="GREEN"
            borderColor="GREEN"
            customStyles={sharingHeight}
          />
          <MetricTiles
            data={[{ key: 'cashSales', label: text('CASH_ON_DELIVERY'), value: cashSales, type: 'CURRENCY' }]}
            textColor="RED"
            borderColor="RED"
            customStyles={sharingHeight}
          />
        </View>
      </View>
    </AnalyticsCard>
  );
}
