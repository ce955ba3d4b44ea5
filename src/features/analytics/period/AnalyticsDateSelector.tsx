import { View } from 'react-native';
import { useToday } from '@/core/hooks/useToday';
import type { TextKey } from '@/core/texts';
import { AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { RadioListSheet } from '@/ui/sheets/RadioListSheet';
import { commonStyles } from '@/ui/styles/commonStyles';
import { useText } from '@/ui/useText';
import { analyticsDateOptions, datesOf, type SelectedDate } from './selectedDate';

export const PERIOD_NAMES = {
  today: 'TODAY',
  yesterday: 'YESTERDAY',
  lastSeven: 'LAST_SEVEN_DAYS',
  month: 'SELECT_MONTH',
} as const satisfies Record<SelectedDate['id'], TextKey>;

interface Props {
  selectedDate: SelectedDate;
  updateDateOption: (option: SelectedDate) => void;
  onClose: () => void;
  openMonthPicker: () => void;
}

/** The sheet with the four periods. */
export function AnalyticsDateSelector({ selectedDate, updateDateOption, onClose, openMonthPicker }: Props) {
  const text = useText();
  const today = useToday();
  const rows = analyticsDateOptions(selectedDate, today).map((option) => {
    const look = option.value === selectedDate.value ? ({ weight: 'BOLD', color: 'BLUE' } as const) : {};
    return {
      id: option.id,
      value: option.value,
      option,
      onClick: option.id === 'month' ? openMonthPicker : undefined,
      displayText: (
        <View style={commonStyles.flex1}>
          <AppText {...look}>{text(PERIOD_NAMES[option.id])}</AppText>
          <AppText size="SM" {...look}>
            {datesOf(option)}
          </AppText>
        </View>
      ),
    };
  });

  return (
    <RadioListSheet
      type={AppModalType.BOTTOM_SHEET}
      heading={text('SELECT_AN_OPTION')}
      closeButton
      idField="id"
      data={rows}
      selectedItem={selectedDate.value}
      onSelectItem={({ option }) => updateDateOption(option)}
      onClose={onClose}
    />
  );
}
