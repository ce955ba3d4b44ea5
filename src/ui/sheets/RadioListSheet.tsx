import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppModal, type AppModalProps } from '../AppModal';
import { AppText, type AppTextProps } from '../AppText';
import { commonStyles } from '../commonStyles';
import { ChevronRightIcon } from '../drawings/ChevronRightIcon';
import { RadioMarkIcon } from '../drawings/RadioMarkIcon';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';

const NO_BREAK_SPACE = '\u00a0';

export interface RadioRow {
  /** What a choice is told by. */
  value: string | number;
  displayText: ReactNode;
  url?: string;
  /** The row leads to something further, such as a reason of one's own. */
  onClick?: () => void;
}

interface Submit {
  onSubmit: () => void;
  displayText: string;
  isSubmitting?: boolean;
  buttonStyles?: StyleProp<ViewStyle>;
  textStyles?: Pick<AppTextProps, 'size' | 'weight' | 'color' | 'align'>;
}

interface Props<Row extends RadioRow> extends Omit<AppModalProps, 'body'> {
  /** The field by which the list tells its rows apart. */
  idField: keyof Row;
  data?: Row[];
  selectedItem?: Row['value'] | null;
  onSelectItem: (row: Row) => void;
  /** With it the sheet stays open after a choice, until the choice is sent. */
  submitMeta?: Submit;
}

/** One choice out of a list. */
export function RadioListSheet<Row extends RadioRow>({
  idField,
  data = [],
  selectedItem,
  onSelectItem,
  onClose,
  submitMeta,
  ...modal
}: Props<Row>) {
  const isSubmitting = submitMeta?.isSubmitting === true;

  function choose(row: Row) {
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
              disabled={!row.onClick && (isSelected || isSubmitting)}
              style={[styles.row, index > 0 && styles.ruled]}
              onPress={() => choose(row)}
            >
              {row.url && <Image source={row.url} contentFit="contain" style={styles.picture} />}
              {typeof row.displayText === 'string' ? (
                <AppText style={styles.label}>{row.displayText}</AppText>
              ) : (
                row.displayText
              )}
              {row.onClick ? (
                <ChevronRightIcon color={isSelected ? COLORS.BLUE : COLORS.GREY} />
              ) : (
                <RadioMarkIcon selected={isSelected} />
              )}
            </Touchable>
          );
        })}
      </ScrollView>
      {submitMeta && <SubmitFooter {...submitMeta} hasChoice={Boolean(selectedItem)} />}
    </View>
  );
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

function SubmitFooter({
  onSubmit,
  displayText,
  isSubmitting = false,
  buttonStyles,
  textStyles,
  hasChoice,
}: Submit & { hasChoice: boolean }) {
  return (
    <View style={styles.footer}>
      <Touchable
        disabled={isSubmitting || !hasChoice}
        style={[commonStyles.submitButton, buttonStyles, styles.submit, !hasChoice && styles.faded]}
        onPress={onSubmit}
      >
        {isSubmitting && <ActivityIndicator size={16} color={COLORS.WHITE} />}
        <AppText weight="BLACK" color="WHITE" align="center" {...textStyles}>
          {isSubmitting ? NO_BREAK_SPACE + displayText : displayText}
        </AppText>
      </Touchable>
    </View>
  );
}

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
  label: { flex: 1, marginRight: SPACERS[2] },
  footer: { borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT, padding: SPACERS[4] },
  submit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  faded: { opacity: 0.5 },
});
