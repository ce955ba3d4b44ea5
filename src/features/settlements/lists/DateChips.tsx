import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { SettlementPeriod } from '@/core/api/types/settlements';
import { monthsMap } from '@/core/helpers/dateTexts';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { MonthPicker } from '@/ui/sheets/MonthPicker';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { type DateChip, FIRST_MONTH, type PeriodChoice } from './periods';

const CHIPS: DateChip[] = ['MONTH', 'TODAY', 'YESTERDAY', 'THIS_WEEK'];

interface Props {
  chosen: DateChip;
  period: SettlementPeriod;
  onChoose: (choice: PeriodChoice) => void;
}

export function DateChips({ chosen, period, onChoose }: Props) {
  const text = useText();
  /** The time at which the month picker was opened; null while it is closed. */
  const [pickingSince, setPickingSince] = useState<Date | null>(null);
  const start = new Date(period.startDate);
  const titleOf = (chip: DateChip) =>
    (chip === 'MONTH' && chip === chosen && monthsMap.long[start.getMonth()]) || text(chip);

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.band}
        contentContainerStyle={styles.chips}
      >
        {CHIPS.map((chip) => (
          <Touchable
            key={chip}
            aria-selected={chip === chosen}
            style={[styles.chip, chip === chosen && styles.chosen]}
            onPress={() => (chip === 'MONTH' ? setPickingSince(new Date()) : onChoose({ chip }))}
          >
            <AppText size="SM" weight="BLACK" color={chip === chosen ? 'BLUE' : 'BLACK'}>
              {titleOf(chip).toUpperCase()}
            </AppText>
            {chip === chosen && <TickIcon width={14} height={14} color={COLORS.BLUE} />}
            {chip !== chosen && chip === 'MONTH' && <ChevronDownIcon width={14} height={14} />}
          </Touchable>
        ))}
      </ScrollView>
      {pickingSince && (
        <MonthPicker
          show
          value={start}
          earliest={FIRST_MONTH}
          latest={pickingSince}
          onPick={(month) => onChoose({ chip: 'MONTH', month })}
          onClose={() => setPickingSince(null)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  band: { flexGrow: 0, flexShrink: 0, marginBottom: 1, backgroundColor: COLORS.WHITE },
  chips: { gap: SPACERS[1], padding: SPACERS[2] },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 36,
    paddingHorizontal: SPACERS[2],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.BLACK_LIGHTER,
  },
  chosen: { borderColor: COLORS.BLUE },
});
