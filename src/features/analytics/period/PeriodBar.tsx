import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/core/hooks/useToday';
import { engagementEvents } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { CalendarIcon } from '@/ui/drawings/CalendarIcon';
import { ChevronLeftIcon } from '@/ui/drawings/ChevronLeftIcon';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { MonthPicker } from '@/ui/sheets/MonthPicker';
import { commonStyles } from '@/ui/styles/commonStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useAnalyticsEvents } from '../common/useAnalyticsEvents';
import { AnalyticsDateSelector, PERIOD_NAMES } from './AnalyticsDateSelector';
import { canStep, datesOf, EARLIEST_MONTH, monthOf, type SelectedDate } from './selectedDate';

interface Props {
  selectedDate: SelectedDate;
  onChange: (selectedDate: SelectedDate) => void;
}

const fieldsOf = ({ dateType, date }: SelectedDate) => ({ Date_Type: dateType, Date: date });

/** Shows the selected period and lets the retailer choose another. */
export function PeriodBar({ selectedDate, onChange }: Props) {
  const text = useText();
  const track = useAnalyticsEvents();
  const today = useToday();
  const [showCalendarOptions, setShowCalendarOptions] = useState(false);
  const [showMonthPicker, setShowMonthPicker] = useState(false);
  const { id, startDate } = selectedDate;
  const label = id === 'today' || id === 'yesterday' ? text(PERIOD_NAMES[id]) : datesOf(selectedDate);

  function openOptions() {
    track(engagementEvents.ANALYTICS_CALENDAR_CLICKED);
    setShowCalendarOptions(true);
  }

  function updateDateOption(option: SelectedDate) {
    track(engagementEvents.ANALYTICS_CALENDAR_DATE_CLICKED, fieldsOf(option));
    if (option.id !== 'month') onChange(option);
  }

  function setMonth(date: Date, step = 0) {
    const month = monthOf(date, today, step);
    track(engagementEvents.ANALYTICS_CALENDAR_DATE_SELECTED, fieldsOf(month));
    onChange(month);
  }

  function changeMonth(step: -1 | 1) {
    setMonth(startDate, step);
    track(engagementEvents.ANALYTICS_CALENDAR_CLICKED);
  }

  function arrow(step: -1 | 1) {
    if (selectedDate.id !== 'month') return null;
    const isEnd = !canStep(selectedDate, step, today);
    const Icon = step < 0 ? ChevronLeftIcon : ChevronRightIcon;
    return (
      <Touchable
        aria-label={text(step < 0 ? 'PREVIOUS_MONTH' : 'NEXT_MONTH')}
        disabled={isEnd}
        style={[styles.arrow, isEnd && commonStyles.opacity50]}
        onPress={() => changeMonth(step)}
      >
        <Icon color={COLORS.BLUE} />
      </Touchable>
    );
  }

  return (
    <View style={styles.bar}>
      {arrow(-1)}
      <Touchable style={styles.label} onPress={openOptions}>
        <AppText size="MD" weight="BLACK" color="BLUE">
          {label.toUpperCase()}
        </AppText>
        <CalendarIcon width={20} height={20} color={COLORS.BLUE} />
      </Touchable>
      {arrow(1)}
      {showCalendarOptions && (
        <AnalyticsDateSelector
          selectedDate={selectedDate}
          updateDateOption={updateDateOption}
          onClose={() => setShowCalendarOptions(false)}
          openMonthPicker={() => setShowMonthPicker(true)}
        />
      )}
      {showMonthPicker && (
        <MonthPicker
          show
          value={startDate}
          earliest={EARLIEST_MONTH}
          latest={today}
          onPick={(month) => setMonth(month)}
          onClose={() => setShowMonthPicker(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: SPACERS[1],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  label: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[2],
    minHeight: 44,
  },
  arrow: { padding: 10, borderRadius: 22 },
});
