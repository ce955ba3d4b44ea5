/*
 * Shows the twelve months of one year in a bottom sheet, with arrows to the years beside it.
 * `MonthPicker` supplies the modal, and `Months` keeps the year on display, which changes nothing
 * for the caller until a month is pressed. Limits and choice are compared as whole months, so the
 * day within a date plays no part.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstday } from '@/core/helpers/dates';
import { monthsMap } from '@/core/helpers/dateTexts';
import { AppModal, AppModalType } from '../AppModal';
import { AppText } from '../AppText';
import { ChevronLeftIcon } from '../drawings/ChevronLeftIcon';
import { ChevronRightIcon } from '../drawings/ChevronRightIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useText } from '../useText';

interface Props {
  show: boolean;
  /** Any date in the chosen month. Null if none is chosen. */
  value: Date | null;
  /** Any dates in the first and the last month that can be picked. */
  earliest: Date;
  latest: Date;
  /** Called with the first day of the month. */
  onPick: (month: Date) => void;
  /**
   * Also called after a choice, just before `onPick`.
   */
  onClose: () => void;
}

/**
 * Numbers the months without a gap between years, so that they compare as integers: December 2023
 * is 24287 and January 2024 is 24288.
 */
const monthCount = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** A modal to choose a month. Closes after the choice. */
export function MonthPicker({ show, ...months }: Props) {
  const text = useText();
  return (
    <AppModal
      show={show}
      onClose={months.onClose}
      type={AppModalType.BOTTOM_SHEET}
      heading={text('SELECT_MONTH')}
      closeButton
      body={<Months {...months} />}
    />
  );
}

function Months({ value, earliest, latest, onPick, onClose }: Omit<Props, 'show'>) {
  // Without a chosen month the picker starts at the last year allowed. Later changes of `value`
  // don't move the year.
  const [year, setYear] = useState((value ?? latest).getFullYear());

  // Closes first, so whatever the caller sets in `onPick` comes after its changes in `onClose`.
  function pick(month: Date) {
    onClose();
    onPick(month);
  }

  function yearButton(other: number, Icon: typeof ChevronLeftIcon) {
    // Whole years are compared here: a year stays reachable even if only one of its months is
    // allowed.
    const isOut = other < earliest.getFullYear() || other > latest.getFullYear();
    return (
      <Touchable
        aria-label={String(other)}
        disabled={isOut}
        style={[styles.step, isOut && styles.out]}
        onPress={() => setYear(other)}
      >
        <Icon />
      </Touchable>
    );
  }

  return (
    <View style={styles.body}>
      <View style={styles.years}>
        {yearButton(year - 1, ChevronLeftIcon)}
        <AppText size="XL" weight="BLACK" aria-live="polite">
          {year}
        </AppText>
        {yearButton(year + 1, ChevronRightIcon)}
      </View>
      <View role="radiogroup" style={styles.months}>
        {monthsMap.short.map((name, index) => {
          const month = firstday(year, index);
          const count = monthCount(month);
          // With limits of 20 April 2023 and 10 February 2024, the counts 24279 to 24289 are
          // allowed: March 2023 is 24278 and out, April 2023 is in.
          const isOut = count < monthCount(earliest) || count > monthCount(latest);
          // The count includes the year, so January 2023 isn't marked when January 2024 is chosen.
          const isChosen = value !== null && count === monthCount(value);
          return (
            <Touchable
              key={name}
              role="radio"
              aria-label={`${monthsMap.long[index]} ${year}`}
              aria-checked={isChosen}
              disabled={isOut}
              style={[styles.month, isChosen && styles.chosen, isOut && styles.out]}
              onPress={() => pick(month)}
            >
              <AppText weight="BOLD" color={isChosen ? 'WHITE' : 'BLACK'}>
                {name}
              </AppText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * A width of 25% puts four months in a row. There is only a `rowGap`, because a gap between
 * columns would push the fourth onto the next line.
 */
const styles = StyleSheet.create({
  body: { gap: SPACERS[2], padding: SPACERS[4] },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  months: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACERS[2] },
  month: { width: '25%', minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  chosen: { backgroundColor: COLORS.BLUE },
  out: { opacity: 0.3 },
});
