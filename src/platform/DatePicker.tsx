import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { nearestMinute } from './nearestMinute';

export interface DateQuestion {
  /** `date` by default. With `time` the result is on the day of `value`, and the limits don't apply. */
  mode?: 'date' | 'time' | 'datetime';
  value: Date | null;
  /** The earliest and the latest date that can be picked. */
  earliest?: Date;
  latest?: Date;
}

export interface DatePickerProps extends DateQuestion {
  /** The name of the field for screen readers. */
  label: string;
  /** Called with null if the typed date is incomplete or outside the limits. */
  onPick: (date: Date | null) => void;
  /** Renders the control that opens Android's dialog. Browsers use their own date field. */
  children?: (open: () => void) => ReactNode;
  /** The styles of the browser's date field. */
  style?: StyleProp<ViewStyle>;
  textStyle?: Pick<TextStyle, 'fontFamily' | 'fontSize'>;
}

function openDialog(options: Parameters<typeof DateTimePickerAndroid.open>[0]) {
  return new Promise<Date | null>((resolve) =>
    DateTimePickerAndroid.open({
      ...options,
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(null),
      onError: () => resolve(null),
    }),
  );
}

/** Android's time picker has no limits. After a time outside them it opens again with the nearest allowed time. */
async function askTime(start: Date, earliest?: Date, latest?: Date): Promise<Date | null> {
  const value = nearestMinute(start, earliest, latest);
  const time = await openDialog({ mode: 'time', value, is24Hour: false });
  if (!time) return null;
  const picked = new Date(value);
  picked.setHours(time.getHours(), time.getMinutes());
  const isAllowed = nearestMinute(picked, earliest, latest).getTime() === picked.getTime();
  return isAllowed ? picked : askTime(picked, earliest, latest);
}

async function ask({ mode = 'date', value, earliest, latest }: DateQuestion): Promise<Date | null> {
  if (mode === 'time') return askTime(value ?? new Date());
  const start = value ?? earliest ?? latest ?? new Date();
  const day = await openDialog({ mode: 'date', value: start, minimumDate: earliest, maximumDate: latest });
  if (!day || mode === 'date') return day;
  day.setHours(start.getHours(), start.getMinutes());
  return askTime(day, earliest, latest);
}

/** Opens Android's dialogs and resolves to null if they are cancelled. Null in browsers. */
export const askForDate: typeof ask | null = ask;

/** Lets the retailer pick a date, a time or both. Cancelling Android's dialog changes nothing. */
export function DatePicker({ mode, value, earliest, latest, onPick, children }: DatePickerProps) {
  async function open() {
    const date = await ask({ mode, value, earliest, latest });
    if (date) onPick(date);
  }
  return children?.(open);
}
