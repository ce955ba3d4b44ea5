import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { nearestMinute } from './nearestMinute';

export interface DateQuestion {
  /** A day, unless told otherwise. A time alone falls on the day of `value` and has no limits. */
  mode?: 'date' | 'time' | 'datetime';
  value: Date | null;
  /** The first and the last day, or instant, that may be picked. */
  earliest?: Date;
  latest?: Date;
}

export interface DatePickerProps extends DateQuestion {
  /** What the date is, for screen readers. */
  label: string;
  /** Null: a date that is only half typed, or typed beyond the limits. */
  onPick: (date: Date | null) => void;
  /** The control that shows the date and opens the phone's dialog. Browsers have one of their own. */
  children?: (open: () => void) => ReactNode;
  /** The frame and the letters of the browser's control. */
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

/** Android's clock knows no limits: after a time beyond them it opens again, on the nearest one within. */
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

/** Asks in the phone's own dialogs, and answers null when they are left without a choice. A browser has none. */
export const askForDate: typeof ask | null = ask;

/** Lets the retailer pick a day, a time or both. Leaving the phone's dialog without a choice changes nothing. */
export function DatePicker({ mode, value, earliest, latest, onPick, children }: DatePickerProps) {
  async function open() {
    const date = await ask({ mode, value, earliest, latest });
    if (date) onPick(date);
  }
  return children?.(open);
}
