import { View } from 'react-native';
import type { DatePickerProps } from './DatePicker';
import { nearestMinute } from './nearestMinute';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const dayOf = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');
const timeOf = (date: Date) => [date.getHours(), date.getMinutes()].map(twoDigits).join(':');

export const askForDate = null;

export function DatePicker({
  mode = 'date',
  value,
  earliest,
  latest,
  label,
  onPick,
  style,
  textStyle,
}: DatePickerProps) {
  function textOf(date: Date) {
    if (mode !== 'datetime') return mode === 'date' ? dayOf(date) : timeOf(date);
    const minute = nearestMinute(date, earliest, latest);
    return `${dayOf(minute)}T${timeOf(minute)}`;
  }

  function change({ value: text, validity }: HTMLInputElement) {
    // A date with a time but no time zone is parsed as local time.
    const whole = { date: `${text}T00:00`, time: `${dayOf(value ?? new Date())}T${text}`, datetime: text };
    const date = new Date(whole[mode]);
    onPick(validity.valid && !Number.isNaN(date.getTime()) ? date : null);
  }

  const limits = { min: textOf(earliest ?? new Date(1900, 0, 1)), max: latest && textOf(latest) };
  return (
    <View style={style}>
      <input
        type={mode === 'datetime' ? 'datetime-local' : mode}
        aria-label={label}
        // Not controlled: while a year is typed the field goes through dates such as the year 0019.
        defaultValue={value ? textOf(value) : undefined}
        {...(mode !== 'time' && limits)}
        onChange={(event) => change(event.target)}
        style={{ flexGrow: 1, border: 0, padding: 0, background: 'none', ...textStyle }}
      />
    </View>
  );
}
