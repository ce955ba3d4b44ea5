/*
 * Shows the shop's coin transactions, with chips to see all of them or to choose a month and a
 * year. The choice is turned into the query for `useRequest`, whose state decides between a
 * spinner, a retry and the list. The chips and both option lists change the choice through
 * `choose`, which also handles a choice that leaves the query as it was. Which option list is open
 * is kept apart from the choice.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { walletTransactions } from '@/core/api/walletApi';
import { useRequest } from '@/core/hooks/useRequest';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { RadioMarkIcon } from '@/ui/drawings/RadioMarkIcon';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Spinner } from '@/ui/Spinner';
import { OptionListModal } from '@/ui/sheets/OptionListModal';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CoinHistoryRow } from './CoinHistoryRow';
import { monthData, yearsUntil } from './historyChoices';

/** The shop's transactions of coins: all of them, or those of one month. */
export function PointHistoryScreen() {
  const text = useText();
  // Taken once, so the list of years and the default month stay the same while the screen is open,
  // even past midnight.
  const [today] = useState(() => new Date());
  // Month 0 stands for no month, since the ids in `monthData` start at 1.
  const [choice, setChoice] = useState({ month: 0, year: today.getFullYear(), seesAll: true });
  const [sheet, setSheet] = useState<'month' | 'year' | null>(null);
  const { month, year, seesAll } = choice;
  // Without a month the year isn't sent either, so the whole history is requested whatever year
  // the chip shows.
  const { state, retry } = useRequest({ query: month ? { month, year } : {}, load: walletTransactions });
  // Runs from 2023 up to the current year: in 2025 it holds 2023, 2024 and 2025.
  const years = yearsUntil(today.getFullYear());
  // Undefined for month 0, so the chip falls back to the word for month and no option is marked.
  const chosenMonth = monthData.find(({ id }) => id === month);
  // Props common to both option lists. `canChooseAgain` lets the marked option be pressed, which
  // `choose` answers with a new load.
  const list = {
    type: AppModalType.BOTTOM_SHEET,
    closeButton: true,
    canChooseAgain: true,
    onClose: () => setSheet(null),
  };

  // `month` and `year` still hold the values of the current render here, as `setChoice` takes
  // effect in the next one. Pressing March 2024 while it is shown therefore calls `retry`, and
  // pressing April changes the query instead.
  function choose(next: typeof choice) {
    setChoice(next);
    // `useRequest` loads only when the query changes.
    if (next.month === month && next.year === year) retry();
  }

  // A year alone can't be queried, so choosing one without a month takes today's: in June
  // `getMonth` gives 5, and 6 is sent. Choosing a month keeps the year and ends the view of
  // everything. The refresh control gets a constant false, so it shows no progress of its own.
  return (
    <Page screen="REWARDS" pageTitle={text('COIN_HISTORY')}>
      <View style={styles.chips}>
        <Touchable
          style={[styles.chip, seesAll && styles.chosen]}
          onPress={() => choose({ month: 0, year, seesAll: true })}
        >
          <AppText size="MD" color={seesAll ? 'BLUE' : 'BLACK'}>
            {text('SEE_ALL')}
          </AppText>
          {seesAll && <RadioMarkIcon selected />}
        </Touchable>
        <Touchable style={styles.chip} onPress={() => setSheet('month')}>
          <AppText size="MD">{chosenMonth?.displayName ?? text('MONTH').toUpperCase()}</AppText>
          <ChevronDownIcon width={16} height={16} />
        </Touchable>
        <Touchable style={styles.chip} onPress={() => setSheet('year')}>
          <AppText size="MD">{year}</AppText>
          <ChevronDownIcon width={16} height={16} />
        </Touchable>
      </View>
      {state.kind === 'loading' && <Spinner size={36} />}
      {state.kind === 'failed' && <ErrorRetry handleRetry={retry} />}
      {state.kind === 'ready' && (
        <FlashList
          data={state.data.data}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <CoinHistoryRow point={item} />
            </View>
          )}
          contentContainerStyle={styles.list}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={retry} />}
          ListEmptyComponent={<EmptyBlock color="BLACK_LIGHTER" words={text('NO_DATA_FOUND')} />}
        />
      )}
      <OptionListModal
        {...list}
        show={sheet === 'month'}
        heading={text('SELECT_MONTH')}
        idField="id"
        data={monthData}
        selectedItem={chosenMonth}
        onSelect={({ id }) => choose({ month: id, year, seesAll: false })}
      />
      <OptionListModal
        {...list}
        show={sheet === 'year'}
        heading={text('SELECT_YEAR')}
        idField="id"
        data={years}
        selectedItem={years.find(({ id }) => id === year)}
        onSelect={({ id }) => choose({ month: month || today.getMonth() + 1, year: id, seesAll })}
      />
    </Page>
  );
}

/**
 * The chips may wrap onto a second line on a narrow screen. Their radius is half of the minimum
 * height, which gives them round ends. The list's content grows to the full height, so the empty
 * block has room and there is an area to pull even without rows.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACERS[2], padding: SPACERS[4] },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[1],
    minHeight: 44,
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 22,
    borderColor: COLORS.GREY,
  },
  chosen: { borderColor: COLORS.BLUE },
  list: { flexGrow: 1, paddingHorizontal: SPACERS[4], paddingBottom: 120 },
  row: { paddingBottom: SPACERS[2] },
});
