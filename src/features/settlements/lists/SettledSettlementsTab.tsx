import { useState } from 'react';
import { settledSettlements } from '@/core/api/settlementApi';
import type { SettledSettlements } from '@/core/api/types/settlements';
import { PagedList } from '@/ui/PagedList';
import { SettlementCard } from '../summary/SettlementCard';
import { SettlementSummary } from '../summary/SettlementSummary';
import { amountsOfEntry, amountsOfList } from '../summary/settlementAmounts';
import { DateChips } from './DateChips';
import { BELOW_LAST_CARD, NoData, TotalOrders } from './listParts';
import { type DateChip, periodOfChip } from './periods';
import { trackTabLoaded, useSettlementList } from './useSettlementList';

export function SettledSettlementsTab() {
  // The presses are counted, so that the chosen chip loads its period anew too.
  const [choice, setChoice] = useState(() => ({
    chip: 'YESTERDAY' as DateChip,
    period: periodOfChip('YESTERDAY'),
    presses: 0,
  }));
  const { list, totals } = useSettlementList<SettledSettlements, typeof choice>({
    query: choice,
    load: (next, { period }, signal) => settledSettlements(next, period, signal),
    idOf: (transfer) => transfer.id,
    onFirstPage: (page) => trackTabLoaded('Settled', page.totalSettledAmount, page.orderCount),
  });
  const header = totals && (
    <>
      <SettlementSummary
        settlementType="SETTLED"
        selectedDate={choice.period}
        orderCount={totals.orderCount}
        {...amountsOfList(totals, totals.totalSettledAmount)}
      />
      <TotalOrders orderCount={totals.orderCount} />
    </>
  );
  return (
    <>
      <DateChips
        chosen={choice.chip}
        period={choice.period}
        onChoose={(chip, period) => setChoice({ chip, period, presses: choice.presses + 1 })}
      />
      <PagedList
        key={choice.presses}
        list={list}
        header={header}
        empty={<NoData />}
        bottomSpace={BELOW_LAST_CARD}
        keyExtractor={(transfer) => String(transfer.id)}
        renderItem={({ item }) => (
          <SettlementCard
            cardType="SETTLED"
            transfer={item}
            settlement={amountsOfEntry(item, item.settledAmount)}
          />
        )}
      />
    </>
  );
}
