/*
 * Asks for a date in one of two ways, depending on whether the platform offers `askForDate`. With
 * it, an effect opens the phone's own dialogs and nothing is rendered; without it, a bottom sheet
 * with a field keeps a draft until OK is pressed. Both report through `onPick` or `onCancel`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askForDate, DatePicker, type DateQuestion } from '@/platform/DatePicker';
import { nearestMinute } from '@/platform/nearestMinute';
import { AppModal, AppModalType } from '../AppModal';
import { Button } from '../Button';
import { faceStyle } from '../faceStyle';
import { COLORS, FONTSIZE, SPACERS } from '../theme';
import { useText } from '../useText';

interface Props extends DateQuestion {
  value: Date;
  /** The heading in browsers. Android's own dialogs have none. */
  heading: string;
  onPick: (date: Date) => void;
  onCancel: () => void;
}

/** Asks for a date, a time or both as soon as it is rendered. The caller removes it after `onPick` or `onCancel`. */
export function DateDialog(props: Props) {
  return askForDate ? <PhoneDialog {...props} /> : <FieldDialog {...props} />;
}

function PhoneDialog({ onPick, onCancel, ...question }: Props) {
  // Effect events read the latest props, so the effect can run on mount alone: new props don't
  // open a second dialog, yet the answer reaches the current callbacks.
  const ask = useEffectEvent(() => askForDate?.(question));
  const answer = useEffectEvent((date: Date | null) => (date ? onPick(date) : onCancel()));

  useEffect(() => {
    // An answer that comes after the caller has removed the dialog is dropped.
    let isShown = true;
    void ask()?.then((date) => isShown && answer(date));
    return () => {
      isShown = false;
    };
  }, []);

  return null;
}

function FieldDialog({ heading, onPick, onCancel, ...question }: Props) {
  const text = useText();
  const { mode, value, earliest, latest } = question;
  // The draft starts from `value` once and doesn't follow later changes. Null turns the border red
  // and disables OK, so `onPick` gets a date each time.
  const [date, setDate] = useState<Date | null>(
    mode === 'datetime' ? nearestMinute(value, earliest, latest) : value,
  );

  const body = (
    <View style={styles.body}>
      <DatePicker
        {...question}
        label={heading}
        onPick={setDate}
        style={[styles.field, !date && styles.wrong]}
        textStyle={{ fontFamily: faceStyle('NORMAL').fontFamily, fontSize: FONTSIZE.XREG }}
      />
      <Button label={text('OK').toUpperCase()} disabled={!date} onPress={() => date && onPick(date)} />
    </View>
  );
  // Closing the sheet discards the draft and counts as cancelling.
  return (
    <AppModal type={AppModalType.BOTTOM_SHEET} heading={heading} closeButton onClose={onCancel} body={body} />
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACERS[4], padding: SPACERS[4] },
  field: {
    height: 48,
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
  },
  wrong: { borderColor: COLORS.RED },
});
