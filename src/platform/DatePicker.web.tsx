import { View } from 'react-native';
import type { DatePickerProps } from './DatePicker';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const textOf = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

export function DatePicker({ value, latest, label, onPick, style, textStyle }: DatePickerProps) {
  function change({ value: text, validity }: HTMLInputElement) {
    const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
    onPick(text && validity.valid ? new Date(year, month - 1, day) : null);
  }

  return (
    <View style={style}>
      <input
        type="date"
        aria-label={label}
        // Typing goes through years such as 0019, so the browser keeps the text until it is a date.
        defaultValue={value ? textOf(value) : undefined}
        min="1900-01-01"
        max={latest && textOf(latest)}
        onChange={(event) => change(event.target)}
        style={{ flexGrow: 1, border: 0, padding: 0, background: 'none', ...textStyle }}
      />
    </View>
  );
}
