/*
 * Shows rows to choose from, either as a sheet that closes with the choice or, with `submitMeta`,
 * as one that waits for a button. The parent holds the selected value; a press runs through
 * `choose`, which decides whether to close and which callbacks to call. A row with `onClick` leads
 * on to something else, so it closes the sheet in both modes.
 */
import { isValidElement, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppImage } from '../AppImage';
import { AppModal, type AppModalProps } from '../AppModal';
import { AppText, type AppTextProps } from '../AppText';
import { Button } from '../Button';
import { ChevronRightIcon } from '../drawings/ChevronRightIcon';
import { RadioMarkIcon } from '../drawings/RadioMarkIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';

export interface RadioRow {
  /** Identifies the choice. */
  value: string | number;
  /**
   * An element is rendered as it is. Other content, such as a string, is wrapped in `AppText`,
   * since React Native allows text only inside a text component.
   */
  displayText: ReactNode;
  /**
   * The address of a picture shown before the label.
   */
  url?: string;
  /**
   * Called after `onSelectItem`. The row has an arrow then, and opens something further, such as a sheet to type a
   * reason.
   */
  onClick?: () => void;
}

/**
 * The button at the foot of the sheet and the state of the request that it starts.
 */
interface Submit {
  onSubmit: () => void;
  displayText: string;
  isSubmitting?: boolean;
  color?: 'BLUE' | 'RED';
  buttonStyles?: StyleProp<ViewStyle>;
  /**
   * Merged over the default weight 'BLACK', so a weight given here wins.
   */
  textStyles?: Pick<AppTextProps, 'size' | 'weight' | 'color' | 'align'>;
}

interface Props<Row extends RadioRow> extends Omit<AppModalProps, 'body'> {
  /** The field that identifies a row. */
  idField: keyof Row;
  data?: Row[];
  /**
   * The `value` of the chosen row, not the row itself. `idField` only supplies the React keys and
   * plays no part in this comparison.
   */
  selectedItem?: Row['value'] | null;
  onSelectItem: (row: Row) => void;
  /** Adds a submit button. The sheet stays open after a selection then. */
  submitMeta?: Submit;
}

/** A sheet to choose one item of a list. */
export function RadioListSheet<Row extends RadioRow>({
  idField,
  data = [],
  selectedItem,
  onSelectItem,
  onClose,
  submitMeta,
  ...modal
}: Props<Row>) {
  // Without `submitMeta` this is false, so a plain list is never locked.
  const isSubmitting = submitMeta?.isSubmitting === true;

  function choose(row: Row) {
    // Pressing the chosen row again does nothing, unless it has an `onClick`: its further step
    // must stay reachable, for example to change a reason typed before.
    if (row.value === selectedItem && !row.onClick) return;
    // Closing comes first, so that whatever `onClick` opens is requested after this sheet was told
    // to close. For such a row the calls are `onClose`, `onSelectItem`, `onClick`; for a plain row
    // with a submit button only `onSelectItem`.
    if (!submitMeta || row.onClick) onClose();
    onSelectItem(row);
    row.onClick?.();
  }

  const body = (
    <View style={styles.body}>
      <ScrollView role="radiogroup" style={styles.list}>
        {data.map((row, index) => {
          const isSelected = row.value === selectedItem;
          return (
            <Touchable
              key={String(row[idField])}
              role="radio"
              aria-checked={isSelected}
              disabled={!row.onClick && isSubmitting}
              style={[styles.row, index > 0 && styles.ruled]}
              onPress={() => choose(row)}
            >
              {row.url && <AppImage source={row.url} label="" contentFit="contain" style={styles.picture} />}
              <View style={styles.label}>
                {isValidElement(row.displayText) ? (
                  row.displayText
                ) : (
                  <AppText style={styles.words}>{row.displayText}</AppText>
                )}
              </View>
              {row.onClick ? (
                <ChevronRightIcon color={isSelected ? COLORS.BLUE : COLORS.GREY} />
              ) : (
                <RadioMarkIcon selected={isSelected} />
              )}
            </Touchable>
          );
        })}
      </ScrollView>
      {submitMeta && (
        <View style={styles.footer}>
          <Button
            color={submitMeta.color ?? 'BLUE'}
            label={submitMeta.displayText}
            disabled={!selectedItem}
            isBusy={isSubmitting}
            style={submitMeta.buttonStyles}
            textStyles={{ weight: 'BLACK', ...submitMeta.textStyles }}
            onPress={submitMeta.onSubmit}
          />
        </View>
      )}
    </View>
  );
  // The fixed props follow the spread, so callers can't override them, not even the animation.
  // While submitting, a tap on the backdrop is turned off.
  return (
    <AppModal
      {...modal}
      onClose={onClose}
      animationType="fade"
      backdropTappable={!isSubmitting}
      scrollsBody={false}
      body={body}
    />
  );
}

/**
 * The body may shrink and the list doesn't grow, so a short list makes a low sheet, while a long
 * one scrolls above the footer. `ruled` is added from the second row on, which puts lines between
 * rows and none above the first.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: SPACERS[4],
    paddingVertical: SPACERS[3],
  },
  ruled: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  picture: { width: 32, height: 32, marginRight: SPACERS[2] },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: SPACERS[2] },
  words: { flex: 1 },
  footer: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT, padding: SPACERS[4] },
});
