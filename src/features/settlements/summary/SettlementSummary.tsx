import { useState } from 'react';
import { View } from 'react-native';
import type { SettlementPeriod } from '@/core/api/types/settlements';
import { AppText } from '@/ui/AppText';
import { useText } from '@/ui/useText';
import { AmountRows, type SettlementType } from './AmountRows';
import { InfoButton } from './InfoButton';
import { InfoDialogs, type InfoTopic } from './InfoDialogs';
import { StatementButton } from './StatementButton';
import type { SettlementAmounts } from './settlementAmounts';
import { useSettlementStyles } from './useSettlementStyles';

interface Props extends SettlementAmounts {
  settlementType: SettlementType;
  /** `selectedDate` and `orderCount` are for the statement button of a settled period. */
  selectedDate?: SettlementPeriod;
  orderCount?: number | null;
}

/** The totals above a list of settlements. */
export function SettlementSummary({ settlementType, selectedDate, orderCount, ...amounts }: Props) {
  const text = useText();
  const looks = useSettlementStyles();
  const [topic, setTopic] = useState<InfoTopic | null>(null);
  return (
    <View style={looks.block}>
      {settlementType === 'PENDING' && (
        <View style={[looks.row, looks.pill]}>
          <AppText size="SM" weight="BOLD" align="center" style={looks.shrinks}>
            {`${text('APPROX_SETTLEMENT_TIME')} : ${text('HOURS_48')}`}
          </AppText>
          <InfoButton about={text('APPROX_SETTLEMENT_TIME')} onPress={() => setTopic('time')} />
        </View>
      )}
      <AmountRows settlementType={settlementType} amounts={amounts} onExplain={setTopic} />
      {settlementType === 'SETTLED' && (
        <StatementButton selectedDate={selectedDate} hasOrders={!!orderCount} />
      )}
      <InfoDialogs topic={topic} gatewayFee={amounts.gatewayFee} onClose={() => setTopic(null)} />
    </View>
  );
}
