import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { useText } from '@/ui/useText';
import { useSettlementStyles } from '../summary/useSettlementStyles';

/** Room below the last card for the floating support button. */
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

/** For a list below an amount block, which leaves a small phone no room for a drawing. */
export function NoData() {
  const text = useText();
  return <EmptyBlock picture={null} color="BLACK_LIGHTER" words={text('NO_DATA_FOUND')} />;
}
