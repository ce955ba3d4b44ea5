import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface DatePickerProps {
  value: Date | null;
  /** The last day that may be picked. */
  latest?: Date;
  /** What the date is, for screen readers. */
  label: string;
  /** Null: a date that is only half typed. */
  onPick: (date: Date | null) => void;
  /** The control that shows the date and opens the phone's dialog. Browsers have one of their own. */
  children: (open: () => void) => ReactNode;
  /** The frame and the letters of the browser's control. */
  style?: StyleProp<ViewStyle>;
  textStyle?: Pick<TextStyle, 'fontFamily' | 'fontSize'>;
}

/** Lets the retailer pick a day. Leaving the phone's dialog without a choice changes nothing. */
export function DatePicker({ value, latest, onPick, children }: DatePickerProps) {
  const open = () =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: value ?? latest ?? new Date(),
      maximumDate: latest,
      onValueChange: (_, date) => onPick(date),
    });
  return children(open);
}
