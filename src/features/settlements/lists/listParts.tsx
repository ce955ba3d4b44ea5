import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { commonStyles } from '@/ui/styles/commonStyles';
import { useText } from '@/ui/useText';
import { useSettlementStyles } from '../summary/useSettlementStyles';

/** Keeps the last card clear of the floating help button. */
export const BELOW_LAST_CARD = 96;

export function TotalOrders({ orderCount }: { orderCount?: number | null }) {
  const text = useText();
  const looks = useSettlementStyles();
  return (
    <View style={[looks.block, looks.row]}>
      <AppText size="MD" weight="BOLD" style={looks.wide}>
        {text('TOTAL_ORDERS')}
      </AppText>
      <AppText size="MD" weight="BOLD">{`${orderCount ?? 0}\u00a0${text('ORDERS')}`}</AppText>
    </View>
  );
}

export function NoData() {
  const text = useText();
  return (
    <AppText color="BLACK_LIGHTER" align="center" style={commonStyles.paddingV3}>
      {text('NO_DATA_FOUND')}
    </AppText>
  );
}
