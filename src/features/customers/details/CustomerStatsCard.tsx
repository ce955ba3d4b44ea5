import { StyleSheet, View } from 'react-native';
import type { CustomerDetailsRecord } from '@/core/api/types/customers';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { moneyFigure } from './moneyFigure';

interface Props {
  customer: CustomerDetailsRecord;
  onMessage: () => void;
}

export function CustomerStatsCard({ customer, onMessage }: Props) {
  const text = useText();
  if (!customer.orderCount) {
    return (
      <View style={[styles.card, styles.invitation]}>
        <AppText align="center">No order placed yet</AppText>
        <Button label="SEND MESSAGE" textStyles={{ weight: 'BLACK' }} onPress={onMessage} />
      </View>
    );
  }

  const figures = [
    ['TOTAL_ORDERS', customer.orderCount],
    ['TOTAL_SALES', moneyFigure(customer.totalSales)],
    ['TOTAL_STORE_VISITS', customer.storeVisits || '--'],
    ['AVG_ORDER_VALUE', moneyFigure(customer.averageOrderValue)],
  ] as const;
  return (
    <View style={[styles.card, styles.grid]}>
      {figures.map(([label, figure]) => (
        <View key={label} style={styles.cell}>
          <AppText size="SM" color="BLACK_LIGHTER">
            {text(label)}
          </AppText>
          <AppText size="LG" weight="BOLD">
            {figure}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: SPACERS[4], borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_LIGHT },
  invitation: { gap: SPACERS[3], padding: SPACERS[4] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: SPACERS[2] },
  cell: { width: '50%', justifyContent: 'space-between', padding: SPACERS[2] },
});
